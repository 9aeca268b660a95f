import test from 'node:test';

import { atHome, button, logIn, PASSWORD, startApp } from './app.mts';

const app = await startApp();

void test('with the screen lock on, the phone’s own key logs its owner in', async () => {
  const { page, close } = await app.open();
  const openPreferences = async () => {
    await page.getByRole('tab', { name: 'Menu' }).click();
    await button(page, /^Settings/).click();
  };
  const lock = page.getByRole('switch', { name: 'Screen lock' });

  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await openPreferences();
  await app.confirmWithCode(page, () => lock.click());
  await button(page, 'Confirm to log in faster next time').click();
  await lock.and(page.getByRole('switch', { checked: true })).waitFor();

  // The next start asks who is there.
  await page.reload();
  await button(page, 'Log in to Ovra').click();
  await atHome(page, 'Mei');

  await openPreferences();
  await lock.click();
  await lock.and(page.getByRole('switch', { checked: false })).waitFor();
  await page.reload();
  await page.getByRole('checkbox', { name: /face or fingerprint/ }).waitFor();
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(page, /^log in$/i).click();
  await atHome(page, 'Mei');
  await close();
});
