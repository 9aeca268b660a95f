import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a security is watched and given an alert, which goes off when the price jumps', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await page.getByRole('tab', { name: 'Watchlist' }).click();
  await page.getByRole('tab', { name: 'Tech' }).click();
  // Not the peer picks, whose small label lies right below the name.
  await page.getByRole('tabpanel', { name: 'Tech' }).getByText('Alphabet').click();
  await page.getByRole('heading', { name: 'Alphabet', exact: true }).waitFor();
  await button(page, /^back$/i).click();
  await button(page, /^add security$/i).click();
  await page.getByRole('searchbox').fill('tesla');
  await page.getByRole('link', { name: /TSLA/ }).click();
  await page.getByRole('heading', { name: 'Tesla', exact: true }).waitFor();

  await button(page, 'Add to watchlist').click();
  await page.getByRole('radio', { name: 'Tech' }).click();
  await button(page, /^add$/i).click();
  await page.getByText('Added to Tech').waitFor();

  await button(page, 'Price alerts').click();
  await page.getByText('Create a price alert').click();
  await button(page, /^Notify me when the price reaches/).click();
  for (let count = 0; count < 8; count += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type('900');
  await button(page, /^set alert$/i).click();
  await page.getByRole('heading', { name: 'Alert set' }).waitFor();
  await page.getByText('You’ll see it here in the app when Tesla reaches your price.').waitFor();
  await button(page, /TSLA.*US\$900\.00/).waitFor();

  await app.control('prices', { security: 'TSLA:US', price: 910 });
  await button(page, /^back$/i).click();
  await button(page, 'Price alerts').click();
  await page.getByText('View all price alerts').click();
  await button(page, /MSFT/).waitFor();
  assert.equal(await button(page, /TSLA/).count(), 0);

  await button(page, /^back$/i).click();
  await page.getByRole('heading', { name: 'Tesla', exact: true }).waitFor();
  await button(page, /^back$/i).click();
  await page.getByRole('searchbox').waitFor();
  await button(page, /^back$/i).click();
  await page.getByRole('tabpanel', { name: 'Tech' }).getByText('TSLA').waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, /^Notifications/).click();
  await page.getByText('Tesla has reached your target').waitFor();
  await close();
});
