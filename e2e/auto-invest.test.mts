import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('auto-invest is set up, skipped and run', async () => {
  const { page, close } = await app.open();
  const press = (name: string | RegExp) => button(page, name).click();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await press(/^Retirement/);
  await press(/^Auto-invest for success/);

  await press('Add auto-invest');
  await page.getByRole('textbox', { name: 'Amount' }).fill('250');
  await press(/^How often/);
  await page.getByRole('radio', { name: 'Daily', exact: true }).click();
  await press('Done');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await press('Confirm');
  await page.getByText('Auto-invest is set up').waitFor();
  await press('View all auto-investments');

  // The finished form is gone from the browser's history too.
  const card = button(page, /^Retirement From DBS Bank.*S\$250\.00/);
  await card.waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: '3M' }).waitFor();
  await press(/^Auto-invest for success/);

  await card.click();
  const next = page.getByTestId('autoinvestedit_next_transfer_date');
  const first = await next.innerText();
  await press('Skip next transfer');
  await page.getByRole('dialog').getByRole('button', { name: 'Skip next transfer' }).click();
  await page.getByText('Next transfer skipped').waitFor();
  const second = await next.innerText();
  assert.notEqual(second, first);

  await app.control('clock', { advance: '9 days' });
  await press('Back');
  await card.filter({ hasNotText: second }).waitFor();
  await press('Back');
  await page.getByRole('tab', { name: '3M' }).waitFor();
  await press('Back');
  await press(/^Retirement/);
  await page.getByText('Your funds have been invested').waitFor();
  await close();
});
