import type { AnyObjectSchema } from 'yup';

import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';

import { getActValidationSchema } from './getActValidationSchema';
import { validationSchema } from './validationSchema';

const { errors, at } = TRANSLATIONS;
const texts = at.fund_withdrawal_screen;

function messageOf(schema: AnyObjectSchema, values: object) {
  try {
    schema.validateSync(values);
    return undefined;
  } catch (error) {
    return (error as Error).message;
  }
}

describe('a managed portfolio', () => {
  const limits = { SGD: 2500.75, USD: 1800.2, HKD: 14_000 };
  const schemaFor = (isPartial: boolean, lacksDocuments = false, hasSwiftField = true) =>
    validationSchema(errors, limits, isPartial, () => lacksDocuments, hasSwiftField);
  const CODE = 'DBSSSGSG';

  test.each([
    ['', 'SGD', errors.required_text],
    ['0.5', 'SGD', 'Enter at least S$1'],
    ['1', 'HKD', undefined],
    ['99.99', 'USD', 'Enter at least US$100'],
    ['2,500.00', 'SGD', undefined],
    ['0500', 'SGD', undefined],
    ['2,500.75', 'SGD', 'Enter up to S$2,500'],
    ['1,200.345', 'SGD', errors.add_funds.invalid_decimal_format_text],
    ['1,200.34', 'SGD', undefined],
    ['12.3.4', 'SGD', errors.add_funds.invalid_amount_text],
    ['abc', 'SGD', errors.add_funds.invalid_amount_text],
  ])('part of it: "%s" %s', (amount, currency, message) => {
    expect(messageOf(schemaFor(true), { amount, currency, swiftCode: CODE })).toBe(message);
  });

  test('all of it has neither minimum nor limit', () => {
    const values = { amount: '0.40', currency: 'SGD' };
    expect(messageOf(schemaFor(false), values)).toBeUndefined();
    expect(messageOf(schemaFor(false, true), values)).toBe('validation error');
  });

  test.each([
    ['DBSSSGSG', true],
    ['dbsssgsgxxx', true],
    ['', false],
    ['DBSSSGS', false],
    ['DBSSSGSGXX', false],
    ['DBS1SGSG', false],
  ])('the SWIFT code "%s"', (swiftCode, isValid) => {
    const values = { amount: '500', currency: 'USD', swiftCode };
    const invalid = isValid ? undefined : errors.withdraw_funds.invalidSwift;
    expect(messageOf(schemaFor(true), values)).toBe(invalid);
    expect(messageOf(schemaFor(true, false, false), values)).toBeUndefined();
    expect(messageOf(schemaFor(true), { ...values, currency: 'SGD' })).toBeUndefined();
  });
});

describe('the brokerage account', () => {
  const maxima = { SGD: 900.5, USD: 20_000, AUD: 300 };
  const PLOVA_USD = { type: 'PLOVA_USD' };

  test.each([
    [{ amount: '', currency: 'SGD' }, texts.amount_required_text],
    [{ amount: 'abc', currency: 'SGD' }, texts.invalid_text],
    [{ amount: '0.5', currency: 'SGD' }, texts.min_withdraw_text],
    [{ amount: '50', currency: 'SGD' }, undefined],
    [{ amount: '50.123', currency: 'SGD' }, 'Use up to 2 decimal places'],
    [{ amount: '901', currency: 'SGD' }, 'Enter up to S$900.50'],
    [{ amount: '1,000', currency: 'USD' }, undefined],
    [{ amount: '50', currency: 'USD' }, texts.minimum_100_usd_text],
    [{ amount: '500', currency: 'USD', portfolio: PLOVA_USD }, 'Enter at least US$10,000'],
    [{ amount: '500', currency: 'USD', portfolio: { type: 'GLOBAL' } }, undefined],
    [{ amount: '50', currency: 'SGD', reason: 'OTHER' }, texts.other_withdraw_reason_text],
  ])('%j', (values, message) => {
    const schema = getActValidationSchema(true, maxima, false, texts, 10_000);
    expect(messageOf(schema, { reason: 'FEES', ...values })).toBe(message);
  });

  test('without a reason the smaller minimum holds for US dollars too', () => {
    const schema = getActValidationSchema(true, maxima, true, texts, 10_000);
    expect(messageOf(schema, { amount: '50', currency: 'USD' })).toBeUndefined();
    expect(messageOf(schema, { amount: '0.5', currency: 'USD' })).toBe(texts.min_withdraw_text);
  });
});
