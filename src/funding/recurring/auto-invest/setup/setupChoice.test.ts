import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import type { Portfolio } from '@/store/portfolio/records';

import { fillEmpty, NEW_PLOVA, type Offer, startFrom, startNew } from './setupChoice';

const cash = (value: number, portfolioTransferableAmount: number) =>
  ({ value, portfolioTransferableAmount, portfolioType: 'PLOVA' }) as PortfolioOption;
const account = (mandateId: string, isVerified = true, expiryStatus = 'ExpiringLater') =>
  ({
    mandateId,
    isVerified,
    expiryStatus,
    bankAccountNumber: `00${mandateId}`,
  }) as EgiroBankAccount;

const offer: Offer = {
  sources: [cash(1, 99), cash(2, 120.5), cash(3, 120.5)],
  destinations: [cash(8, 0), cash(9, 0)],
  bankAccounts: [account('11', false), account('12', true, 'Expired'), account('13')],
  isBankOffered: true,
};
const start = (changes: Partial<Offer>, type?: string, id = 2) =>
  startNew(type ? ({ id, type } as Portfolio) : undefined, { ...offer, ...changes }, 'sg');

test.each([
  ['the first bank account that can pay', {}, undefined, { method: 'BANK', sourceId: '13' }],
  ['the last of the fullest', { isBankOffered: false }, undefined, { sourceId: '3' }],
  ['the route’s own cash', {}, 'PLOVA', { method: 'CASH', sourceId: '2' }],
  ['a new one', { sources: [], isBankOffered: false }, undefined, { sourceId: 'new' }],
])('without a choice the source is %s', (_name, changes, type, expected) => {
  expect(start(changes, type)).toMatchObject(expected);
});

test('a destination is chosen if it is the only one, or the route’s', () => {
  expect(start({}).destinationId).toBeUndefined();
  expect(start({ destinations: [cash(9, 0)] }).destinationId).toBe('9');
  expect(start({}, 'CORE_GROWTH', 8).destinationId).toBe('8');
  // It can't receive transfers.
  expect(start({}, 'SRS_PLOVA', 7).destinationId).toBeUndefined();
});

test('a refresh leaves the choice as it is', () => {
  const choice = start({ isBankOffered: false });
  expect(fillEmpty(choice, { ...offer, sources: [cash(1, 900), cash(3, 1)] })).toBe(choice);
});

test('a new cash portfolio that was opened meanwhile pays, and no bank account in its place', () => {
  const choice = { ...start({ sources: [] }), method: 'CASH', sourceId: NEW_PLOVA } as const;
  const opened = { ...offer, sources: [cash(4, 0)] };
  expect(fillEmpty(choice, opened)).toMatchObject({ method: 'CASH', sourceId: '4' });
});

test.each([
  ['0013', 'BANK', '13'],
  ['0012', 'BANK', undefined],
  ['0099', 'BANK', undefined],
  ['2', 'CASH', '2'],
  [7, 'CASH', undefined],
] as const)('the source %s of a %s instruction is found as %s', (id, deductionSource, sourceId) => {
  const instruction = {
    fromPortfolio: { id },
    toPortfolio: { id: '9' },
    deductionSource,
    frequency: 'Weekly',
    dayOrDate: 3,
    amount: 5,
  } as StandingInstruction;
  expect(startFrom(instruction, offer)).toMatchObject({ sourceId, destinationId: '9', amount: 5 });
});
