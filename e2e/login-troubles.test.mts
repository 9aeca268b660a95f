import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('a wrong password is told, and the right one works after it', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'mei', 'Wrong-pass-1');
  await page.getByText('The email address or password is not right.').waitFor();
  await page.getByLabel('Password', { exact: true }).fill('Ovra-demo-26');
  await button(page, /^log in$/i).click();
  await atHome(page, 'Mei');
  await close();
});

void test('a second factor asks for the code that was sent', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'wei');
  await app.enterSentCode(page);
  await atHome(page, 'Wei');
  await close();
});

void test('after too many wrong passwords a captcha stands before the next try', async () => {
  const { page, close } = await app.open();
  await app.control('faults', { key: 'LOGIN_URL', status: 428 });
  await logIn(page, 'mei');
  await page
    .getByRole('dialog')
    .frameLocator('iframe')
    .getByRole('button')
    .or(page.getByRole('dialog').frameLocator('iframe').getByRole('checkbox'))
    .first()
    .click();
  await atHome(page, 'Mei');
  await close();
});

void test('an address that was never verified leads to its verification', async () => {
  const { page, close } = await app.open();
  await logIn(page, 'priya');
  await page.waitForURL(/onboarding/);
  await close();
});
