import Big from 'big.js';

import { OTP_TYPES } from '@/constants/auth';
import { CURRENCIES, type Currency } from '@/constants/countries';

import { refuse } from './refusal';

/** Takes one field, or throws with what is wrong with it. */
export type Reader<Value> = (value: unknown) => Value;

/** A refusal of its own where a whole body is read. */
const wrong = (what: string) => refuse(0, what);

/** Nothing that is typed, nor any token, comes near it. */
const LONGEST_TEXT = 10_000;

export const text: Reader<string> = (value) => {
  if (typeof value !== 'string') throw wrong('must be a text');
  if (value.length > LONGEST_TEXT) throw wrong('is too long');
  return value;
};

/** A name, or whatever else says nothing when it is blank. */
export const filled: Reader<string> = (value) => {
  const read = text(value);
  if (read.trim() === '') throw wrong('must not be blank');
  return read;
};

/** "2026-03-04", and no later than the last one. */
export const dayUntil =
  (last: string): Reader<string> =>
  (value) => {
    const read = text(value);
    if (!/^\d{4}-\d\d-\d\d$/.test(read) || Number.isNaN(Date.parse(read)) || read > last)
      throw wrong(`must be a day until ${last}`);
    return read;
  };

const DECIMAL = /^-?(?:\d+\.?\d*|\.\d+)$/;

/** Also as text, since fields of a form send "12" and "12.". */
export const number: Reader<number> = (value) => {
  const isDecimal = typeof value === 'string' && DECIMAL.test(value.trim());
  const read = isDecimal ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read)) throw wrong('must be a number');
  return read;
};

/** Both bounds belong to it. */
export const between =
  (least: number, most: number): Reader<number> =>
  (value) => {
    const read = number(value);
    if (read < least || read > most) throw wrong(`must be from ${least} to ${most}`);
    return read;
  };

/** Nobody moves or trades more at once, and up to here each cent counts in a number. */
const MOST = 1_000_000_000;

/** Money, or nothing, without fractions of a cent. */
export const amountOrNothing: Reader<Big> = (value) => {
  const read = between(0, MOST)(value);
  if (Math.abs(read * 100 - Math.round(read * 100)) > 1e-4)
    throw wrong('must have two decimals at most');
  return new Big(Math.round(read * 100)).div(100);
};

const moreThanNothing = (read: Big) => {
  if (!read.gt(0)) throw wrong('must be more than 0');
  return read;
};

export const amount: Reader<Big> = (value) => moreThanNothing(amountOrNothing(value));

/** Of units, or a price: more than nothing, with as many decimals as it takes. */
export const quantity: Reader<Big> = (value) => moreThanNothing(new Big(between(0, MOST)(value)));

export const currency: Reader<Currency> = (value) => oneOf(Object.values(CURRENCIES))(value);

export const listOf =
  <Value>(reader: Reader<Value>): Reader<Value[]> =>
  (value) => {
    if (!Array.isArray(value)) throw wrong('must be a list');
    return value.map(reader);
  };

export const flag: Reader<boolean> = (value) => {
  if (typeof value !== 'boolean') throw wrong('must be true or false');
  return value;
};

export const record: Reader<Record<string, unknown>> = (value) => {
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw wrong('must be a record');
  return { ...value };
};

export const oneOf =
  <const Value extends string>(values: readonly Value[]): Reader<Value> =>
  (value) => {
    const found = values.find((one) => one === value);
    if (found === undefined) throw wrong(`must be one of ${values.join(', ')}`);
    return found;
  };

export const optional =
  <Value>(reader: Reader<Value>): Reader<Value | undefined> =>
  (value) =>
    value === undefined || value === null ? undefined : reader(value);

/** "AAPL:US" for `{ symbol: 'AAPL', country: 'US' }`, listed or not. */
export const stockId: Reader<string> = (value) => {
  const { symbol, country } = read(value, { symbol: text, country: text });
  return `${symbol}:${country}`;
};

/** How a one-time code goes out. */
export const otpMode = optional(oneOf(Object.values(OTP_TYPES)));

/** The named fields of a body or query; others are ignored: `read(body, { email: text })`. */
export function read<Fields>(
  source: unknown,
  fields: { [Name in keyof Fields]: Reader<Fields[Name]> },
): Fields {
  const given = (typeof source === 'object' && source !== null ? source : {}) as Fields;
  const values: Partial<Fields> = {};
  const fieldErrors: Record<string, { message: string }[]> = {};
  for (const name in fields)
    try {
      values[name] = fields[name](given[name]);
    } catch (error) {
      fieldErrors[name] = [{ message: error instanceof Error ? error.message : String(error) }];
    }
  const wrong = Object.keys(fieldErrors);
  if (wrong.length > 0)
    throw refuse(0, `Please check what you entered: ${wrong.join(', ')}.`, { fieldErrors });
  return values as Fields;
}

/** Without the fields that weren't sent, to lay over what is known. */
export const given = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== undefined),
  ) as Partial<Fields>;
