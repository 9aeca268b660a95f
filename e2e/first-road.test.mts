import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, PASSWORD, startApp } from './app.mts';

const app = await startApp();

/** From opening the app to the figures of the home, without pictures. It may only fall. */
const REQUESTS_TO_HOME = 15;

void test('a customer starts, logs in, sees the home and is asked again after a reload', async () => {
  await app.control('requests');
  const { page, close } = await app.open();
  await page.getByRole('heading', { name: /Grow your wealth/ }).waitFor();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  for (const name of ['Home', 'Invest', 'Cash', 'Trade', 'Menu'])
    await page.getByRole('tab', { name }).waitFor();
  await page
    .getByText(/^S\$\d/)
    .first()
    .waitFor();

  const requests: { endpoint: string }[] = await app.control('requests');
  const endpoints = requests
    .map(({ endpoint }) => endpoint)
    .filter((endpoint) => !endpoint.startsWith('/banners'));
  assert.ok(endpoints.length <= REQUESTS_TO_HOME, endpoints.join(', '));

  await page.reload();
  await page.getByRole('heading', { name: /Mei/ }).waitFor();
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(page, /^log in$/i).click();
  await atHome(page, 'Mei');
  assert.ok(!page.url().includes('demo.example'));
  await close();
});

for (const [region, language, id, heading, tabs] of [
  ['Hong Kong', '繁體中文', 'chloe', '你好，Chloe', ['主頁', '投資組合', '選單']],
  ['Australia', undefined, 'olivia', 'Brokerage', ['Home', 'Discover', 'Watchlist']],
] as const)
  void test(`a customer in ${region} switches there first`, async () => {
    const { page, close } = await app.open();
    await button(page, /Change region/).click();
    const sheet = page.getByRole('dialog');
    await sheet.getByText(region, { exact: true }).click();
    if (language) await sheet.getByText(language, { exact: true }).click();
    await sheet.getByRole('button', { name: /^(save|儲存)$/i }).click();
    await sheet.waitFor({ state: 'detached' });

    await button(page, /^(log in|登入)$/i).click();
    await page.getByLabel(/^(Email address|電郵地址)$/).fill(`${id}@demo.example`);
    await page.getByLabel(/^(Password|密碼)$/).fill(PASSWORD);
    await button(page, /^(log in|登入)$/i).click();
    await page.getByRole('heading', { name: heading }).waitFor();
    for (const name of tabs) await page.getByRole('tab', { name }).waitFor();
    await close();
  });
