import assert from 'node:assert/strict';
import test from 'node:test';

import type { Page } from 'playwright-core';

import { button, PASSWORD, startApp } from './app.mts';

const app = await startApp();

type Name = string | RegExp;
type Role = 'button' | 'radio' | 'checkbox' | 'menuitem' | 'tab';

interface Customer {
  details: Record<string, unknown>;
  npsChecked?: boolean;
}

/** A customer at the welcome screen of a region. Each press waits for its control. */
async function arriveIn(region: string) {
  const { page, close } = await app.open();
  const shown = (role: Role, name: Name) =>
    page.getByRole(role, { name, exact: typeof name === 'string' }).last();
  const press = (name: Name, role: Role = 'button') => shown(role, name).click();
  const field = (label: string) =>
    page.getByLabel(label, { exact: true }).filter({ visible: true }).last();
  const sheetGone = () => page.getByRole('dialog').waitFor({ state: 'detached' });

  async function fill(texts: Record<string, string>) {
    for (const [label, text] of Object.entries(texts)) await field(label).fill(text);
  }
  async function choose(label: string, answer: Name) {
    await press(new RegExp(`^${label}`));
    const option = shown('radio', answer).or(shown('menuitem', answer));
    await option.click();
    await sheetGone();
  }
  async function enterCode() {
    const input = page.getByLabel(/One-time password/).filter({ visible: true });
    await input.waitFor();
    const sent: { code?: string }[] = await app.control('outbox');
    await input.fill(sent.at(-1)?.code ?? '');
  }
  async function logIn(email: string) {
    await fill({ 'Email address': email, Password: PASSWORD });
    await press(/^log in$/i);
  }

  if (region !== 'Singapore') {
    await press(/Change region/);
    await page.getByRole('dialog').getByText(region, { exact: true }).click();
    await press(/^save$/i);
    await sheetGone();
  }
  return {
    page,
    close,
    press,
    fill,
    choose,
    enterCode,
    logIn,
    next: () => press(/^(next|submit)$/i),
    async declareWealth() {
      await choose('Net liquid assets', /^100,001/);
      await press(/^Source of/);
      await press('Business', 'checkbox');
      await page.keyboard.press('Escape');
      await sheetGone();
    },
    async declareNothing() {
      await page
        .getByTestId(/^(affiliatedWithStockExchange|isPoliticallyExposed)$/)
        .first()
        .waitFor();
      await press(/^next$/i);
    },
    async choosePortfolio() {
      await page.getByRole('button', { name: /^Core\b/, expanded: false }).click();
      await press('Invest: Core Defensive');
    },
    async acceptRisk() {
      await press(/^Very high/, 'radio');
      await press(/^next$/i);
      await press(/^continue$/i);
    },
    async verifyMobile(number: string) {
      await fill({ 'Mobile number': number });
      await press(/^send code$/i);
      await enterCode();
    },
    async logOutAndIn(email: string) {
      if (region === 'Australia') await press(/^complete later$/i);
      else {
        await press(/^Step \d of/);
        await press('Go to home');
      }
      if (region === 'Singapore') {
        await page
          .getByRole('dialog', { name: /like to start with/ })
          .getByLabel('Close')
          .click();
        await sheetGone();
      }
      await press('Menu', 'tab');
      await press('Log out');
      await page
        .getByRole('dialog')
        .getByRole('button', { name: /^log out$/i })
        .click();
      await logIn(email);
    },
  };
}

async function tickAll(page: Page) {
  await button(page, /^Sign and/i).waitFor();
  for (const box of await page.getByRole('checkbox').all())
    if (!(await box.isChecked())) await box.click({ position: { x: 10, y: 10 } });
}

