import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a customer follows her portfolio down to one security’s dividends, and opens a confirmation', async () => {
  const { page, close } = await app.open();
  const shown = (text: string | RegExp) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).first();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');

  await page.getByRole('tab', { name: 'Trade' }).click();
  await button(page, 'Portfolio overview').click();
  await button(page, 'All markets').click();
  await page.getByRole('radio', { name: /^(SG|Singapore)/ }).click();
  await button(page, /^confirm$/i).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await shown('D05').waitFor();
  assert.equal(await shown('AAPL').count(), 0);

  await button(page, /^dividends/i).click();
  await button(page, 'View all dividends').click();
  await page.getByRole('tab', { name: 'US', exact: true }).click();
  const apple = button(page, /AAPL.*Apple/);
  const total = /US\$[\d,.]+/.exec(await apple.innerText())?.[0];
  assert.ok(total);
  await apple.click();
  await shown('Paid on').waitFor();
  await shown(total).waitFor();

  for (const previous of [apple, button(page, /^dividends/i), button(page, 'Portfolio overview')]) {
    await page.goBack();
    await previous.waitFor();
  }
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, /^Statements/).click();
  await page.getByRole('dialog').getByText('Brokerage', { exact: true }).click();
  await button(page, /^Trade confirmations/i).click();
  const fetching = page.waitForResponse(/confirmation-[\d-]+\.pdf$/);
  const opening = page.waitForEvent('popup');
  await button(page, /^Download /)
    .first()
    .click();
  const file = await fetching;
  assert.equal(file.status(), 200);
  assert.equal(file.headers()['content-type'], 'application/pdf');
  await opening;
  await close();
});
