import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';
import { compose } from './keyboard.mts';

const app = await startApp();

void test('money is withdrawn to the bank, with a code, and shows among the transactions', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await button(page, /^Retirement/).click();
  await button(page, /^Withdraw$/).click();
  await button(page, /^Withdraw funds/).click();

  await button(page, /^Reason/).click();
  await page.getByRole('radio', { name: 'I need the money' }).click();
  await page.getByRole('checkbox', { name: 'An emergency' }).click();
  await button(page, /^Withdraw$/).click();

  // As an Asian keyboard enters it.
  await page.getByLabel('Amount (SGD)').click();
  await compose(page, '１２５０');
  await button(page, /^Withdraw to/).click();
  await page.getByRole('radio', { name: /^DBS Bank/ }).click();
  await button(page, /^Withdraw$/).click();
  await page.getByRole('heading', { name: 'Withdraw S$1,250.00?' }).waitFor();
  await app.confirmWithCode(page, () => button(page, 'Confirm').click());

  await page.getByText('Withdrawal requested').waitFor();
  await button(page, 'Okay').click();
  await page.getByRole('heading', { name: 'Transactions' }).waitFor();
  await button(page, /^Withdrawal Requested/).waitFor();
  await close();
});
