import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a term is set to reinvest, and after its end the next one runs', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'wei');
  await app.enterSentCode(page);
  await atHome(page, 'Wei');

  await page.getByRole('tab', { name: 'Cash' }).click();
  // It matures soon, and the list says so.
  await page.getByRole('dialog').getByRole('button', { name: /close/i }).click();
  await page.getByRole('tab', { name: 'Guaranteed' }).click();
  await button(page, /^Taxes/).click();

  await button(page, 'What should happen then? Keep in portfolio').click();
  await page.getByRole('radio', { name: /^Reinvest/ }).click();
  await button(page, /^save$/i).click();
  await page.getByText('Portfolio updated successfully').waitFor();
  await button(page, 'Next term 3 months').click();
  await page.getByRole('radio', { name: /^6 months/ }).click();
  await button(page, /^save$/i).click();
  await button(page, 'Next term 6 months').click({ trial: true });

  await app.control('clock', { advance: '10 days' });
  await button(page, /^(go )?back$/i).click();
  await button(page, /^Taxes/).click();
  await page.getByText('Reinvested at 3.05% p.a.').waitFor();
  await page.getByTestId('term_value').filter({ hasText: '6 months' }).waitFor();
  await close();
});
