import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a bank is linked on its own page, and money is collected from it', async () => {
  const { page, close } = await app.open();
  const addFunds = page.getByRole('dialog').getByRole('button', { name: /^add funds$/i });
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await button(page, 'Manage Property income').click();
  await addFunds.click();
  await page.getByRole('radio', { name: 'Another way' }).click();
  await addFunds.click();

  await button(page, 'Link new account').click();
  // This one comes back through the login page.
  await button(page, 'OCBC Bank').click();
  await page.getByPlaceholder('Max. 200,000').fill('3000');
  // The calendar opens there.
  await page.getByPlaceholder('Select date').fill('5/3/2090');
  assert.equal(await page.locator('input[type=date]').inputValue(), '2090-03-05');
  await app.confirmWithCode(page, () => button(page, /^next$/i).click());
  await button(page, /^okay$/i).click();
  const bank = page.frameLocator('iframe');
  await bank.getByText('Payment limit: SGD 3,000').waitFor();
  await bank.getByRole('button', { name: 'Approve' }).click();

  await page.getByText('Ready for instant funding').waitFor();
  await button(page, 'S$500').click();
  await button(page, 'Slide to confirm').press('Enter');
  await page.getByText('Request received by your bank').waitFor();
  await page.getByRole('heading', { name: 'Transactions' }).waitFor();
  await close();
});
