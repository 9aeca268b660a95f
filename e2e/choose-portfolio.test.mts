import assert from 'node:assert/strict';
import test from 'node:test';

import type { Page } from 'playwright-core';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

interface Possessions {
  portfolios: { id: number; type: string }[];
}

/** Gives the types of the portfolios that the customer has got since. */
async function watchPortfolios(customer: string) {
  const list = async () => ((await app.control(`customers/${customer}`)) as Possessions).portfolios;
  const before = new Set((await list()).map(({ id }) => id));
  return async () => (await list()).filter(({ id }) => !before.has(id)).map(({ type }) => type);
}

async function openCatalogueOfMei(tab: string) {
  const phone = await app.open();
  await logIn(phone.page, 'mei');
  await atHome(phone.page, 'Mei');
  await phone.page.getByRole('tab', { name: tab }).click();
  await button(phone.page, 'Add portfolio').click();
  return phone;
}

async function investFromPopup(page: Page, title: string) {
  await button(page, `View details: ${title}`).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Invest', exact: true }).click();
}

async function acceptVerdict(page: Page) {
  await page.getByRole('heading', { name: 'This portfolio suits you' }).waitFor();
  await button(page, /^continue$/i).click();
}

void test('the all-equity portfolio is read about, checked and created', async () => {
  const created = await watchPortfolios('mei');
  const { page, close } = await openCatalogueOfMei('Invest');
  await page.getByRole('tab', { name: 'All portfolios' }).click();
  await page.getByRole('button', { name: /^Core\b/, expanded: false }).click();
  await investFromPopup(page, 'Core Vuzozi100');
  await page.getByRole('radio', { name: /^Cash/, checked: true }).waitFor();
  await button(page, /^confirm$/i).click();
  await acceptVerdict(page);
  await button(page, /^create portfolio$/i).click();
  await page.waitForURL(/add-funds/);
  assert.deepEqual(await created(), ['GLOBAL_EQUITY_100']);
  await close();
});

void test('flexible cash is created as soon as its funding source is chosen', async () => {
  const created = await watchPortfolios('mei');
  const { page, close } = await openCatalogueOfMei('Cash');
  await page.getByRole('button', { name: /^Flexible cash/, expanded: false }).click();
  await button(page, 'Invest: Plova Flexi (SGD)').click();
  await button(page, /^confirm$/i).dblclick();
  await page.waitForURL(/add-funds/);
  assert.deepEqual(await created(), ['PLOVA']);
  await close();
});

void test('in Hong Kong a first portfolio leads from the home to its transfer plan', async () => {
  const created = await watchPortfolios('yuki');
  const { page, close } = await app.open();
  await button(page, /change region/i).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Hong Kong', { exact: true }).click();
  await button(page, 'Save').click();
  await sheet.waitFor({ state: 'detached' });
  await logIn(page, 'yuki');
  await button(page, /^add portfolio$/i)
    .first()
    .click();
  await page.getByRole('button', { name: /^Core\b/, expanded: false }).click();
  await investFromPopup(page, 'Core Balanced');
  await acceptVerdict(page);
  await page.waitForURL(/setup-transfer-plan/);
  assert.deepEqual(await created(), ['CORE_BALANCED_HK']);
  await close();
});
