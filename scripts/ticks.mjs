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
    .map(({ tdur = 0 }) => tdur / 1000);
  const longest = tasks.reduce((most, task) => Math.max(most, task), 0);
  console.log(`The longest of ${tasks.length} tasks took ${Math.round(longest)} ms`);
  return longest;
}

const SCROLL_SECONDS = 15;
/** Of 60; the measuring itself costs a few. */
const FEWEST_FRAMES = 57;

/** Runs in the page. @param {HTMLElement} list @param {{ seconds: number, pace: number }} way */
async function scrollAbout(list, { seconds, pace }) {
  let drawn = 0;
  new MutationObserver(() => (drawn += 1)).observe(list, { characterData: true, subtree: true });
  let reach = 0;
  const start = performance.now();
  let frames = 0;
  for (let passed = 0; passed < seconds; frames += 1) {
    passed = ((await new Promise(requestAnimationFrame)) - start) / 1000;
    // A long list grows as its rows are drawn.
    reach = list.scrollHeight - list.clientHeight;
    list.scrollTop = (reach * (1 - Math.cos(passed * pace))) / 2;
  }
  return { rate: frames / seconds, drawn, reach };
}

/**
 * Scrolls a list up and down. The script fails on a long task, on too few frames, or when nothing moves.
 * @param {import('playwright-core').Page} page
 * @param {import('playwright-core').Locator} list
 * @param {number} [pace] One way takes π divided by this, in seconds.
 */
export async function timeScrolling(page, list, pace = 3) {
  const [longest, { rate, drawn, reach }] = await Promise.all([
    timeTasks(page, SCROLL_SECONDS),
    list.evaluate(scrollAbout, { seconds: SCROLL_SECONDS, pace }),
  ]);
  console.log(
    `${rate.toFixed(1)} frames a second over ${reach} points; the prices were drawn ${drawn} times`,
  );
  if (longest > LONGEST_TASK || rate < FEWEST_FRAMES || drawn === 0 || reach === 0)
    process.exitCode = 1;
}
