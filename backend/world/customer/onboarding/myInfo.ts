import { createHash, randomUUID } from 'node:crypto';

import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import type { CpfDetails, MyInfoData, UserDetails } from '@/store/user/records';
import { employerAndWealth, residents } from '@backend/fixtures/answers';
import type { World } from '@backend/world';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import {
  ADDRESS,
  EXPIRY,
  isReplacedIn,
  NUMBER_TAKEN,
  outdatedBy,
  residentOf,
  TOO_YOUNG,
} from './claims';
import { saveDocuments } from './documents';
import { hasSigned, progressOf, reopen } from './progress';

// The government's identity service: it gives a code to whoever consents, and their data for that code.

const CODE_LIFE = 5 * 60_000;
const CPF_MONTHS = 15;

const REFUSALS = {
  birth: TOO_YOUNG,
  identity: NUMBER_TAKEN,
  country: [0, 'We can’t open an account for citizens of your country. Please contact us.'],
  timeOut: [API_STATUS.SESSION_TIMEOUT, 'Your Singpass session has ended. Please try again.'],
} as const;

export type Outcome = 'complete' | 'partial' | keyof typeof REFUSALS;

interface Grant {
  outcome: Outcome;
  /** The hash of a secret that only the phone that asked knows. */
  challenge?: string;
}

const grants = shortLived<Grant>(CODE_LIFE);

export function issueCode(world: World, outcome: Outcome, challenge?: string): string {
  const code = randomUUID();
  grants(world).set(code, { outcome, challenge });
  return code;
}

/** A code is good for one try. */
function redeem(world: World, code: string, verifier = ''): Outcome {
  const grant = grants(world).get(code);
  grants(world).delete(code);
  if (!grant) return 'timeOut';
  const proof = createHash('sha256').update(verifier).digest('base64url');
  return grant.challenge === undefined || grant.challenge === proof ? grant.outcome : 'timeOut';
}

/** Each month's contribution is paid on the 14th of the next. */
export function cpfRecord(world: World): CpfDetails {
  const today = new Date(world.clock.now());
  const latest = today.getUTCMonth() - (today.getUTCDate() < 14 ? 1 : 0);
  const paidOn = (monthsAgo: number) =>
    new Date(Date.UTC(today.getUTCFullYear(), latest - monthsAgo, 14)).toISOString().slice(0, 10);
  return {
    balances: { ordinary: 68_420.15, special: 24_310.8, medisave: 31_875.42 },
    contributions: Array.from({ length: CPF_MONTHS }, (_, monthsAgo) => ({
      employer: employerAndWealth.employer ?? '',
      amount: monthsAgo < 9 ? 2294 : 2164.5,
      month: paidOn(monthsAgo + 1).slice(0, 7),
      date: paidOn(monthsAgo),
    })),
  };
}

/** The register has an ordinary resident under the customer's name, and doesn't change what it has told once. */
function registered(
  world: World,
  customer: Customer,
  hasTold: boolean,
  withAddress: boolean,
): UserDetails {
  const { details } = customer;
  // Singapore's sign-up asks for no name.
  const { firstName = 'Hui Min', lastName = 'Goh' } = details;
  const resident = residentOf(world, customer);
  const entry = {
    name: `${firstName} ${lastName}`,
    ...resident,
    uinfin: resident.identityNumber,
    ...(withAddress && residents[COUNTRIES.SG].address),
  };
  const told = Object.entries(details).filter(([field]) => hasTold && field in entry);
  return { ...entry, ...Object.fromEntries(told), firstName, lastName, partial: !withAddress };
}

/** What is retrieved is kept, so that the customer can go on from another phone. */
export function exchangeCode(
  world: World,
  customer: Customer,
  code: string,
  verifier?: string,
): MyInfoData {
  if (customer.region !== COUNTRIES.SG) throw new Refusal(0, 'Singpass is for Singapore only.');
  const progress = progressOf(world, customer);
  if (hasSigned(progress))
    throw new Refusal(0, 'This can’t be changed here after the contract is signed.');
  const outcome = redeem(world, code, verifier);
  if (outcome !== 'complete' && outcome !== 'partial') {
    const [reason, message] = REFUSALS[outcome];
    throw new Refusal(reason, message);
  }

  const isComplete = outcome === 'complete';
  const userDetails = registered(world, customer, progress.source === 'myInfo', isComplete);
  // Papers and taxes that were told before may belong to another status, address or country.
  saveDocuments(progress, {}, outdatedBy(progress, customer, userDetails));
  if (isReplacedIn(userDetails, customer.details, 'country')) reopen(progress, 'taxResidency');
  // What was typed for another document or address isn't true of the registered one.
  for (const field of [...EXPIRY, ...(isComplete ? ADDRESS : [])]) delete customer.details[field];
  Object.assign(customer.details, userDetails);
  // What is missing has to be typed, and then proved.
  progress.source = isComplete ? 'myInfo' : 'manual';
  if (!isComplete) return { userDetails, partialData: true };

  progress.myInfoExtraData ??= true;
  progress.cpf = progress.myInfoExtraData ? cpfRecord(world) : undefined;
  return { userDetails, partialData: false, cpf: progress.cpf };
}
