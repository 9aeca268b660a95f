import assert from 'node:assert/strict';
import test from 'node:test';

import type { Page } from 'playwright-core';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const goBack = (page: Page) => button(page, /^back$/i).click();

void test('from a holding along its chart to the analysis and all events, and back', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  await page.getByRole('tab', { name: 'Trade' }).click();
  await button(page, 'Search stocks').click();
  await page.getByRole('searchbox').fill('apple');
  const holding = page.getByRole('link', { name: /^AAPL/ });
  await holding.click();
  await page.getByRole('heading', { name: 'Apple' }).waitFor();
  await page.getByText('Unrealised P&L', { exact: true }).filter({ visible: true }).waitFor();

  await page.getByRole('radio', { name: '1Y' }).click();
  await page.getByRole('radio', { name: '1Y', checked: true }).waitFor();
  const box = await shown(page, 'stock_graph').boundingBox();
  assert.ok(box);
  const priceBlock = shown(page, 'stock_price_container');
  await page.mouse.move(box.x + box.width * 0.8, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width * 0.7, box.y + box.height / 2, { steps: 10 });
  const day = /\w{3} \d+, \d{4}|\d+ \w{3} \d{4}/;
  const later = day.exec(await priceBlock.filter({ hasText: day }).innerText())?.[0];
  await page.mouse.move(box.x + box.width * 0.2, box.y + box.height / 2, { steps: 20 });
  await priceBlock.filter({ hasText: day, hasNotText: later }).waitFor();
  await page.mouse.up();

  await page.getByRole('tab', { name: 'Analysis' }).click();
  await page.getByRole('heading', { name: /^analyst ratings$/i }).waitFor();
  await page.getByRole('tab', { name: 'Overview' }).click();
  await button(page, 'View all: Events').click();
  await shown(page, 'stock_events_container_event_card').nth(5).waitFor();

  await goBack(page);
  await page.getByRole('radio', { name: '1Y', checked: true }).waitFor();
  await goBack(page);
  await holding.waitFor();
  await close();
});
