import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('an option is chosen from the chain and bought', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await button(page, 'Search stocks').click();
  await page.getByRole('searchbox').fill('apple');
  await page.getByRole('link', { name: /^AAPL/ }).click();
  await button(page, /^options$/i).click();

  await page.getByRole('heading', { name: 'AAPL options' }).waitFor();
  await page.getByText('Puts', { exact: true }).click();
  await button(page, /Put.*Breakeven/)
    .nth(3)
    .click();
  await page.getByText(/^Long put/).waitFor();
  await page.getByRole('tab', { name: 'Greeks' }).click();
  await page
    .getByText(/^-0\.\d{4}$/)
    .first()
    .waitFor();
  await button(page, /^buy$/i).click();
  await button(page, /^Market order/).click();

  await page.getByRole('heading', { name: 'Buy AAPL Put' }).waitFor();
  await button(page, /^2$/).click();
  await button(page, 'Slide to review').press('Enter');
  await page.getByText('Trading fee', { exact: true }).waitFor();
  await button(page, 'Confirm').click();
  await page.getByText('Your order has been placed').waitFor();

  await app.control('clock', { advance: '5 seconds' });
  const { positions }: { positions: Record<string, string> } = await app.control('customers/mei');
  const puts = Object.entries(positions).filter(([id]) => /^AAPL\d{6}P/.test(id));
  assert.deepEqual(
    puts.map(([, contracts]) => contracts),
    ['2'],
  );
  await close();
});
