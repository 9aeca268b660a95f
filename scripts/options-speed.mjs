// Scrolls an option chain up and down while all its prices tick 20 times a second, in a browser with the processor
// slowed four times.
// `node scripts/options-speed.mjs [folder of an export]`
// Fails on a task of more than 50 ms, on fewer than 57 frames a second, or when the list or its prices stand still.
import { timeScrolling, withTickingApp } from './ticks.mjs';

const STRIKES = 40;
const CHAIN = /option.*chain/i;

/** The local market's nine strikes hardly fill a screen, so these are made after its middle call. */
function madeUp(contracts) {
  const calls = contracts.filter(({ type }) => type === 'CALL');
  const middle = calls[Math.floor(calls.length / 2)];
  return Array.from({ length: STRIKES }, (_item, index) => ({
    ...middle,
    ticker: `${middle.ticker}${index}`,
    strikePrice: middle.strikePrice + index - STRIKES / 2,
  }));
}

/** @type {{ ticker: string, lastPrice: number }[]} */
let ticking = [];
const nextPrices = () =>
  Object.fromEntries(
    ticking.map(({ ticker: s, lastPrice: lp }) => {
      const cp = Number((lp + Math.random() / 2).toFixed(2));
      return [`${s}:US`, { s, c: 'US', cp, lp, t: Date.now() }];
    }),
  );

/** @param {import('playwright-core').Page} page */
async function measure(page) {
  await page.getByRole('tab', { name: 'Trade' }).first().click();
  await page.getByRole('link', { name: /^AAPL/ }).first().click();
  await page.route(CHAIN, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const contracts = madeUp(answer.contracts);
    // The underlying wanders across a strike, so the line of the market price moves too.
    const underlying = { ticker: 'AAPL', lastPrice: contracts[STRIKES / 2].strikePrice - 0.25 };
    ticking = [...contracts, underlying];
    await route.fulfill({ response, json: { ...answer, contracts } });
  });
  await page.getByTestId('options_button').click();
  await page.getByTestId('options_list').waitFor();

  // Until the way there has been drawn.
  await page.waitForTimeout(3000);
  await timeScrolling(page, page.getByTestId('options_list'));
}

await withTickingApp('mei', nextPrices, measure);
