// Measures how soon the welcome screen shows on a line of 9 Mbit/s, with the processor slowed four times.
// `node scripts/start-speed.mjs [folder of an export]`
// Fails when it takes more than two seconds.
import { withSlowedPage } from './slowed-app.mjs';

await withSlowedPage(async (page, { url }) => {
  const session = await page.context().newCDPSession(page);
  const throughput = 9_000_000 / 8;
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 40,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!/log in/i.test(document.body?.innerText)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => (globalThis.welcomed = performance.now())));
    }).observe(document, { subtree: true, childList: true });
  });
  await page.goto(url);
  const welcomed = await page.waitForFunction(() => globalThis.welcomed);
  const time = Math.round(await welcomed.jsonValue());
  console.log(`The welcome screen shows after ${time} ms`);
  if (time > 2000) process.exitCode = 1;
});
