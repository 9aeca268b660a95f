import test from 'node:test';

import { button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a code is redeemed and found in the history', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, /^Promotions/).click();

  await page.getByPlaceholder('Enter code').fill('USED');
  await button(page, /^add$/i).click();
  await page.getByText('This code has already been used.').waitFor();
  await page.getByPlaceholder('Enter code').fill('WELCOME');
  await button(page, /^add$/i).click();
  await page.getByText('Code applied').waitFor();

  await button(page, 'View history').click();
  await button(page, /^WELCOME/).click();
  await page.getByRole('dialog').getByText('Welcome bonus').waitFor();
  await close();
});
