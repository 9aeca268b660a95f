import type Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { SRSAddFundTransferType } from '@/constants/money';
import type { World } from '@backend/world';
import { accountOf, receivingPot } from '@backend/world/brokerage/accounts';
import { durations } from '@backend/world/core/durations';
import type { Movement } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { isSrs, type ManagedPortfolio } from '@backend/world/managed/portfolios';
import { isLocked } from '@backend/world/managed/term';
import { potOf } from '@backend/world/managed/trading';

import { mailArrival } from './mails';
import { type Course, send } from './transit';

export interface Deposit extends Pick<Movement, 'isAmountOpen'> {
  amount: Big;
  currency: Currency;
  method: SRSAddFundTransferType;
}

const { deposit, transferState, brokerageCash } = durations;

const arrivals: Partial<Record<SRSAddFundTransferType, number>> = {
  PAYNOW: deposit.payNow,
  SRS_TRANSFER: deposit.srs,
  WIRE_TRANSFER: deposit.abroad,
  REVOLUT: deposit.abroad,
  INSTAREM: deposit.abroad,
  TRANSFERWISE: deposit.abroad,
};

const courseOf = (portfolio: ManagedPortfolio, method: Deposit['method']): Course =>
  isSrs(portfolio)
    ? [
        ['announced', 0],
        ['received', deposit.srs],
        ['grouped', deposit.srs],
        ['completed', deposit.srs],
      ]
    : [
        ['announced', 0],
        ['received', arrivals[method] ?? deposit.bank],
        ['grouped', transferState],
        ['processing', transferState],
        ['completed', transferState],
      ];

/** Money of the retirement scheme and other money never meet in one portfolio. */
export function checkReceiver(
  world: World,
  portfolio: ManagedPortfolio,
  { isSchemeMoney }: { isSchemeMoney: boolean },
): void {
  if (isSrs(portfolio) !== isSchemeMoney)
    throw new Refusal(
      0,
      isSchemeMoney
        ? 'This portfolio doesn’t take money of the retirement scheme.'
        : 'This portfolio only takes money of the retirement scheme.',
    );
  if (isLocked(world, portfolio))
    throw new Refusal(0, 'This portfolio is locked in. You can add funds after its term.');
}

/** The customer says that they have sent money; it arrives by itself. */
export function announceDeposit(
  world: World,
  portfolio: ManagedPortfolio,
  draft: Deposit,
): Movement {
  const { method } = draft;
  checkReceiver(world, portfolio, { isSchemeMoney: method === 'SRS_TRANSFER' });
  const { owner } = portfolio;
  return send(
    world,
    { ...draft, owner, kind: 'deposit', from: 'outside', to: potOf(portfolio) },
    courseOf(portfolio, method),
    (movement) => mailArrival(world, movement),
  );
}

export function depositCash(world: World, customer: Customer, draft: Deposit): Movement {
  if (draft.method === 'SRS_TRANSFER')
    throw new Refusal(0, 'Your brokerage account doesn’t take money of the retirement scheme.');
  const to = receivingPot(accountOf(world, customer));
  return send(
    world,
    { ...draft, owner: customer.id, kind: 'deposit', from: 'outside', to },
    [
      ['announced', 0],
      ['completed', brokerageCash],
    ],
    (movement) => mailArrival(world, movement),
  );
}
