// What the scripts that put the app under a stream of prices share.
import { once } from 'node:events';
import { createServer } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { withSlowedApp } from './slowed-app.mjs';

const TICKS_A_SECOND = 20;
/** In ms. Anything longer is felt as a stutter. */
export const LONGEST_TASK = 50;

/**
 * Answers as the price stream does, until the app hangs up.
 * @param {import('node:http').ServerResponse} response
 * @param {(sent: number) => object} pricesOf The next tick's prices by stock id
 */
export function streamPrices(response, pricesOf) {
  let sent = 0;
  const send = () => {
    response.write(`data: ${JSON.stringify(pricesOf(sent))}\n\n`);
    sent += 1;
  };
  response.setHeader('content-type', 'text/event-stream');
  send();
  const timer = setInterval(send, 1000 / TICKS_A_SECOND);
  response.on('close', () => clearInterval(timer));
}

/**
 * The slowed app, with these prices in place of the backend's stream.
 * @param {string} account
 * @param {(sent: number) => object} pricesOf The next tick's prices by stock id
 * @param {(page: import('playwright-core').Page) => Promise<void>} measure
 * @param {(page: import('playwright-core').Page) => Promise<unknown>} [prepare] Before the app is opened
 */
export async function withTickingApp(account, pricesOf, measure, prepare) {
  const stream = createServer((_request, response) => streamPrices(response, pricesOf)).listen(0);
  await once(stream, 'listening');
  const url = `http://localhost:${stream.address().port}`;
  try {
    await withSlowedApp(account, measure, async (page) => {
      await page.route(/\/prices\/stream/, (route) => route.continue({ url }));
      await prepare?.(page);
    });
  } finally {
    stream.close();
    stream.closeAllConnections();
  }
}

/**
 * Opens Apple's page, whose price goes up and down with each tick.
 * @param {(page: import('playwright-core').Page, countTicks: () => number) => Promise<void>} measure
 */
export async function withTickingSecurity(measure) {
  let ticks = 0;
  const nextPrices = () => {
    ticks += 1;
    const cp = Number((240 + Math.sin(ticks / 20) + Math.random() / 5).toFixed(2));
    return { 'AAPL:US': { s: 'AAPL', c: 'US', cp, lp: 240, t: Date.now() } };
  };
  await withTickingApp('mei', nextPrices, async (page) => {
    await page.getByRole('tab', { name: 'Trade' }).first().click();
    await page.getByRole('link', { name: /^AAPL/ }).first().click();
    await page.getByTestId('stock_graph').waitFor();
    await measure(page, () => ticks);
  });
}

/**
 * Watches the page for a while, and tells how many ms its longest task took.
 * @param {import('playwright-core').Page} page
 * @param {number} seconds
 */
export async function timeTasks(page, seconds) {
  const browser = page.context().browser();
  await browser.startTracing(page, { categories: ['toplevel'] });
  await wait(seconds * 1000);
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());

  // Processor time, so that whatever else the computer does doesn't count.
  const threads = traceEvents.filter(({ args }) => args.name === 'CrRendererMain');
  const tasks = traceEvents
    .filter(({ pid, tid }) => threads.some((thread) => thread.pid === pid && thread.tid === tid))
    .filter(({ tdur }) => tdur > 0)
    .toSorted((one, other) => other.tdur - one.tdur);
  const longest = tasks[0].tdur / 1000;
  // Tells the app's own work from the browser's, such as collecting garbage.
  const origin = tasks[0].args.src_func ?? tasks[0].name;
  console.log(`The longest of ${tasks.length} tasks took ${Math.round(longest)} ms (${origin})`);
  return longest;
}

const SCROLL_SECONDS = 15;
/** Of 60; the measuring itself costs a few. */
const FEWEST_FRAMES = 57;

/** In points a second: about a screen. */
const SCROLL_SPEED = 800;

/**
 * Runs in the page. Scrolls on from where the list stands, and turns at its ends.
 * @param {HTMLElement} list
 * @param {{ seconds: number, speed: number }} way
 */
async function scrollAbout(list, { seconds, speed }) {
  let drawn = 0;
  const observer = new MutationObserver(() => (drawn += 1));
  observer.observe(list, { characterData: true, subtree: true });
  let [place, direction, travelled, frames] = [list.scrollTop, 1, 0, 0];
  const start = await new Promise(requestAnimationFrame);
  let last = start;
  for (; last - start < seconds * 1000; frames += 1) {
    const now = await new Promise(requestAnimationFrame);
    // A long list grows as its rows are drawn.
    const end = list.scrollHeight - list.clientHeight;
    const next = Math.max(0, Math.min(end, place + (direction * speed * (now - last)) / 1000));
    if (next === 0 || next === end) direction = next === 0 ? 1 : -1;
    travelled += Math.abs(next - place);
    [place, last] = [next, now];
    list.scrollTop = place;
  }
  observer.disconnect();
  return { rate: (frames * 1000) / (last - start), drawn, travelled, place };
}

/**
 * Scrolls a list at a steady speed: once to count frames, and once more to time tasks, since tracing costs frames.
 * The script fails on a long task, on too few frames, or when the list or its prices hardly move.
 * @param {import('playwright-core').Page} page
 * @param {import('playwright-core').Locator} list
 * @param {{ hasPrices?: boolean }} [what]
 */
export async function timeScrolling(page, list, { hasPrices = true } = {}) {
  const scroll = () => list.evaluate(scrollAbout, { seconds: SCROLL_SECONDS, speed: SCROLL_SPEED });
  // A pointer that rests on the list would hover over each row in turn, which no finger does.
  await page.mouse.move(0, 0);
  const { rate, drawn, travelled } = await scroll();
  console.log(
    `${rate.toFixed(1)} frames a second over ${Math.round(travelled)} points; the prices were drawn ${drawn} times`,
  );
  const [longest, { place }] = await Promise.all([timeTasks(page, SCROLL_SECONDS), scroll()]);
  console.log(`The list ended ${Math.round(place)} points from its top`);
  const hasMoved = (drawn > 0 || !hasPrices) && travelled > (SCROLL_SPEED * SCROLL_SECONDS) / 2;
  if (longest > LONGEST_TASK || rate < FEWEST_FRAMES || !hasMoved) process.exitCode = 1;
}
