import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

interface Possessions {
  portfolios: { name: string; mixes: { shares: Record<string, number> }[] }[];
}

void test('a portfolio of seven equal parts adds up, and is created with them', async () => {
  await app.control('situations', { name: 'suitable', customer: 'mei' });
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await button(page, 'A mix of your own').click();
  await button(page, 'Invest: Custom').click();

  await page.getByRole('heading', { name: 'Custom portfolio' }).waitFor();
  await button(page, /^continue$/i).click();
  await button(page, /^All$/).click();
  for (let row = 0; row < 6; row += 1) await page.getByRole('checkbox').nth(row).click();
  await page.getByRole('searchbox').fill('gld');
  await page.getByRole('checkbox', { name: 'Gold' }).click();
  await button(page, /^view portfolio$/i).click();

  await button(page, /allocation of Gold, now 14\.26%/).waitFor();
  assert.equal(await button(page, /now 14\.29%/).count(), 6);
  await button(page, /^continue$/i).click();

  await page.getByRole('heading', { name: 'This portfolio suits you' }).waitFor();
  // The catalogue's example has a past return; this mix has none.
  await page.getByRole('button', { name: 'Varied risk' }).waitFor();
  assert.equal(await page.getByText('Past 5 years').filter({ visible: true }).count(), 0);
  await button(page, /^continue$/i).click();
  await page.getByLabel('Portfolio name').fill('Seven ideas');
  await button(page, /^create portfolio$/i).click();
  await page.waitForURL(/add-funds/);

  const { portfolios }: Possessions = await app.control('customers/mei');
  const mixes = portfolios.filter(({ name }) => name === 'Seven ideas').map(({ mixes }) => mixes);
  assert.deepEqual(
    mixes.map(([mix]) => Object.values(mix?.shares ?? {})),
    [[...Array<number>(6).fill(14.29), 14.26]],
  );
  await close();
});

void test('the wheel reaches the end of a long list without a rest', async () => {
  const { page, close } = await app.open({}, { asksAxe: false });
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await button(page, 'A mix of your own').click();
  await button(page, 'Invest: Custom').click();
  await button(page, /^continue$/i).click();
  await button(page, /^All$/).click();

  const last = page.getByRole('checkbox', { name: 'Battery metals' });
  await page.getByRole('checkbox').first().hover();
  for (let turn = 0; turn < 60 && (await last.count()) === 0; turn += 1) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(100);
  }
  assert.equal(await last.count(), 1);
  await close();
});
