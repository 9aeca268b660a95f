import assert from 'node:assert/strict';
import test from 'node:test';

import { button, PASSWORD, startApp } from './app.mts';
import { arriveIn, createFirstPortfolio, openAccount, tickAll } from './newCustomer.mts';

const app = await startApp();

interface Customer {
  details: Record<string, unknown>;
  npsChecked?: boolean;
}

void test('Singapore: from the sign-up to the first portfolio', async () => {
  const customer = await arriveIn(app, 'Singapore');
  const email = 'ann@mail.example';
  await openAccount(customer, email, () => customer.logOutAndIn(email));
  await customer.press(/: Managed portfolios$/);
  await createFirstPortfolio(customer);
  await customer.close();
});

void test('Hong Kong: from the summary to the signed contract', async () => {
  const { page, close, press, fill, choose, next, ...customer } = await arriveIn(app, 'Hong Kong');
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
  const { page, close, press, fill, choose, next, ...customer } = await arriveIn(app, 'Australia');
  const email = 'liam@demo.example';
  await press(/^log in$/i);
  await customer.logIn(email);

  await choose('Gender', 'Male');
  await customer.proveIdentityInAustralia();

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
  await button(page, 'I have transferred').waitFor();

  const { details, npsChecked }: Customer = await app.control('customers/liam');
  assert.deepEqual([details.suburb, details.sourceOfWealth], ['Melbourne', ['Business']]);
  assert.ok(npsChecked);
  await close();
});
