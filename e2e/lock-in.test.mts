import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a guaranteed portfolio whose money has arrived is renamed and locked in', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'wei');
  await app.enterSentCode(page);
  await atHome(page, 'Wei');

  await page.getByRole('tab', { name: 'Cash' }).click();
  // Another of the portfolios matures soon.
  await page.getByRole('dialog').getByRole('button', { name: /close/i }).click();
  await page.getByRole('tab', { name: 'Guaranteed' }).click();
  const offer = button(page, 'Lock in 3.05% p.a. now');
  await offer.click();
  await page.getByLabel('Name your investment').waitFor();
  await page.getByText('S$15,000.00').filter({ visible: true }).last().waitFor();
  await page.getByLabel('Name your investment').fill('Dream kitchen');
  await button(page, /^lock in$/i).click();
  await page.getByText('Rate locked in').waitFor();
  await page.waitForURL(/active-?portfolio/i, { waitUntil: 'commit' });

  await page.goBack();
  await button(page, /^Dream kitchen.*6 months at 3\.05% p\.a\./).waitFor();
  assert.equal(await page.getByText('Dream kitchen').count(), 1);
  assert.equal(await offer.count(), 0);
  await close();
});
