import type Big from 'big.js';

import { CURRENCIES } from '@/constants/countries';
import { MAX_TRANSFER_AMOUNT, MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import type { EgiroCollectionStatus, MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import type { Pot } from '@backend/world/core/ledger';
import type { Movement } from '@backend/world/core/movements';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { portfolioToday } from '@backend/world/managed/trading';

import { banksOf } from './banks';
import { mailArrival } from './mails';
import { send } from './transit';

/** A customer's order to their bank: Ovra may collect money from this account. */
export interface Mandate {
  id: string;
  /** Key of the bank's logo. */
  bank: string;
  accountNumber: string;
  status: MandateStatus;
  /** Day since 1970; nothing = it has no end. */
  expiresOn?: number;
  /** The most that may be collected at once. */
  maxAmount?: number;
}

const mandates = part(() => ({
  byOwner: new Map<string, Mandate[]>(),
  /** By mandate and what the collection is made for. */
  collections: new Map<string, Movement>(),
}));

export const mandatesOf = (world: World, owner: string): readonly Mandate[] =>
  mandates(world).byOwner.get(owner) ?? [];

export const addMandate = (world: World, owner: string, mandate: Mandate) =>
  void mandates(world).byOwner.set(owner, [...mandatesOf(world, owner), mandate]);

export const removeMandates = (world: World, owner: string) =>
  void mandates(world).byOwner.delete(owner);

/** There is none before its bank has approved it. */
export const bankOf = (world: World, owner: string, { accountNumber }: Mandate) =>
  banksOf(world, owner).find((bank) => bank.accountNumber === accountNumber);

/** A new one for an account takes the place of the last: what is collected from there goes on with it. */
export function renewMandate(world: World, owner: string, mandate: Mandate): void {
  const all = mandatesOf(world, owner);
  const isSame = ({ accountNumber }: Mandate) => accountNumber === mandate.accountNumber;
  mandates(world).byOwner.set(owner, [
    ...all.filter((one) => !isSame(one)),
    mandate,
    // Yet another one has its turn when the bank approves it.
    ...all.filter((one) => isSame(one) && one.status === 'PENDING'),
  ]);
}

/** For the account with this number. One that its bank has still to approve would bring the account back. */
export function endMandate(world: World, owner: string, accountNumber: string): void {
  const all = mandatesOf(world, owner);
  const isOther = (mandate: Mandate) => mandate.accountNumber !== accountNumber;
  for (const mandate of all) if (!isOther(mandate)) mandate.status = 'INACTIVE';
  mandates(world).byOwner.set(owner, all.filter(isOther));
}

/** Its last day still counts. */
export const hasExpired = (world: World, { expiresOn = Infinity }: Mandate) =>
  expiresOn < portfolioToday(world);

export const collectionStatus = ({ state }: Movement): EgiroCollectionStatus =>
  state === 'cancelled' ? 'FAILED' : state === 'announced' ? 'PENDING' : 'SUCCESS';

/** Whether so much can be collected with it, now and, for what is planned, as far as one knows. */
export function checkMandate(world: World, mandate: Mandate, amount: Big): void {
  if (hasExpired(world, mandate))
    throw new Refusal(0, 'The link to this bank account has expired. Please link it again.');
  const { maxAmount } = mandate;
  const [least, most] = [MIN_TRANSFER_AMOUNT_VALUE.SGD, maxAmount ?? MAX_TRANSFER_AMOUNT];
  if (amount.gt(most)) throw new Refusal(0, `Your bank allows up to SGD ${most} at once.`);
  if (maxAmount !== undefined && amount.lt(least))
    throw new Refusal(0, `From this bank account, please transfer at least SGD ${least}.`);
}

interface Collection {
  owner: string;
  mandateId: string;
  /** What it is made for. Asked for twice with the same, it is still only one. */
  cause: string;
  amount: Big;
  to: Pot;
}

export function collect(
  world: World,
  { owner, mandateId, cause, amount, to }: Collection,
): Movement {
  const key = `${mandateId} ${cause}`;
  const { collections } = mandates(world);
  const known = collections.get(key);
  if (known) return known;
  const mandate = mandatesOf(world, owner).find(({ id }) => id === mandateId);
  if (mandate?.status !== 'ACTIVE') throw new Refusal(0, 'This bank account isn’t linked.');
  checkMandate(world, mandate, amount);
  const collection = send(
    world,
    {
      owner,
      kind: 'deposit',
      from: 'outside',
      to,
      amount,
      currency: CURRENCIES.SGD,
      method: 'EGIRO',
    },
    [
      ['announced', 0],
      ['received', durations.collection],
      ['completed', 0],
    ],
    (movement) => {
      // Money has come from it once. By now its number may be that of an account abroad, where none is collected.
      const bank = bankOf(world, owner, mandate);
      if (bank && !bank.accountOutsideSingapore) bank.isVerified = true;
      mailArrival(world, movement);
    },
  );
  collections.set(key, collection);
  return collection;
}
