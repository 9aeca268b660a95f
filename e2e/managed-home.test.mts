import test from 'node:test';

import { atHome, button, logIn, PASSWORD, startApp } from './app.mts';

const app = await startApp();

async function open(id: string, name: string) {
  const opened = await app.open();
  await logIn(opened.page, id);
  if (id === 'grace') await app.enterSentCode(opened.page);
  await atHome(opened.page, name);
  await opened.page.getByRole('tab', { name: 'Invest' }).click();
  return opened;
}

void test('a customer looks through the portfolios, funds one and finds a dormant one', async () => {
  const { page, close } = await open('mei', 'Mei');
  await page.getByText('Retirement').waitFor();
  await button(page, 'Add funds').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByLabel(/^Amount/).fill('250');
  await sheet.getByRole('button', { name: 'Add funds' }).click();
  await page.getByText('Funds added').waitFor();
  await button(page, 'Okay').click();
  await page.getByText('USD 250.00 on its way').waitFor();
  await close();

  const { page: other, close: closeOther } = await open('siti', 'Siti');
  await button(other, 'Dormant portfolios').click();
  await other.getByText('Wedding').waitFor();
  await closeOther();
});

void test('who has something to sign and to send is told one after the other', async () => {
  const { page, close } = await open('grace', 'Grace');
  await button(page, 'I Agree').click();
  await page.getByText('Contract Accepted').waitFor();
  await page.getByRole('dialog').getByText('We need a few more documents').waitFor();
  await button(page, 'Okay').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await close();
});

void test('Hong Kong has its portfolios side by side', async () => {
  const { page, close } = await app.open();
  await button(page, /Change region/).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Hong Kong', { exact: true }).click();
  await sheet.getByText('繁體中文', { exact: true }).click();
  await sheet.getByRole('button', { name: /^(save|儲存)$/i }).click();
  await sheet.waitFor({ state: 'detached' });
  await button(page, /^登入$/).click();
  await page.getByLabel('電郵地址').fill('chloe@demo.example');
  await page.getByLabel('密碼', { exact: true }).fill(PASSWORD);
  await button(page, /^登入$/).click();
  await atHome(page, 'Chloe');
  await page.getByRole('tab', { name: '投資組合' }).click();
  // The kind of portfolio comes with the start's data, in the language that was chosen after it.
  await page.getByText('核心平衡').first().waitFor();
  await close();
});
