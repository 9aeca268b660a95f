import { API_STATUS } from '@/constants/apiStatus';
import { PASSWORD_POLICY } from '@/constants/patterns';
import { accounts } from '@backend/fixtures/accounts';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';

import { claimantsOf, type Customer, plainEmail } from './customers';
import { sign } from './tokens';

const proof = (world: World, { id }: Pick<Customer, 'id'>, password: string) =>
  sign(world, `password.${id}.${password}`);

/** As proofs. Demo accounts begin with the common one; whoever came with Google or Apple has none. */
const passwords = part(
  (world) =>
    new Map(accounts.map(({ customer }) => [customer.id, proof(world, customer, world.password)])),
);

export function checkStrength(password: string): void {
  if (!PASSWORD_POLICY.test(password)) throw new Refusal(0, 'Please choose a stronger password.');
}

export function setPassword(world: World, customer: Customer, password: string): void {
  checkStrength(password);
  passwords(world).set(customer.id, proof(world, customer, password));
}

export const dropPassword = (world: World, { id }: Customer) => void passwords(world).delete(id);

/** Wrong passwords in a row, by address, whether or not it belongs to anybody. */
const failures = shortLived<number>(durations.loginAttempts);
const toleratedFailures = 3;

export const needsCaptcha = (world: World, email: string) =>
  (failures(world).get(plainEmail(email)) ?? 0) >= toleratedFailures;

export const askForCaptcha = (world: World, { email }: Customer) =>
  failures(world).set(email, toleratedFailures);

const solvedCaptchas = shortLived<true>(durations.loginAttempts);

/** Any solution will do, but each only once. */
export function acceptCaptcha(world: World, solution: string | null): boolean {
  if (!solution || solvedCaptchas(world).get(solution)) return false;
  solvedCaptchas(world).set(solution, true);
  return true;
}

export function checkPassword(world: World, email: string, password: string): Customer {
  const customer = claimantsOf(world, email).findLast(
    (one) => passwords(world).get(one.id) === proof(world, one, password),
  );
  const address = plainEmail(email);
  if (!customer) {
    failures(world).set(address, (failures(world).get(address) ?? 0) + 1);
    throw new Refusal(
      API_STATUS.INVALID_CREDENTIALS,
      'The email address or password is not right.',
    );
  }
  failures(world).delete(address);
  return customer;
}
