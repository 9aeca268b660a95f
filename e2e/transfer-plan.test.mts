import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';
import { hasFocus } from './keyboard.mts';

const app = await startApp();

void test('a transfer plan in Hong Kong is changed, transferred and submitted', async () => {
  const { page, close } = await app.open();
  const visible = (text: string) => page.getByText(text).filter({ visible: true }).first();
  const field = (name: string) => page.getByRole('textbox', { name });
  await button(page, /Change region/).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Hong Kong', { exact: true }).click();
  await button(page, 'Save').click();
  await sheet.waitFor({ state: 'detached' });
  await logIn(page, 'chloe');
  await atHome(page, 'Chloe');
  await button(page, /^add funds$/i)
    .first()
    .click();
  await button(page, 'Edit plan').click();

  // The loaded page has a heading of its own.
  await field('Amount').waitFor();
  const heading = page.getByRole('heading', { name: 'Edit transfer plan' });
  assert.ok(await hasFocus(heading), 'the loaded page hasn’t the focus');
  await field('Amount').click();
  await field('Amount').fill('20000');
  await field('置業').fill('35');
  await field('每月收益').fill('25');
  await button(page, /^Transfer$/).click();
  await visible('HK$7,000.00').waitFor();

  await button(page, 'I have transferred').click();
  await button(page, /^Submit$/).click();
  await visible('Transfer submitted').waitFor();
  await button(page, 'Okay').click();
  await atHome(page, 'Chloe');
  await close();
});
