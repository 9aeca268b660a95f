import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';
import { hasFocus, pressByKey } from './keyboard.mts';

const app = await startApp();

void test('a share is bought with the keyboard alone', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');

  await pressByKey(page, page.getByRole('tab', { name: 'Trade' }));
  await pressByKey(page, button(page, /^Search/));
  await page.getByRole('heading', { name: /^trending$/i }).waitFor();
  await page.keyboard.type('apple');
  await pressByKey(page, page.getByRole('link', { name: /Apple/ }));

  await pressByKey(page, button(page, /^buy$/i));
  await pressByKey(page, button(page, /^Market order, by amount/), ' ');

  const zero = button(page, /^0$/);
  await zero.waitFor();
  await page.keyboard.type('1,00');
  await pressByKey(page, zero, ' ');
  const slide = button(page, 'Slide to review');
  await pressByKey(page, slide);
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Trading fee').waitFor();
  assert.ok(await sheet.evaluate((element) => element.contains(document.activeElement)));
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  assert.ok(await hasFocus(slide));
  await page.keyboard.press(' ');
  await pressByKey(page, button(page, 'Confirm'));

  await page.getByRole('heading', { name: /has been placed$/ }).waitFor();
  const { orders }: { orders: { value: string }[] } = await app.control('customers/mei');
  assert.equal(orders.at(-1)?.value, '1000');
  await pressByKey(page, button(page, /^view orders$/i));
  await page.getByRole('heading', { name: 'Orders' }).waitFor();
  await close();
});
