import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a customer asks for the account to be closed, and comes back', async () => {
  const { page, close } = await app.open();
  const openClosing = async () => {
    await page.getByRole('tab', { name: 'Menu' }).click();
    await button(page, /^Account/).click();
    await button(page, /^close account$/i).click();
  };
  // He has no money here yet.
  await logIn(page, 'arjun');
  await button(page, /^Step 1/).click();
  await button(page, /^go to home$/i).click();
  await button(page, /^close$/i).click();
  await atHome(page, 'Arjun');
  await openClosing();
  await button(page, /^continue$/i).click();
  await page.getByRole('checkbox', { name: 'All of this is done' }).click();
  await button(page, /^continue$/i).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^close account$/i })
    .click();
  await page.getByText('Account closure').waitFor();
  await button(page, /^back to home$/i).click();
  await atHome(page, 'Arjun');

  await openClosing();
  await button(page, /^cancel request$/i).click();
  // The same button swallows a second press within a second.
  await page.waitForTimeout(1_000);
  await button(page, /^close account$/i).click();
  await page.getByText('Closing your account can’t be undone.').waitFor();
  await close();
});
