import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a customer converts cash, withdraws some, and can’t go back into the form', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'daniel');
  await atHome(page, 'Daniel');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, /^Funds/).click();

  await button(page, /^Convert currency/).click();
  await page.getByLabel('Amount in SGD').pressSequentially('1,000');
  await button(page, 'Review').click();
  await page.getByRole('button', { name: 'Convert', exact: true }).click();
  await page.getByText(/^S\$1,000\.00 converted to US\$/).waitFor();
  await button(page, 'See conversions').click();
  await page.getByText('SGD → USD').first().waitFor();
  await page.goBack();

  await button(page, /^Withdraw funds/).click();
  await button(page, /^Why are you withdrawing/).click();
  await page.getByRole('radio', { name: 'The fees are too high' }).click();
  await button(page, /^Withdraw$/).click();
  const amount = page.getByLabel('Amount', { exact: true });
  await amount.fill('0');
  // The error that comes when the field is left mustn't take the button away from under the mouse.
  await button(page, 'Withdraw all').click();
  assert.match(await amount.inputValue(), /^[\d,]+\.\d\d$/);
  await amount.fill('250');
  await button(page, /^Withdraw$/).click();
  await app.confirmWithCode(page, () => button(page, 'Confirm').click());
  await page.getByText('Request received').waitFor();
  await button(page, 'Okay').click();
  await page.getByText('S$250.00').first().waitFor();

  await page.goBack();
  await button(page, /^Convert currency/).waitFor();
  assert.equal(await page.getByLabel('Amount', { exact: true }).count(), 0);
  await close();
});
