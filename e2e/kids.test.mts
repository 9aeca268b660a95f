import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

interface Possessions {
  portfolios: { name: string; childTag?: { childPortfolioGoal: string } }[];
}

void test('a portfolio for a new child', async () => {
  await app.control('situations', { name: 'suitable', customer: 'siti' });
  const { page, close } = await app.open();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await button(page, 'Add portfolio').click();
  await button(page, /^For your child/).click();
  await button(page, /^start$/i).click();
  await button(page, 'Invest: Core Growth').click();
  await page.getByRole('heading', { name: 'This portfolio suits you' }).waitFor();
  await button(page, /^continue$/i).click();

  await page.getByLabel("*Child's name").fill('Aisha');
  await page.getByLabel('Child’s birthday', { exact: true }).fill('01/06/2021');
  await button(page, /^add$/i).click();
  await page.getByRole('radio', { name: 'Education', checked: true }).waitFor();
  await button(page, /^save$/i).click();
  await page.getByLabel('Portfolio name').fill('Aisha’s studies');
  await button(page, /^create portfolio$/i).click();
  await page.getByText(/Aisha's portfolio is all set up/).waitFor();

  const { portfolios }: Possessions = await app.control('customers/siti');
  // A phone's own apostrophe is stored as the plain one.
  const created = portfolios.find(({ name }) => name === "Aisha's studies");
  assert.equal(created?.childTag?.childPortfolioGoal, 'EDUCATION');
  await close();
});
