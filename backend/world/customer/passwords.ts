import { API_STATUS } from '@/constants/apiStatus';
import { PASSWORD_POLICY } from '@/constants/patterns';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';

import { type Customer, findByEmail } from './customers';
import { sign } from './tokens';

/** Passwords that customers chose themselves, as proofs; demo accounts have the common one. */
const passwords = part(() => new Map<string, string>());
const proof = (world: World, customer: Customer, password: string) =>
  sign(world, `password.${customer.id}.${password}`);

export function checkStrength(password: string): void {
  if (!PASSWORD_POLICY.test(password)) throw new Refusal(0, 'Please choose a stronger password.');
}

export function setPassword(world: World, customer: Customer, password: string): void {
  checkStrength(password);
  passwords(world).set(customer.id, proof(world, customer, password));
}

function isPassword(world: World, customer: Customer, password: string): boolean {
  const own = passwords(world).get(customer.id);
  return own === undefined ? password === world.password : own === proof(world, customer, password);
}

/** Wrong passwords in a row, by address, whether or not it belongs to anybody. */
const failures = part(() => new Map<string, number>());
const toleratedFailures = 3;

export const needsCaptcha = (world: World, email: string) =>
  (failures(world).get(email.toLowerCase()) ?? 0) >= toleratedFailures;

export const askForCaptcha = (world: World, { email }: Customer) =>
  void failures(world).set(email, toleratedFailures);

const solvedCaptchas = part(() => new Set<string>());

/** Any solution will do, but each only once. */
export function acceptCaptcha(world: World, solution: string | null): boolean {
  if (!solution || solvedCaptchas(world).has(solution)) return false;
  solvedCaptchas(world).add(solution);
  return true;
}

export function checkPassword(world: World, email: string, password: string): Customer {
  const customer = findByEmail(world, email);
  const address = email.toLowerCase();
  if (!customer || !isPassword(world, customer, password)) {
    failures(world).set(address, (failures(world).get(address) ?? 0) + 1);
    throw new Refusal(
      API_STATUS.INVALID_CREDENTIALS,
      'The email address or password is not right.',
    );
  }
  failures(world).delete(address);
  return customer;
}
