import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a portfolio is renamed and then deleted from the menu of its card', async () => {
  const { page, close } = await app.open();
  const sheet = page.getByRole('dialog');
  const pressInSheet = (name: string | RegExp) => sheet.getByRole('button', { name }).click();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.getByRole('tab', { name: 'Invest' }).click();

  await button(page, 'Manage Travel').click();
  await pressInSheet('Rename');
  await sheet.getByRole('textbox').fill('Japan');
  await pressInSheet(/^save$/i);
  await sheet.waitFor({ state: 'detached' });

  await button(page, 'Manage Japan').click();
  await pressInSheet('Delete');
  await sheet.getByRole('button', { name: 'Rename' }).waitFor({ state: 'detached' });
  await pressInSheet(/^delete$/i);
  await page.getByText('Portfolio deleted').waitFor();
  await button(page, 'Manage Japan').waitFor({ state: 'detached' });
  await button(page, 'Manage Retirement').waitFor();
  await close();
});