void test('Singapore: from the sign-up to the first portfolio', async () => {
  const { page, close, press, fill, choose, next, ...customer } = await arriveIn('Singapore');
  const email = 'ann@mail.example';
  await press(/^get started$/i);
  await fill({ 'Email address': email, Password: PASSWORD });
  await press('Sign up');
  await customer.enterCode();

  await press(/^verify instantly$/i);
  await page
    .frameLocator('dialog iframe')
    .getByRole('button', { name: 'Share all my details' })
    .click();
  await page.getByText('21 Tampines Avenue 5').waitFor();
  await next();
  await customer.verifyMobile('81234567');

  await button(page, /^Employment status/).waitFor();
  await customer.logOutAndIn(email);
  await choose('Employment status', 'Student');
  await choose('Annual income', '60,001 - 100,000');
  await next();
  await page.getByText('Filled in from your details. Please check.').waitFor();
  await next();
  await tickAll(page);
  await press(/^Sign and/i);

  await press(/: Managed portfolios$/);
  await press(/^get started$/i);
  await customer.choosePortfolio();
  await customer.declareWealth();
  await next();
  await press('Buy a home');
  await choose('Time', /more than 10 years/i);
  await press('No', 'radio');
  await choose('Share of income', '15% to 25%');
  await next();
  await customer.declareNothing();
  await customer.acceptRisk();
  await page.getByText('You’re ready to invest in managed portfolios').waitFor();
  await press(/^continue$/i);
  await page.getByRole('heading', { name: /^portfolio summary$/i }).waitFor();
  await press('Add portfolio');
  await press(/^create portfolio$/i);
  await page.waitForURL(/add-funds/);
  await close();
});

void test('Hong Kong: from the summary to the signed contract', async () => {
  const { page, close, press, fill, choose, next, ...customer } = await arriveIn('Hong Kong');
  const email = 'kim@mail.example';
  await press(/^get started$/i);
  await fill({ 'Preferred name': 'Kim', 'Email address': email, Password: PASSWORD });
  await press('Sign up');
  await customer.enterCode();

  await press(/^let’s go$/i);
  await fill({ 'Full legal name': 'Kim Wong', 'Date of birth': '07/03/1990' });
  await choose('Gender', 'Female');
  await choose('Citizenship', 'Canada');
  await choose('Residential status', 'Non-permanent resident');
  await fill({ 'Passport number': 'Z1234567', 'Passport expiry date': '31/12/2090' });
  await press(/bank account/, 'checkbox');
  await next();

  await button(page, /^District/).waitFor();
  await customer.logOutAndIn(email);
  await fill({ 'Unit number': '12B', Street: '88 Queensway' });
  await choose('District', 'Admiralty');
  await next();
  await customer.verifyMobile('61234567');

  await choose('Employment status', 'Student');
  await choose('Annual income', /^60,001/);
  await customer.declareWealth();
  await next();
  await press('No', 'radio');
  await press('TIN is not required', 'radio');
  await next();
  await page.getByText('Upload proof of address').waitFor();
  await press(/later$/i);
  await press(/upload later/i);
  await press('Buy a home');
  await choose('Time', /more than 10 years/i);
  await press('No', 'radio');
  await next();
  const yeses = page.getByRole('radio', { name: /^Yes/ });
  await yeses.nth(1).click();
  await yeses.first().click();
  await next();
  await customer.declareNothing();
  await customer.choosePortfolio();
  await customer.acceptRisk();
  await press(/Review agreement/i);
  await press(/I’ve read it/);
  await tickAll(page);
  await fill({ 'Sign with your full name': 'Kim Wong' });
  await press(/^Sign and/i);
  await page.getByRole('radio', { name: 'Passport' }).waitFor();
  await close();
});

void test('Australia: from the personal details to the signed contract', async () => {
  const { page, close, press, fill, choose, next, ...customer } = await arriveIn('Australia');
  const email = 'liam@demo.example';
  await press(/^log in$/i);
  await customer.logIn(email);

  await choose('Gender', 'Male');
  await choose('Citizenship', 'Australia');
  await choose('Document', 'Medicare card');
  await choose('Card colour', 'Green');
  await fill({
    'Date of birth': '07/03/1990',
    'Medicare number': '2123456701',
    'Reference number': '1',
    'Expiry date': '032090',
  });
  await next();
  await fill({ 'Residential address': 'collins' });
  await press(/Collins Street/, 'menuitem');
  await press('I live at this address', 'checkbox');
  await next();
  await customer.verifyMobile('412345678');

  await button(page, /^Employment status/).waitFor();
  await customer.logOutAndIn(email);
  await choose('Employment status', 'Student');
  await choose('Annual income', '60,001 - 100,000');
  await customer.declareWealth();
  await next();
  await page.getByText(/^Are you a US person/).waitFor();
  await press('No', 'radio');
  await fill({ 'Australian tax file number (TFN)': '123 456 782' });
  await next();
  await customer.declareNothing();
  await press(/^Sign and/i);
  await button(page, 'Fund later').waitFor();

  const { details, npsChecked }: Customer = await app.control('customers/liam');
  assert.deepEqual([details.suburb, details.sourceOfWealth], ['Melbourne', ['Business']]);
  assert.ok(npsChecked);
  await close();
});
