import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a recurring buy is set up, skipped and edited', async () => {
  const { page, close } = await app.open();
  const press = (name: string | RegExp) => button(page, name).click();
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await button(page, 'Search stocks').click();
  await page.getByRole('searchbox').fill('apple');
  await page.getByRole('link', { name: /^AAPL/ }).click();
  await page.getByRole('heading', { name: 'Apple' }).waitFor();

  await press(/^Set up a recurring buy/);
  await press(/^5$/);
  await press(/^0$/);
  await press(/^Frequency/);
  await choose('Wednesday');
  await press('Done');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await button(page, 'Slide to review').press('Enter');
  await press(/^confirm$/i);
  await press('View all recurring buys');

  await page.getByRole('tab', { name: /^Weekly/ }).click();
  const card = page.getByTestId('recurring_buy_order_card').filter({ hasText: 'Apple' });
  await card.filter({ hasText: /US\$50\.00.*every Wednesday/ }).waitFor();
  await press('Change Apple');
  await press('Skip the next order');
  const question = await page.getByTestId('rec_order_skip_confirm_container').innerText();
  const resumeDate = /resume on (.+)\./.exec(question)?.[1];
  assert.ok(resumeDate);
  await press(/^confirm$/i);
  await page.getByText('Next order skipped').waitFor();
  await page.getByText('Next order skipped').waitFor({ state: 'hidden' });
  await card.filter({ hasText: `Next buy on ${resumeDate}` }).waitFor();

  await press('Change Apple');
  await press(/^Edit amount/);
  await press(/^5$/);
  await press(/^Frequency/);
  await choose('Monthly');
  await choose('31');
  await press('Done');
  await press('Save');
  await page.getByText('Your recurring buy has been updated').waitFor();
  await press('View all recurring buys');
  await page.getByRole('tab', { name: /^Monthly/ }).click();
  await card.filter({ hasText: /US\$505\.00.*on the 31st of every month/ }).waitFor();
  await close();
});
