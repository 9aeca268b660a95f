import type { Page } from 'playwright-core';

import { button, PASSWORD, type startApp } from './app.mts';

type App = Awaited<ReturnType<typeof startApp>>;
type Name = string | RegExp;
type Role = 'button' | 'radio' | 'checkbox' | 'menuitem' | 'tab';

/** A customer at the welcome screen of a region. Each press waits for its control. */
export async function arriveIn(app: App, region: string, language = 'English') {
  const { page, close } = await app.open({ hasTouch: true });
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
    const input = page.getByLabel(/One-time password|一次性驗證碼/).filter({ visible: true });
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
    const sheet = page.getByRole('dialog');
    await sheet.getByText(region, { exact: true }).click();
    if (language !== 'English') await sheet.getByText(language, { exact: true }).click();
    await press(/^(save|儲存)$/i);
    await sheetGone();
  }
  const next = () => press(/^(next|submit)$/i);
  async function verifyMobile(number: string) {
    await fill({ 'Mobile number': number });
    await press(/^send code$/i);
    await enterCode();
  }

  return {
    page,
    close,
    press,
    fill,
    choose,
    enterCode,
    sheetGone,
    logIn,
    next,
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
    verifyMobile,
    /** From the citizenship to the verified mobile number. */
    async proveIdentityInAustralia() {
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
      await fill({ 'Search for your address': 'atlantis' });
      await page.getByText('No results found').waitFor();
      // As long as a press takes.
      await page.getByText(/Enter it yourself/).click({ delay: 100 });
      // A finger's events come in another order than a mouse's.
      await fill({ 'Search for your address': 'lemuria' });
      await page.getByText('No results found').waitFor();
      await field('Street').tap();
      await page.getByText('No results found').waitFor({ state: 'detached' });
      await fill({ 'Search for your address': 'collins' });
      await press(/Collins Street/, 'menuitem');
      await press('I live at this address', 'checkbox');
      await next();
      await verifyMobile('412345678');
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

export async function tickAll(page: Page) {
  await button(page, /^Sign and/i).waitFor();
  for (const box of await page.getByRole('checkbox').all())
    if (!(await box.isChecked())) await box.click({ position: { x: 10, y: 10 } });
}

export type NewCustomer = Awaited<ReturnType<typeof arriveIn>>;

/** In Singapore, from the welcome screen to the signed contract. */
export async function openAccount(
  { page, press, fill, choose, next, ...customer }: NewCustomer,
  email: string,
  atEmployment?: () => Promise<void>,
) {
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
  await atEmployment?.();
  await choose('Employment status', 'Student');
  await choose('Annual income', '60,001 - 100,000');
  await next();
  await page.getByText('Filled in from your details. Please check.').waitFor();
  await next();
  await tickAll(page);
  await press(/^Sign and/i);
}

/** In Singapore, from the choice of managed portfolios to one that waits for its money. */
export async function createFirstPortfolio({
  page,
  press,
  choose,
  next,
  ...customer
}: NewCustomer) {
  await press(/^get started$/i);
  await press(/choose by myself/, 'radio');
  await next();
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
}
