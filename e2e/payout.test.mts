import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('dividends that are paid out are switched to reinvest, with a code', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await button(page, /^Monthly income/).click();

  await page.getByRole('radio', { name: /^Pay out/, checked: true }).waitFor();
  await page.getByRole('radio', { name: /^Reinvest/ }).click();
  await app.confirmWithCode(page, () => button(page, /^switch$/i).click());

  await page.getByText('Portfolio updated successfully').waitFor();
  await page.getByRole('radio', { name: /^Reinvest/, checked: true }).waitFor();
  await close();
});
