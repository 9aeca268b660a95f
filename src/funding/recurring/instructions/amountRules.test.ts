import { findAmountFault, findBlockingFault } from './amountRules';

const LITTLE = { portfolioTransferableAmount: 50 };
const BANK = { mandateId: 'mandate-dbs' };
const LIMITED = { ...BANK, maxAmountLimit: 5000 };

test.each([
  ['', {}, undefined, 'required'],
  ['12.', {}, undefined, undefined],
  ['1,000', LITTLE, 'notEnoughFunds', undefined],
  ['0.99', {}, 'minimum', 'minimum'],
  ['1.234', {}, 'decimals', 'decimals'],
  ['.5', {}, 'invalid', 'invalid'],
  ['1.2.3', {}, 'invalid', 'invalid'],
  ['abc', LIMITED, 'invalid', 'invalid'],
  // The balance doesn't block, but it mustn't hide what does.
  ['60', LITTLE, 'notEnoughFunds', undefined],
  ['60.5.1', LITTLE, 'notEnoughFunds', 'invalid'],
  ['0.5', { portfolioTransferableAmount: 0 }, 'notEnoughFunds', 'minimum'],
  ['99.99', LIMITED, 'bankMinimum', 'bankMinimum'],
  ['100', LIMITED, undefined, undefined],
  ['5000', LIMITED, undefined, undefined],
  ['5000.01', LIMITED, 'bankLimit', 'bankLimit'],
  ['1', BANK, undefined, undefined],
  // More than any bank lets through at once
  ['200000', BANK, undefined, undefined],
  ['9999999999', BANK, 'bankLimit', 'bankLimit'],
  // As it is stored
  [60, LITTLE, undefined, undefined],
] as const)('%j from %j shows %s and is stopped by %s', (typed, source, shown, blocking) => {
  expect(findAmountFault(typed, source)).toBe(shown);
  expect(findBlockingFault(typed, source)).toBe(blocking);
});
