// Scrolls an option chain up and down while all its prices tick 20 times a second, in a browser with the processor
// slowed four times.
// `node scripts/options-speed.mjs [folder of an export]`
// Fails on a task of more than 50 ms, on fewer than 57 frames a second, or when the list or its prices stand still.
import { timeScrolling, withTickingApp } from './ticks.mjs';

/** @type {{ ticker: string, lastPrice: number }[]} */
const ticking = [];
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
  await page.getByText('AAPL', { exact: true }).filter({ visible: true }).first().click();
  const [answer] = await Promise.all([
    page.waitForResponse(
      (response) => /option.*chain/i.test(response.url()) && response.request().method() === 'GET',
    ),
    page.getByTestId('options_button').click(),
  ]);
  const { contracts } = await answer.json();
  const middleStrike = contracts[Math.floor(contracts.length / 4)].strikePrice;
  // The underlying wanders across a strike, so the line of the market price moves too.
  ticking.push(...contracts, { ticker: 'AAPL', lastPrice: middleStrike - 0.25 });

  // Until the way there has been drawn.
  await page.waitForTimeout(3000);
  await timeScrolling(page, page.getByTestId('options_list'));
}

await withTickingApp('mei', nextPrices, measure);
