import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a bundle is made, bought, edited and deleted', async () => {
  const { page, close } = await app.open();
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const share = (ticker: string) => page.getByRole('textbox', { name: `Percentage of ${ticker}` });
  const tick = (ticker: string) =>
    page
      .getByRole('checkbox', { name: new RegExp(`^${ticker},`) })
      .first()
      .click();
  const name = page.getByRole('textbox', { name: 'Basket name' });
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.evaluate(() => {
    for (const key of ['SMART_ORDER_VISITED', 'HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET'])
      localStorage.setItem(`app\\${key}`, 'true');
  });
  await tab('Trade').click();
  await tab('Discover').click();
  await tab('Baskets').click();
  await tab('My baskets').click();
  await button(page, 'Build a new basket').click();

  await tick('AAPL');
  await tick('NVDA');
  await page.getByRole('searchbox').fill('jpm');
  await tick('JPM');
  await button(page, 'Continue').click();
  await share('AAPL').fill('40');
  await share('JPM').fill('27');
  await name.fill('Chips and banks');
  await button(page, 'Save basket').click();

  await button(page, /^Buy$/).click();
  await button(page, 'US$250').click();
  await button(page, 'Slide to review').press('Enter');
  await visible(/^Trading fee$/).waitFor();
  await button(page, 'Confirm').click();
  await visible('Your basket order has been placed').waitFor();
  await button(page, /^back to home$/i).click();

  await tab('Discover').click();
  await tab('Baskets').click();
  await tab('My baskets').click();
  await page.getByRole('tabpanel').getByText('Chips and banks').last().click();
  await button(page, 'Edit basket').click();
  await button(page, 'Add stocks').click();
  await tick('KO');
  await button(page, 'Continue').click();
  await share('AAPL').fill('30');
  await share('KO').fill('10');
  await name.fill('Four favourites');
  await page.goBack();
  await button(page, 'Keep editing').click();
  await button(page, 'Save basket').click();

  await button(page, 'Delete basket').waitFor();
  await visible('Coca-Cola').waitFor();
  await button(page, 'Delete basket').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await visible('Basket deleted').waitFor();
  await visible('My tech mix').waitFor();
  await visible('Four favourites').waitFor({ state: 'detached' });
  await close();
});
