// What the scripts that time the app share: an export in a browser whose processor is slowed four times.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { freePort, startBackend } from './backend.mjs';
import { openBrowser } from './browser.mjs';
import { exportApp } from './export.mjs';

/**
 * Hands over a page that isn't open yet, and the address of the app. The script's first argument may name the folder of
 * an export.
 * @param {(page: import('playwright-core').Page, backend: Awaited<ReturnType<typeof startBackend>>) => Promise<void>} measure
 */
export async function withSlowedPage(measure) {
  const [given] = process.argv.slice(2);
  const folder = given ?? mkdtempSync(join(tmpdir(), 'ovra-speed-'));
  if (!given) exportApp(folder);

  const port = await freePort(20_000 + Math.floor(Math.random() * 20_000));
  const backend = await startBackend({ port, folder });
  // Playwright asks for the place in the code of every request and timer. The engine would read the whole script a
  // second time for the first of them, which takes it half a second, and happens to no customer.
  const browser = await openBrowser(['--js-flags=--no-enable-lazy-source-positions']);
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    page.on('pageerror', (error) => console.error(error));
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await measure(page, backend);
  } finally {
    await browser.close();
    backend.child.kill();
    if (!given) rmSync(folder, { recursive: true, force: true });
  }
}

/**
 * Hands the page over as the login is sent.
 * @param {string} account
 * @param {(page: import('playwright-core').Page) => Promise<void>} measure
 * @param {(page: import('playwright-core').Page) => Promise<unknown>} [prepare] Before the app is opened
 */
export const withSlowedApp = (account, measure, prepare) =>
  withSlowedPage(async (page, backend) => {
    await prepare?.(page);
    const logIn = page.getByRole('button', { name: /^log in$/i });
    await page.goto(backend.url);
    await logIn.click();
    await page.getByLabel('Email address').fill(`${account}@demo.example`);
    await page.getByLabel('Password', { exact: true }).fill(backend.demo.password);
    // Nobody types both sooner.
    await page.waitForTimeout(3000);
    await logIn.click();
    await measure(page);
  });
