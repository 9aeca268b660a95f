import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();
/** It may have arrived by the time that the list is there. */
const AWAITED = /^Retirement.*(Waiting for your deposit|on its way)/;

void test('a PayNow transfer is confirmed, awaited and invested', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.getByRole('tab', { name: 'Invest' }).click();

  await button(page, 'Manage Retirement').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /add funds/i })
    .click();
  await button(page, /In a few minutes/).click();
  await page.getByRole('radio', { name: 'QR code' }).click();
  await button(page, 'Select').click();
  await page.getByRole('img', { name: 'PayNow QR code' }).waitFor();
  await button(page, /i have funded/i).click();
  await button(page, /^done$/i).click();

  await button(page, AWAITED).waitFor();

  await app.control('clock', { advance: '4 days' });
  await button(page, 'Refresh').press('Enter');
  await button(page, /^Retirement(?!.*(your deposit|on its way))/s).click();
  await page.getByRole('link', { name: /^Transactions Buy \d+ \w+ \d+ US\$(?!400\.00)/ }).waitFor();
  await close();
});
