import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a security that was searched for and opened is among the recent searches', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await button(page, /^Search/).click();
  await page.getByRole('heading', { name: /^trending$/i }).waitFor();

  // The field has the focus by itself.
  await page.keyboard.type('coca');
  const result = page.getByRole('link', { name: /Coca-Cola/ });
  await result.click();
  await page.getByRole('heading', { name: 'Coca-Cola', exact: true }).waitFor();

  await button(page, /^back$/i).click();
  await button(page, 'Clear search').click();
  await page.getByRole('heading', { name: /^recent searches$/i }).waitFor();
  await result.waitFor();
  await close();
});
