import test from 'node:test';

import type { Page } from 'playwright-core';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

async function openClosing(page: Page) {
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, /^Account/).click();
  await button(page, /^close account$/i).click();
}

/** From the first page on. */
async function askForIt(page: Page) {
  await button(page, /^continue$/i).click();
  await page.getByRole('checkbox', { name: 'All of this is done' }).click();
  await button(page, /^continue$/i).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^close account$/i })
    .click();
}

void test('a customer asks for the account to be closed, and comes back', async () => {
  const { page, close } = await app.open();
  // He has no money here yet.
  await logIn(page, 'arjun');
  await button(page, /^Step 1/).click();
  await button(page, /^go to home$/i).click();
  await button(page, /^close$/i).click();
  await atHome(page, 'Arjun');
  await openClosing(page);
  await askForIt(page);
  await page.getByText('Account closure').waitFor();
  await button(page, /^back to home$/i).click();
  await atHome(page, 'Arjun');

  await openClosing(page);
  await button(page, /^cancel request$/i).click();
  await button(page, /^close account$/i).click();
  await page.getByText('Closing your account can’t be undone.').waitFor();
  await close();
});

void test('a refusal stays, leaves the buttons free, and goes with Escape', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await openClosing(page);
  await askForIt(page);
  const refusal = page.getByText(/^There is still money in your portfolios/);
  await refusal.waitFor();
  await button(page, /^continue$/i).click();
  const question = page.getByRole('dialog');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await refusal.waitFor({ state: 'detached' });
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  await page.getByRole('checkbox', { name: 'All of this is done' }).waitFor();
  await close();
});
