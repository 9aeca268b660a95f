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
  // Nobody types faster; a press right after another one counts as a second tap.
  await page.getByPlaceholder('Enter code').fill('');
  await page.getByPlaceholder('Enter code').pressSequentially('WELCOME', { delay: 150 });
  await button(page, /^add$/i).click();
  await page.getByText('Code applied').waitFor();

  await button(page, 'View history').click();
  await button(page, /^WELCOME/).click();
  await page.getByRole('dialog').getByText('Welcome bonus').waitFor();
  await close();
});
