// Measures the page after the login in a browser, with the processor slowed four times: how soon all of it is there,
// and how soon a press on a tab shows something.
// `node scripts/home-speed.mjs [folder of an export]`
// Fails when the home takes more than a second or a tab more than 100 ms.
import { withSlowedApp } from './slowed-app.mjs';

await withSlowedApp('mei', async (page) => {
  // The figures, the newest notification and the cards.
  const whole = await page.waitForFunction(() => {
    const text = document.body.innerText;
    const isThere = /Dividends received/.test(text) && /view all/i.test(text) && /S\$\d/.test(text);
    if (!isThere || !document.querySelector('img')?.complete) return undefined;
    const login = performance.getEntriesByType('resource').find(({ name }) => /login/.test(name));
    return performance.now() - login.responseEnd;
  });
  const home = Math.round(await whole.jsonValue());
  console.log(`The home is whole ${home} ms after the login's answer`);

  await page.evaluate(() => {
    globalThis.longest = 0;
    // From the press until the browser has drawn what came of it.
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries())
        if (name === 'click') globalThis.longest = Math.max(globalThis.longest, duration);
    }).observe({ type: 'event', durationThreshold: 16 });
  });
  let slowest = 0;
  for (const name of ['Invest', 'Cash', 'Trade', 'Home', 'Menu', 'Home']) {
    // A finger lies on it for a moment.
    await page.getByRole('tab', { name }).first().click({ delay: 80 });
    await page.waitForTimeout(1500);
    const time = await page.evaluate(() => {
      const { longest } = globalThis;
      globalThis.longest = 0;
      return longest;
    });
    console.log(`${name}: something shows after ${time} ms`);
    slowest = Math.max(slowest, time);
  }
  if (home > 1000 || slowest > 100) process.exitCode = 1;
});
