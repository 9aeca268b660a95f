import { COUNTRIES, type Country } from './countries';
import { signsOf } from './identityNumbers';
import { SRS_ACCOUNT_NUMBER_REGEX } from './patterns';

/** What tells which numbers an account can have. */
export interface PlacedAccount {
  accountNumber: string;
  /** As our list has it, or "Other". Of the retirement scheme: its key. */
  bankName: string;
  swiftCode?: string | null;
  fundSource?: 'CASH' | 'SRS';
}

/** A bank, its country and a place, and perhaps a branch. */
export const SWIFT_CODE = /^[A-Za-z]{6}[A-Za-z0-9]{2}(?:[A-Za-z0-9]{3})?$/;

/** Where the bank is. One without a code is taken to be in the customer's region. */
export const countryOfBank = (swiftCode: string | null | undefined, region: Country): string =>
  swiftCode?.slice(4, 6).toLowerCase() || region;

export const BSB = /^\d{6}$/;

/** The `bankName` of a bank that isn't in our list. Its own name then stands in `bankAccountName`. */
export const OTHER_BANK = 'Other';

/** Records write it in any letter case. */
export const isOtherBank = (bankName: string | null | undefined) =>
  bankName?.toLowerCase() === OTHER_BANK.toLowerCase();

/** How many digits a bank's numbers have, by the first letters of its SWIFT code. */
const DIGITS: Partial<Record<string, readonly number[]>> = {
  // Also under its other name, POSB.
  DBSSSG: [9, 10],
  UOVBSG: [10],
  SCBLSG: [10],
};
/** At any other bank there. */
const LEAST_IN_SINGAPORE = 7;
/** Without the BSB, which has a field of its own. */
const MOST_IN_AUSTRALIA = 10;
const LOCAL_NUMBER = /^\d{5,20}$/;
/** Abroad they hold letters too. */
const ANY_NUMBER = /^[A-Z\d]{5,34}$/;

/** What is sure of the numbers of this bank. */
export const digitsAt = ({ swiftCode }: PlacedAccount) =>
  DIGITS[swiftCode?.slice(0, 6).toUpperCase() ?? ''];

/** How long an IBAN is, where there are any. */
const IBAN_LENGTHS = `
  AD24 AE23 AL28 AT20 AZ28 BA20 BE16 BG22 BH22 BI27 BR29 BY28 CH21 CR22 CY28 CZ24 DE22 DJ27 DK18 DO28 EE20 EG29 ES24
  FI18 FK18 FO18 FR27 GB22 GE22 GI23 GL18 GR27 GT28 HN28 HR21 HU28 IE22 IL23 IQ23 IS26 IT27 JO30 KW30 KZ20 LB28 LC32
  LI21 LT20 LU20 LV21 LY25 MC27 MD24 ME22 MK19 MN20 MR27 MT31 MU30 NI28 NL18 NO15 OM23 PK24 PL28 PS29 PT25 QA29 RO24
  RS22 RU33 SA24 SC31 SD18 SE24 SI19 SK24 SM27 SO23 ST25 SV28 TL23 TN24 TR26 UA29 VA22 VG24 XK20 YE30`;

/** Nothing where there are none. */
function lengthOfIbansIn(country: string): number | undefined {
  const at = IBAN_LENGTHS.indexOf(country.toUpperCase());
  return at < 0 ? undefined : Number(IBAN_LENGTHS.slice(at + 2, at + 4));
}

/** With its beginning at the end, and letters that count from ten, a right one leaves 1 when divided by 97. */
function hasRightCheckDigits(iban: string): boolean {
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) =>
    String(Number.parseInt(letter, 36)),
  );
  return Array.from(digits).reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0) === 1;
}

const isSrsBank = (key: string): key is keyof typeof SRS_ACCOUNT_NUMBER_REGEX =>
  key in SRS_ACCOUNT_NUMBER_REGEX;

/** Whether the account can exist. One about which no rule is sure can. */
export function isAccountNumber(account: PlacedAccount, region: Country): boolean {
  const { bankName, swiftCode, fundSource } = account;
  const number = signsOf(account.accountNumber);
  if (fundSource === 'SRS') {
    const form = isSrsBank(bankName) ? SRS_ACCOUNT_NUMBER_REGEX[bankName].regex : LOCAL_NUMBER;
    return form.test(number);
  }

  const country = countryOfBank(swiftCode, region);
  const isListed = !isOtherBank(bankName) && country === region;
  if (!(isListed ? LOCAL_NUMBER : ANY_NUMBER).test(number)) return false;
  const digits = digitsAt(account);
  if (digits) return digits.includes(number.length);
  // At a bank in India, "SA 1000 1234" is a savings account.
  const isLikeIban = /^[A-Z]{2}\d\d/.test(number) && lengthOfIbansIn(country);
  const length = isLikeIban && lengthOfIbansIn(number.slice(0, 2));
  if (length) return number.length === length && hasRightCheckDigits(number);
  // Customers elsewhere have no such field, and write the BSB before the number.
  if (country === COUNTRIES.AU && country === region) return number.length <= MOST_IN_AUSTRALIA;
  return country !== COUNTRIES.SG || number.length >= LEAST_IN_SINGAPORE;
}
