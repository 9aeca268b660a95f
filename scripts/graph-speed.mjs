// Measures a line graph in a browser: how soon it is drawn, how smoothly it moves from one period to
// the next, and whether it follows a finger and a mouse and lets the page scroll.
// `node scripts/graph-speed.mjs [values = 1000]`
// Fails when drawing takes more than 100 ms, when frames come late, or when a touch goes astray.
import { spawnSync } from 'node:child_process';
import { createReadStream, mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { freePort } from './backend.mjs';
import { openBrowser } from './browser.mjs';

const [values = 1000] = process.argv.slice(2).map(Number);
const ROUNDS = 10;
const PAGE = `<!doctype html><style>html, body, #root { height: 100%; margin: 0; display: flex; flex: 1 }</style>
<div id="root"></div><script src="/page.js"></script>`;

const folder = mkdtempSync(join(tmpdir(), 'ovra-graph-'));
const bundle = join(folder, 'page.js');
const options = `export:embed --platform web --dev false --entry-file scripts/graph-speed.page.tsx`;
const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', ...options.split(' '), '--bundle-output', bundle],
  { stdio: ['ignore', 'ignore', 'inherit'] },
);
if (status !== 0) throw new Error('The page could not be built');

const server = createServer((request, response) => {
  if (request.url === '/page.js') return void createReadStream(bundle).pipe(response);
  response.setHeader('content-type', 'text/html');
  response.end(PAGE);
});
const port = await freePort(20_000 + Math.floor(Math.random() * 20_000));
server.listen(port);

/** @param {number[]} list */
const median = (list) => list.toSorted((a, b) => a - b)[Math.floor(list.length / 2)] ?? 0;
/** @param {string} what @param {boolean} isFine */
const report = (what, isFine) => {
  console.log(`${isFine ? ' ok ' : 'FAIL'}  ${what}`);
  if (!isFine) process.exitCode = 1;
};

const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  page.on('pageerror', (error) => report(String(error), false));
  const open = () => page.goto(`http://localhost:${port}/?values=${values}`);

  // From the press that shows the graph to the frame with its line.
  const drawing = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await open();
    await page.getByTestId('selected').waitFor();
    drawing.push(
      await page.evaluate(
        () =>
          new Promise((resolve) => {
            const button = document.querySelector('[aria-label="Next period"]');
            const start = performance.now();
            const look = () => {
              const line = document.querySelector('[data-testid="graph"] path[stroke-width="2"]');
              if (!line?.getAttribute('d')) return void requestAnimationFrame(look);
              // The next frame begins when this one is on the screen.
              requestAnimationFrame(() => resolve(performance.now() - start));
            };
            button?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
            requestAnimationFrame(look);
          }),
      ),
    );
  }
  report(
    `${values} values are drawn in ${Math.round(median(drawing))} ms (${drawing.map(Math.round).join(', ')})`,
    median(drawing) <= 100,
  );

  // Frames while the line moves to the other period and back.
  await wait(1000);
  const frames = await page.evaluate(async (rounds) => {
    const line = document.querySelector('[data-testid="graph"] path[stroke-width="2"]');
    const times = [];
    for (let round = 0; round < rounds; round += 1) {
      document
        .querySelector('[aria-label="Next period"]')
        ?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      await new Promise((resolve) => {
        const end = performance.now() + 400;
        let last = 0;
        let shape = '';
        const look = (time) => {
          const now = line?.getAttribute('d') ?? '';
          if (last && now !== shape) times.push(time - last);
          [last, shape] = [time, now];
          if (time < end) requestAnimationFrame(look);
          else resolve(undefined);
        };
        requestAnimationFrame(look);
      });
    }
    return times;
  }, ROUNDS);
  const rate = (1000 * frames.length) / frames.reduce((sum, time) => sum + time, 0);
  const late = frames.filter((time) => time > 25).length;
  report(
    `${frames.length} shapes between periods, ${Math.round(rate)} a second, ${late} of them late`,
    rate > 57 && frames.length > ROUNDS * 10,
  );

  const session = await page.context().newCDPSession(page);
  const { x = 0, y = 0, width = 0 } = (await page.getByTestId('graph').boundingBox()) ?? {};
  const selected = () => page.getByTestId('selected').innerText();
  const touch = async (type, ...touchPoints) => {
    await session.send('Input.dispatchTouchEvent', { type, touchPoints });
    await wait(20);
  };
  const scrolled = () =>
    page.getByTestId('graph').evaluate((graph) => Math.round(graph.getBoundingClientRect().top));

  const middle = { x: x + width / 2, y: y + 100 };
  await page.mouse.move(middle.x - 1, middle.y);
  await page.mouse.move(middle.x, middle.y);
  await wait(50);
  report(`A mouse in the middle selects value ${await selected()}`, Number(await selected()) > 0);
  await page.mouse.move(0, 0);

  await touch('touchStart', middle);
  await wait(200);
  for (let moved = 0; moved <= 80; moved += 10) {
    await touch('touchMove', { ...middle, x: middle.x + moved });
  }
  report(`A finger 80 further selects value ${await selected()}`, Number(await selected()) > 0);
  await touch('touchEnd');
  report(
    `Lifted, it selects ${(await selected()).toLowerCase()}`,
    (await selected()) === 'Nothing',
  );

  const before = await scrolled();
  await touch('touchStart', middle);
  const chosen = new Set();
  for (let moved = 10; moved <= 90; moved += 10) {
    await touch('touchMove', { ...middle, y: middle.y - moved });
    chosen.add(await selected());
  }
  await touch('touchEnd');
  await wait(100);
  const distance = before - (await scrolled());
  report(
    `A flick upwards scrolls the page by ${distance} and selects ${[...chosen].join(', ').toLowerCase()}`,
    distance > 40 && chosen.size === 1 && chosen.has('Nothing'),
  );
} finally {
  await browser.close();
  server.close();
  server.closeAllConnections();
  rmSync(folder, { recursive: true, force: true });
}
