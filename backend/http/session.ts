import type { LoginAnswer } from '@/auth/store/requests';
import { API_STATUS } from '@/constants/apiStatus';
import type { Country } from '@/constants/countries';
import { CAPTCHA_HEADER_NAME, regionHeaderKey } from '@/constants/headers';
import type { World } from '@backend/world';
import { type Customer, findCustomer } from '@backend/world/customer/customers';
import { acceptCaptcha } from '@backend/world/customer/passwords';
import { makeToken, readToken, type TokenPurpose } from '@backend/world/customer/tokens';

import { captchaNeeded, refuse, sessionEnded } from './refusal';

/** The bearer token; before the login there is none, or an empty one. */
export const tokenOf = (headers: Headers) =>
  (headers.get('authorization') ?? '').replace(/^Bearer\b/i, '').trim();

export const customerOfSession = (world: World, headers: Headers): Customer | undefined =>
  findCustomer(world, readToken(world, 'session', tokenOf(headers)) ?? '');

/** The app solves a captcha and sends the same request again. */
export function checkCaptcha(world: World, headers: Headers): void {
  if (!acceptCaptcha(world, headers.get(CAPTCHA_HEADER_NAME))) throw captchaNeeded();
}

const regionNames: Record<Country, string> = { sg: 'Singapore', hk: 'Hong Kong', au: 'Australia' };

/** Another region's app would show products, and accounts to pay into, that the customer doesn't have. */
export function checkRegion(headers: Headers, { region }: Customer): void {
  const shown = headers.get(regionHeaderKey);
  if (shown && shown !== region)
    throw refuse(
      0,
      `This account is in ${regionNames[region]}. Please change the region, then log in again.`,
      { status: 403 },
    );
}

/** The customer of a road that began without a session, such as a login with a second factor. */
export function customerOnRoad(world: World, purpose: TokenPurpose, token: string): Customer {
  const customer = findCustomer(world, readToken(world, purpose, token) ?? '');
  if (customer) return customer;
  throw refuse(API_STATUS.TOKEN_VALIDATION_FAILED, 'This has taken too long. Please log in again.');
}

/** The customer has shown a moment ago who they are, and got this token for it. */
export function checkIdentityToken(world: World, customer: Customer, token: string): void {
  if (customerOnRoad(world, 'identity', token) !== customer) throw sessionEnded();
}

export const userOf = ({ id, email, details }: Customer): LoginAnswer['user'] => ({
  id,
  email,
  firstName: details.firstName ?? '',
  lastName: details.lastName ?? '',
});

/** Everything is proved: here is a session. */
export const loginAnswer = (world: World, customer: Customer): LoginAnswer => ({
  access_token: makeToken(world, 'session', customer.id),
  user: userOf(customer),
});
