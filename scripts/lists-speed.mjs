// Scrolls through 2,000 transactions and 2,000 search results, in a browser with the processor slowed four times.
// `node scripts/lists-speed.mjs [folder of an export]`
// Fails on a task of more than 50 ms, or on fewer than 57 frames a second.
import { withSlowedApp } from './slowed-app.mjs';
import { timeScrolling } from './ticks.mjs';

const LENGTH = 2000;
const ROWS_A_DAY = 4;

/** The list that scrolls around a row. @param {import('playwright-core').Locator} row */
const listAround = (row) =>
  row.evaluateHandle((element) => {
    let list = element;
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    return list;
  });

/** Changes an answer of the local backend on its way. */
const change = (page, url, changed) =>
  page.route(url, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: changed(await response.json()) });
  });

const visible = { visible: true };

/** @param {import('playwright-core').Page} page @param {import('playwright-core').Locator} row */
async function time(page, title, row) {
  await row.waitFor();
  // Until the way there has been drawn.
  await page.waitForTimeout(3000);
  console.log(title);
  await timeScrolling(page, await listAround(row), { hasPrices: false });
}

await withSlowedApp('siti', async (page) => {
  await change(page, /\/account\/portfolios\/\d+$/, (details) => {
    const [row] = Object.values(details.groupedTransactions[0])[0];
    const rowsOf = (day) =>
      Array.from({ length: ROWS_A_DAY }, (_, index) => ({
        ...row,
        transaction_id: `${day}-${index}`,
      }));
    const days = Array.from({ length: LENGTH / ROWS_A_DAY }, (_, day) => {
      const date = new Date(Date.now() - day * 86_400_000).toISOString().slice(0, 10);
      return { [date]: rowsOf(day) };
    });
    return { ...details, groupedTransactions: days };
  });
  await page.getByRole('tab', { name: 'Invest' }).first().click();
  const card = page.getByText('First flat', { exact: true }).filter(visible).first();
  await card.click({ force: true });
  await page.getByTestId('grouped_transactions_card').click({ position: { x: 20, y: 20 } });
  await time(
    page,
    'Transactions',
    page.getByTestId('grouped_transaction_row').filter(visible).first(),
  );
});

await withSlowedApp('mei', async (page) => {
  await change(page, /\/securities\/search/, ([found]) =>
    Array.from({ length: LENGTH }, (_, index) => ({
      ...found,
      ticker: `S${index}`,
      name: `Security ${index}`,
    })),
  );
  await page.getByRole('tab', { name: 'Trade' }).first().click();
  await page
    .getByRole('button', { name: /^Search/ })
    .filter(visible)
    .first()
    .click();
  await page.getByRole('searchbox').fill('apple');
  await time(page, 'Search results', page.getByText('S1', { exact: true }));
});
