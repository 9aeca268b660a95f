import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a theme is bought as a custom basket, and stands among the orders', async () => {
  const { page, close } = await app.open();
  const shown = (text: string | RegExp) =>
    page.getByText(text).filter({ visible: true }).first().waitFor();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.getByRole('link', { name: /Artificial intelligence/ }).click();
  await button(page, 'Buy as a basket').click();

  await shown('Minimum order US$50.00');
  await page.getByRole('tab', { name: 'By size' }).click();
  await page.getByRole('tab', { name: 'By size', selected: true }).waitFor();
  await button(page, /^Buy$/).click();
  await button(page, 'US$250').click();
  await button(page, 'Slide to review').press('Enter');
  await shown(/^Trading fee$/);
  await button(page, 'Confirm').click();

  await shown('Your basket order has been placed');
  await button(page, 'View orders').click();
  await page.getByRole('heading', { name: 'Orders' }).waitFor();
  await shown(/Artificial intelligence/);
  await close();
});
