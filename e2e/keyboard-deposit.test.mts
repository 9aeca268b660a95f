import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';
import { hasFocus, pressByKey } from './keyboard.mts';

const app = await startApp();

void test('funds are added to a portfolio with the keyboard alone', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  const sheet = page.getByRole('dialog');

  await pressByKey(page, page.getByRole('tab', { name: 'Invest' }));
  const manage = button(page, 'Manage Retirement');
  await pressByKey(page, manage);
  await sheet.getByRole('button', { name: /add funds/i }).waitFor();
  assert.ok(await sheet.evaluate((element) => element.contains(document.activeElement)));
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  assert.ok(await hasFocus(manage));
  // Nobody reads faster; a press right after another one counts as a second tap.
  await page.waitForTimeout(1_000);
  await page.keyboard.press(' ');
  await pressByKey(page, sheet.getByRole('button', { name: /add funds/i }));

  await pressByKey(page, button(page, /In a few minutes/));
  await pressByKey(page, page.getByRole('radio', { name: 'QR code' }), ' ');
  await pressByKey(page, button(page, 'Select'));
  await page.getByRole('img', { name: 'PayNow QR code' }).waitFor();
  await pressByKey(page, button(page, /i have funded/i));

  await page.getByRole('heading', { name: 'What’s next' }).waitFor();
  await pressByKey(page, button(page, /^done$/i));
  await button(page, /^Retirement.*(Waiting for your deposit|on its way)/).waitFor();
  await close();
});
