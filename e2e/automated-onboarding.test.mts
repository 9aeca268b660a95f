import test from 'node:test';

import { button, startApp } from './app.mts';

const app = await startApp();

void test('the developer menu makes a customer with a portfolio, who then looks into the app', async () => {
  const { page, close } = await app.open();
  await button(page, /^log in$/i).click();
  await button(page, 'Dev Menu').click();
  await button(page, 'Automated onboarding').click();

  await button(page, 'Create account').click();
  await page.getByLabel('Sign Contract: done').waitFor();
  await button(page, 'Open the portfolio').click();
  await page.getByLabel('Extension completion: done').waitFor();

  await button(page, 'Open the app').click();
  await page.getByRole('heading', { name: 'Hello, Test' }).waitFor();
  await page.getByRole('tab', { name: 'Invest' }).click();
  await page.getByText('Core Balanced').filter({ visible: true }).first().waitFor();
  await close();
});
