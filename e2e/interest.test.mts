import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a customer with idle dollars is offered interest and opts in', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'daniel');
  await atHome(page, 'Daniel');

  await page.getByRole('tab', { name: 'Trade' }).click();
  await page.getByText('Add US$2,999.90 to start earning').waitFor();
  await button(page, 'I’m interested').click();
  await page.getByText('US$640.00').waitFor();
  await page.getByRole('slider').press('ArrowRight');
  await page.getByText('US$1,600.00').waitFor();

  await app.control('faults', {
    key: 'USER_TRADE_PORTFOLIO_DETAILS',
    status: 400,
    message: 'Not just now',
  });
  await button(page, 'Slide to start earning').press('Enter');
  await page.getByText('Not just now').waitFor();
  await button(page, 'Slide to start earning').press('Enter');
  await button(page, 'View interest income').click();
  await page.getByText('Add US$2,999.90 to earn interest').waitFor();

  await page.goBack();
  await button(page, 'How your cash is made up').waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);
  await close();
});
