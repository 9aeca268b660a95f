import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, PASSWORD, startApp } from './app.mts';

const app = await startApp();

void test('a forgotten password is replaced by way of the mail', async () => {
  const { page, close } = await app.open();
  await button(page, /^log in$/i).click();
  await button(page, 'Forgot password?').click();
  await page.getByRole('textbox', { name: 'Email address' }).last().fill('nora@demo.example');
  await button(page, 'Send instructions').click();
  await page.getByText('Instructions to reset your password will be emailed to you').waitFor();

  const sent: { text: string }[] = await app.control('outbox');
  const link = /http\S+/.exec(sent.at(-1)?.text ?? '')?.[0];
  assert.ok(link);
  await page.goto(link);
  await page.getByText('1 special character').waitFor();
  // The password is changed, but nobody hears of it.
  await app.control('faults', { key: '/new-password', method: 'POST', answer: 'lost' });
  for (const [password, text] of [
    ['Summer2026', /Please choose a stronger/],
    ['Another-pass-1', /may have been changed/],
  ] as const) {
    await page.getByLabel('New password').fill(password);
    await button(page, 'Save').dblclick();
    await page.getByText(text).waitFor();
  }

  await button(page, /^log in$/i).click();
  await page.getByLabel('Email address').fill('nora@demo.example');
  await page.getByLabel('Password', { exact: true }).fill('Another-pass-1');
  await button(page, /^log in$/i).click();
  await atHome(page, 'Nora');
  await close();
});

void test('an enrolled phone lets its owner in without a password', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.reload();
  await page.getByRole('checkbox', { name: /face or fingerprint/ }).click();
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await app.confirmWithCode(page, () => button(page, /^log in$/i).click(), /4 digit OTP/);
  await button(page, 'Confirm to log in faster next time').click();
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('credentialId'));

  await page.reload();
  await button(page, 'Log in to Ovra').click();
  await atHome(page, 'Siti');
  await close();
});

void test('Google opens the account that has its address', async () => {
  const { page, close } = await app.open();
  await button(page, /^log in$/i).click();
  const popup = page.waitForEvent('popup');
  await button(page, 'Continue with Google').click();
  const form = await popup;
  await form.getByLabel('Email address').fill('mei@demo.example');
  await form.getByLabel('First name').fill('Mei');
  await button(form, 'Continue').click();
  await atHome(page, 'Mei');
  await close();
});

void test('a link that opens the app is followed after the login', async () => {
  const { page, close } = await app.open();
  await page.goto(`${app.url}/dashboard/pricing`);
  await logIn(page, 'mei');
  await page.getByText('Gold pricing').waitFor();
  await close();
});

void test('logging out ends it in all tabs, and "Not you?" in its own only', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei');
  await atHome(page, 'Mei');
  const [second, third] = [await page.context().newPage(), await page.context().newPage()];
  for (const tab of [second, third]) {
    await tab.goto(app.url);
    await tab.getByLabel('Password', { exact: true }).waitFor();
  }
  await second.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(second, /^log in$/i).click();
  await atHome(second, 'Mei');

  await button(third, /^not you/i).click();
  await third.getByLabel('Email address').waitFor();
  await atHome(second, 'Mei');
  await button(second, 'Notifications').click();
  await second.getByRole('heading', { name: 'Notifications' }).waitFor();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Log out').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^log out$/i })
    .click();
  await second.getByLabel('Email address').waitFor();
  assert.equal(await button(second, 'Back').count(), 0);
  assert.doesNotMatch(await second.evaluate(() => JSON.stringify(sessionStorage)), /mei@demo/);
  await close();
});
