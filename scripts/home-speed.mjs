// Measures the page after the login in a browser, with the processor slowed four times: how soon all of it is there,
// and how soon a press on a tab shows something.
// `node scripts/home-speed.mjs [folder of an export]`
// Fails when the home takes more than a second or a tab more than 100 ms.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { freePort, startBackend } from './backend.mjs';
import { openBrowser } from './browser.mjs';
import { exportApp } from './export.mjs';

const [given] = process.argv.slice(2);
const folder = given ?? mkdtempSync(join(tmpdir(), 'ovra-home-'));
if (!given) exportApp(folder);

const port = await freePort(20_000 + Math.floor(Math.random() * 20_000));
const backend = await startBackend({ port, folder });
const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(error));
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const logIn = page.getByRole('button', { name: /^log in$/i });
  await page.goto(backend.url);
  await logIn.click();
  await page.getByLabel('Email address').fill('mei@demo.example');
  await page.getByLabel('Password', { exact: true }).fill(backend.demo.password);
  // Nobody types both sooner.
  await page.waitForTimeout(3000);
  await logIn.click();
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
    await page.getByRole('tab', { name }).first().click();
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
} finally {
  await browser.close();
  backend.child.kill();
  if (!given) rmSync(folder, { recursive: true, force: true });
}
