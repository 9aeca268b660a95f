// Opens the portfolio page with 300 holdings, in a browser with the processor slowed four times. Counts the rows that
// are rendered while two prices tick, then scrolls down them while every price takes its turn.
// `node scripts/portfolio-speed.mjs [folder of an export]`
// Fails when another row is rendered, on a task of more than 50 ms, or on fewer than 57 frames a second.
import { timeScrolling, withTickingApp } from './ticks.mjs';

const PRICES_IN_TICK = 5;
const tickers = Array.from({ length: 300 }, (_item, index) => `S${index}`);

/** The local market has too few securities, so these are made after a real holding, the largest first. */
const madeUp = (holding) =>
  tickers.map((ticker, index) => {
    const units = 400 - index;
    const amounts = { units, unitsTillYesterday: units, cost: units * 90, currentVal: units * 100 };
    const prices = { currentPrice: 100, latestTickPrice: 100, lastClosingPrice: 105 };
    return { ...holding, ...amounts, ...prices, ticker, name: `Security ${index}` };
  });

/** @type {string[]} */
let ticking = [];
/** @param {number} sent */
const nextPrices = (sent) =>
  Object.fromEntries(
    ticking.slice(0, PRICES_IN_TICK).map((_ticker, index) => {
      const s = ticking[(sent * PRICES_IN_TICK + index) % ticking.length];
      const cp = Number((100 + Math.random() * 10).toFixed(2));
      return [`${s}:US`, { s, c: 'US', cp, lp: 105, t: Date.now() }];
    }),
  );

/** Runs in the page, in the place of React's developer tools. Counts by ticker while there is a `renders`. */
function countRenders() {
  const PERFORMED_WORK = 1;
  const visit = (fiber) => {
    const ticker = fiber.memoizedProps?.holding?.ticker;
    if (ticker && fiber.flags & PERFORMED_WORK)
      globalThis.renders[ticker] = (globalThis.renders[ticker] ?? 0) + 1;
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_id, root) => globalThis.renders && visit(root.current),
  };
}

/** @param {import('playwright-core').Page} page */
async function prepare(page) {
  await page.addInitScript(countRenders);
  await page.route(/\/holdings(\?|$)/, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const key = 'holdings' in answer ? 'holdings' : 'activeHoldings';
    const apple = answer[key].find(({ ticker }) => ticker === 'AAPL');
    await route.fulfill({ response, json: { ...answer, [key]: madeUp(apple) } });
  });
}

/** @param {import('playwright-core').Page} page */
async function measure(page) {
  await page.getByRole('tab', { name: 'Trade' }).first().click();
  await page.getByTestId('chevron_cta').click();
  const list = page.getByTestId('portfolio_list');
  await list.getByText('S1', { exact: true }).waitFor();
  // Until the way there has been drawn.
  await page.waitForTimeout(3000);

  await page.evaluate(() => (globalThis.renders = {}));
  ticking = tickers.slice(0, 2);
  await page.waitForTimeout(3000);
  const renders = await page.evaluate(() => globalThis.renders);
  await page.evaluate(() => delete globalThis.renders);
  const rows = await list.getByTestId('holdings_card_container').count();
  console.log(`Renders among ${rows} rows while ${ticking.join(' and ')} tick:`, renders);
  if (Object.keys(renders).toSorted().join() !== ticking.join()) process.exitCode = 1;

  ticking = tickers;
  await timeScrolling(page, list);
}

await withTickingApp('mei', nextPrices, measure, prepare);
