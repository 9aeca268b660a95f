import assert from 'node:assert/strict';
import test from 'node:test';

import type { Page } from 'playwright-core';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const goBack = (page: Page) => button(page, /^(go )?back$/i).click();

async function openCorePortfolio(page: Page) {
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await button(page, /^Retirement/).click();
}

void test('from the list into a portfolio, along its graph, to one transaction and back', async () => {
  const { page, close } = await app.open();
  await openCorePortfolio(page);

  const graph = page.getByLabel(/^Graph of your portfolio’s value/);
  const whole = await graph.getAttribute('aria-label');
  await page.getByRole('tab', { name: '3M' }).click();
  await page.getByRole('tab', { name: '3M', selected: true }).waitFor();
  assert.notEqual(await graph.getAttribute('aria-label'), whole);

  const box = await graph.boundingBox();
  assert.ok(box);
  const latest = await shown(page, 'selected_value').innerText();
  await page.mouse.move(box.x + box.width * 0.8, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width * 0.3, box.y + box.height / 2, { steps: 20 });
  await shown(page, 'selected_value').filter({ hasNotText: latest }).waitFor();
  await page.mouse.up();

  await page.getByRole('link', { name: /^Transactions/i }).click();
  await page.getByRole('list').getByRole('button', { name: /^Buy/ }).first().click();
  await page.getByText('Final amount').waitFor();

  await goBack(page);
  await page.getByRole('heading', { name: 'Transactions' }).waitFor();
  await goBack(page);
  await page.getByRole('tab', { name: '3M' }).waitFor();
  await goBack(page);
  await page.getByRole('tab', { name: 'Invest', selected: true }).waitFor();
  await close();
});

void test('a withdrawal that was only received is cancelled from its timeline', async () => {
  await app.control('situations', { name: 'withdrawal received', customer: 'siti' });
  const { page, close } = await app.open();
  await openCorePortfolio(page);

  await page.getByRole('link', { name: /^Transactions/i }).click();
  const withdrawal = button(page, /^Withdrawal.*Requested/);
  await withdrawal.click();
  await page.getByText(/^We have received your request: USD [\d,.]+ to “/).waitFor();
  await button(page, /^cancel request$/i).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^cancel request$/i })
    .click();

  await button(page, /^Buy/).first().waitFor();
  await withdrawal.waitFor({ state: 'detached' });
  await close();
});
