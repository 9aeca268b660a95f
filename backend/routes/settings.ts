import { clientHeaderKeys } from '@/constants/headers';
import { ProductEnum } from '@/constants/products';
import type { AccountStatement } from '@/store/user/records';
import { ownAccount } from '@backend/http/own';
import { currency, filled, flag, oneOf, optional, otpMode, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { checkIdentityToken } from '@backend/http/session';
import { checkTrustedContact } from '@backend/http/trustedContact';
import { latestOf, movementsOf } from '@backend/world/core/movements';
import { whatKeepsOpen } from '@backend/world/customer/closing';
import { sendCode, takeCode } from '@backend/world/customer/codes';
import { changeEmail, freeEmail } from '@backend/world/customer/customers';
import { forgetDevices } from '@backend/world/customer/devices';
import { takeStep } from '@backend/world/customer/onboarding/onboarding';
import { noteLanguage } from '@backend/world/customer/visitors';

const { get, post, patch } = service('backend');

patch('ACCOUNT_PREFERRED_LANGUAGE', ({ world, customer, body, headers }) => {
  customer.language = read(body, { language: oneOf(['EN', 'ZH_HK']) }).language;
  noteLanguage(world, headers.get(clientHeaderKeys.ID) ?? '', customer.language === 'ZH_HK');
});

patch('MOENGAGE_PUSH_NOTIFICATION', ({ customer, body }) => {
  customer.isPushOptedIn = read(body, { optedIn: flag }).optedIn;
});

patch('ACCOUNT_STATUS', ({ world, customer, body }) => {
  const { status } = read(body, { status: oneOf(['DELETION_REQUESTED', 'ACTIVE']) });
  const problem = status === 'DELETION_REQUESTED' && whatKeepsOpen(world, customer);
  if (problem) throw refuse(0, problem);
  customer.status = status;
  return { status };
});

patch('PATCH_REPORTING_CURRENCY', (call) => {
  const { world, customer, path, body } = call;
  ownAccount(call, path.atPortfolioId);
  const { reportingCurrency = customer.reportingCurrency, isTransferFundsStepCrossed } = read(
    body,
    { reportingCurrency: optional(currency), isTransferFundsStepCrossed: optional(flag) },
  );
  customer.reportingCurrency = reportingCurrency;
  if (isTransferFundsStepCrossed)
    takeStep(world, customer, 'transferFunds', [ProductEnum.ACTIVE_TRADING]);
  return { reportingCurrency };
});

const proof = (value: unknown) => read(value, { value: text, otp: text, otpMode });

/** A code for each new detail, once the customer has shown who they are. */
post('UPDATE_DETAILS_GENERATE_OTP', ({ world, customer, body }) => {
  const fields = read(body, {
    token: text,
    email: optional(text),
    phone: optional(text),
    otpMode,
  });
  const { email, phone, otpMode: channel = 'SMS' } = fields;
  checkIdentityToken(world, customer, fields.token);
  if (customer.areContactsLocked)
    throw refuse(0, 'We can’t change your contact details right now. Please contact us.');
  if (email) {
    freeEmail(world, email);
    sendCode(world, customer, 'new email', 'EMAIL', email);
  }
  if (phone) sendCode(world, customer, 'new mobile', channel, phone);
});

post('UPDATE_DETAILS_VALIDATE_OTP', ({ world, customer, body }) => {
  const { email, phone } = read(body, { email: optional(proof), phone: optional(proof) });
  if (email) {
    takeCode(world, customer, 'new email', email.otp, { to: email.value });
    changeEmail(world, customer, email.value);
  }
  if (phone) {
    const { value, otp, otpMode: channel = 'SMS' } = phone;
    takeCode(world, customer, 'new mobile', otp, { channel, to: value });
    const [countryCode = '', number = ''] = value.replace('+', '').split('-');
    customer.mobile = { countryCode, number, verified: true };
  }
  if (email || phone) forgetDevices(customer);
});

const address = { streetAddress: text, city: text, state: text, postalCode: text, country: text };

post('ACCOUNT_UPDATE_TRUSTED_CONTACT', ({ customer, body }) => {
  const contact = read(body, {
    firstName: filled,
    lastName: filled,
    email: optional(text),
    phone: optional(text),
    address: optional((value) => read(value, address)),
  });
  checkTrustedContact(customer, contact);
  customer.trustedContact = contact;
});

/** One for each month since the first movement, the newest first. */
get('ACCOUNT_STATEMENTS', ({ world, customer, web }): AccountStatement[] => {
  const now = new Date(world.clock.now());
  const [first] = movementsOf(world, customer.id);
  const since = new Date(first ? latestOf(first) : now);
  const count =
    (now.getUTCFullYear() - since.getUTCFullYear()) * 12 + now.getUTCMonth() - since.getUTCMonth();
  return Array.from({ length: count }, (_, index) => {
    const date = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - 1 - index));
    const [year, month] = [String(date.getUTCFullYear()), date.getUTCMonth() + 1];
    return { year, month, url: web(`/documents/account-statement-${year}-${month}.pdf`) };
  });
});
