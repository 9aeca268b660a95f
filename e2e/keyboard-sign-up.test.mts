import assert from 'node:assert/strict';
import test from 'node:test';

import type { Locator } from 'playwright-core';

import { button, PASSWORD, startApp } from './app.mts';
import { hasFocus, pressByKey, tabTo } from './keyboard.mts';

const app = await startApp();

void test('an account is opened and a portfolio chosen with the keyboard alone', async () => {
  const { page, close } = await app.open();
  const sheet = page.getByRole('dialog');
  const press = (name: string | RegExp) => pressByKey(page, button(page, name));
  const next = () => press(/^next$/i);

  async function type(texts: Record<string, string>) {
    for (const [label, text] of Object.entries(texts)) {
      await tabTo(page, page.getByLabel(label, { exact: true }));
      await page.keyboard.type(text);
    }
  }
  async function enterCode() {
    const field = page.getByLabel(/One-time password/).filter({ visible: true });
    await field.waitFor();
    assert.ok(await hasFocus(field));
    const sent: { code?: string }[] = await app.control('outbox');
    await page.keyboard.type(sent.at(-1)?.code ?? '');
  }
  /** Opens a sheet, in which the focus then is, and is back at its button afterwards. */
  async function within(opener: Locator, act: () => Promise<void>) {
    await pressByKey(page, opener);
    await sheet.waitFor();
    await page.waitForFunction(() => document.activeElement?.closest('dialog'));
    await act();
    await sheet.waitFor({ state: 'detached' });
    assert.ok(await hasFocus(opener), `${String(opener)} has lost the focus to its sheet`);
  }
  const tick = (control: Locator) => pressByKey(page, control, ' ');
  // Its explanation may have a button of the same name in front of it.
  const choose = (label: string, name: string | RegExp) =>
    within(button(page, new RegExp(`^${label}`)).last(), () =>
      tick(sheet.getByRole('radio', { name })),
    );
  async function upload(field: RegExp, name: string) {
    const chooser = page.waitForEvent('filechooser');
    await pressByKey(page, page.getByLabel(field).getByRole('button'));
    await pressByKey(page, sheet.getByRole('button', { name: 'Choose a file' }));
    const sample = await page.request.get(`${app.url}/web/documents/${name}`);
    const file = { name, mimeType: 'application/pdf', buffer: await sample.body() };
    await (await chooser).setFiles(file);
    await press(/^submit$/i);
  }

  await press(/^get started$/i);
  await type({ 'Email address': 'ann@mail.example', Password: PASSWORD });
  await press('Sign up');
  await enterCode();

  await press(/^verify manually$/i);
  await pressByKey(page, sheet.getByRole('button', { name: /^verify manually$/i }));

  await type({ 'Legal first name': 'Ann', 'Legal last name': 'Lim', 'Full legal name': 'Ann Lim' });
  await within(button(page, /^Gender/), () => page.keyboard.press('Escape'));
  await choose('Gender', 'Female');
  await type({ 'Date of birth': '07/03/1990' });
  await choose('Residential status', 'Singapore citizen');
  await type({ 'NRIC number': 'S7654321F', Street: '1 Raffles Place', 'Postal code': '048616' });
  await next();
  await type({ 'Mobile number': '81234567' });
  await press(/^send code$/i);
  await enterCode();

  await choose('Employment status', 'Student');
  await choose('Annual income', '60,001 - 100,000');
  await next();
  await upload(/^Front of ID$/, 'front.pdf');
  await upload(/proof of address$/i, 'bill.pdf');

  await within(button(page, /^Country \/ region of tax residency/), async () => {
    await type({ Search: 'Singap' });
    await tick(sheet.getByRole('radio', { name: 'Singapore' }));
  });
  await tick(page.getByRole('radio', { name: 'Yes' }));
  await type({ TIN: 'S7654321F' });
  await next();

  const agree = page.getByRole('checkbox');
  await agree.first().waitFor();
  for (const box of await agree.all()) if (!(await box.isChecked())) await tick(box);
  await press(/^Sign and/i);

  await pressByKey(page, sheet.getByRole('button', { name: /^Managed portfolios/ }));
  await press(/^get started$/i);
  await tick(page.getByRole('radio', { name: /choose by myself/ }));
  await next();
  await press(/^Core/);
  await press('Invest: Core Defensive');
  await choose('Net liquid assets', /^100,001/);
  await within(button(page, /^Source of/), async () => {
    await tick(sheet.getByRole('checkbox', { name: 'Business' }));
    await page.keyboard.press('Escape');
  });
  await next();
  await press('Buy a home');
  await tabTo(page, page.getByRole('slider'));
  await page.keyboard.press('ArrowRight');
  await choose('Time', /more than 10 years/i);
  await tick(page.getByRole('radio', { name: 'No' }));
  await choose('Share of income', '15% to 25%');
  await next();
  await page.getByText(/with FINRA/).waitFor();
  await next();
  await tick(page.getByRole('radio', { name: /^Very high/ }));
  await next();
  await press(/^continue$/i);
  await page.getByText('You’re ready to invest in managed portfolios').waitFor();
  await close();
});
