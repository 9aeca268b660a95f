// Measures what live prices cost: 300 securities on screen and 20 ticks a second, in a browser.
// `node scripts/price-load.mjs [seconds = 60] [prices a tick = 5]`
// Fails on a task of more than 50 ms or when more than 1 MB stays in memory.
import { spawnSync } from 'node:child_process';
import { createReadStream, mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { freePort } from './backend.mjs';
import { openBrowser } from './browser.mjs';
import { LONGEST_TASK, streamPrices, timeTasks } from './ticks.mjs';

const [seconds = 60, pricesInTick = 5] = process.argv.slice(2).map(Number);
const SECURITIES = 300;
const ALLOWED_GROWTH = 1024 * 1024;
const PAGE = `<!doctype html><style>html, body, #root { height: 100%; margin: 0; display: flex; flex: 1 }</style>
<div id="root"></div><script src="/page.js"></script>`;

const folder = mkdtempSync(join(tmpdir(), 'ovra-prices-'));
const bundle = join(folder, 'page.js');
const { EXPO_PUBLIC_API_URL: _, ...env } = process.env;
const options = `export:embed --platform web --dev false --entry-file scripts/price-load.page.tsx`;
const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', ...options.split(' '), '--bundle-output', bundle],
  { env, stdio: ['ignore', 'ignore', 'inherit'] },
);
if (status !== 0) throw new Error('The page could not be built');

/** @param {number} first @param {number} count */
const tick = (first, count) => {
  const prices = Array.from({ length: count }, (_item, index) => {
    const s = `S${(first + index) % SECURITIES}`;
    return [`${s}:US`, { s, c: 'US', cp: 100 + Math.random() * 10, lp: 105, t: Date.now() }];
  });
  return Object.fromEntries(prices);
};

const server = createServer((request, response) => {
  if (request.url === '/page.js') return void createReadStream(bundle).pipe(response);
  if (!request.url?.startsWith('/zentik/')) {
    response.setHeader('content-type', 'text/html');
    return void response.end(PAGE);
  }
  streamPrices(response, (sent) =>
    sent === 0 ? tick(0, SECURITIES) : tick(sent * pricesInTick, pricesInTick),
  );
});
const port = await freePort(20_000 + Math.floor(Math.random() * 20_000));
server.listen(port);

const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(error));
  const session = await page.context().newCDPSession(page);
  /** The least of several samples: some of what is in use at an instant is on its way out. */
  const memory = async () => {
    let least = Infinity;
    for (let sample = 0; sample < 8; sample += 1) {
      await wait(500);
      await session.send('HeapProfiler.collectGarbage');
      least = Math.min(least, (await session.send('Runtime.getHeapUsage')).usedSize);
    }
    return least;
  };

  await page.goto(`http://localhost:${port}`);
  await page
    .getByTestId('price')
    .nth(SECURITIES - 1)
    .waitFor();
  // What is made once, such as caches, is there after a few seconds.
  await wait(5000);
  const before = await memory();
  await page.evaluate(() => {
    globalThis.drawn = 0;
    new MutationObserver((changes) => (globalThis.drawn += changes.length)).observe(document.body, {
      characterData: true,
      subtree: true,
    });
  });
  const longest = await timeTasks(page, seconds);
  const drawn = await page.evaluate(() => globalThis.drawn);
  const growth = (await memory()) - before;

  console.log(`${Math.round(drawn / seconds)} prices drawn a second`);
  console.log(
    `${Math.round(before / 1024)} KB in memory, ${Math.round(growth / 1024)} KB more after`,
  );
  if (longest > LONGEST_TASK || growth > ALLOWED_GROWTH || drawn === 0) process.exitCode = 1;
} finally {
  await browser.close();
  server.close();
  server.closeAllConnections();
  rmSync(folder, { recursive: true, force: true });
}
