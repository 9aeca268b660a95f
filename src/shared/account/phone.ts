import type { CountryItem } from '@/app/init/store/countrySelectors';
import { MAX_MOBILE_NUMBER_DIGITS, MIN_MOBILE_NUMBER_DIGITS } from '@/constants/limits';
import { REGIONS } from '@/constants/regions';
import type { MobileDetails } from '@/store/user/records';

export const withPlus = (code: string) => (code.startsWith('+') ? code : `+${code}`);

/** Where mobile numbers may begin with a 0 that is part of them: it stays behind the dialling code. */
const MOBILES_WITH_ZERO = ['+225', '+226', '+229', '+242', '+992'];
/** Where only landlines have one: Italy with the Vatican, and San Marino. */
const LANDLINES_WITH_ZERO = ['+39', '+378'];

/** What numbers look like behind the code, in our regions and where many of their customers come from. */
const NUMBERS: Readonly<Partial<Record<string, { mobile: RegExp; landline?: RegExp }>>> = {
  '+65': { mobile: /^[89]\d{7}$/, landline: /^[36]\d{7}$/ },
  '+852': { mobile: /^[4-9]\d{7}$/, landline: /^[23]\d{7}$/ },
  '+61': { mobile: /^[45]\d{8}$/, landline: /^[2378]\d{8}$/ },
  '+1': { mobile: /^[2-9]\d{9}$/ },
  '+44': { mobile: /^7\d{9}$/ },
  '+60': { mobile: /^1\d{8,9}$/ },
  '+62': { mobile: /^8\d{7,11}$/ },
  '+63': { mobile: /^[89]\d{9}$/ },
  '+64': { mobile: /^2\d{7,9}$/ },
  '+86': { mobile: /^1\d{10}$/ },
  '+91': { mobile: /^[6-9]\d{9}$/ },
  '+853': { mobile: /^6\d{7}$/ },
  '+886': { mobile: /^9\d{8}$/ },
};

/** Whether a clean number can be one of that country, as far as we know. */
export function canExist(countryCode: string, number: string, mayBeLandline = false) {
  const { mobile, landline } = NUMBERS[withPlus(countryCode)] ?? {};
  return !mobile || mobile.test(number) || (mayBeLandline && (!landline || landline.test(number)));
}

/** Numbers are often written with their code, which has a field of its own: "+61 412 345 678", "0061…" or "61…". */
function withoutCode(code: string, digits: string): string {
  const [, mark, rest = ''] = new RegExp(`^(\\+|00)?${code.slice(1)}(.*)$`).exec(digits) ?? [];
  const { mobile, landline } = NUMBERS[code] ?? {};
  const number = rest.replace(/^0/, '');
  return mark || mobile?.test(number) || landline?.test(number) ? rest : digits;
}

/** "0412 345 678" is how it is written at home: behind the dialling code there are neither spaces nor the first 0. */
export function cleanNumber(countryCode: string, number: string): string {
  const code = withPlus(countryCode);
  const digits = withoutCode(code, number.replace(/[\s()-]/g, ''));
  if ([...MOBILES_WITH_ZERO, ...LANDLINES_WITH_ZERO].includes(code)) return digits;
  const region = Object.values(REGIONS).find(({ phone }) => phone.code === code);
  // Where no number begins with one, it is a mistake.
  return region?.phone.hasLeadingZero === false ? digits : digits.replace(/^0/, '');
}

/** As the backend takes it: "+65-81234567". */
export const formatPhone = ({ mobileCountryCode = '', mobileNumber = '' }: MobileDetails) =>
  `${withPlus(mobileCountryCode)}-${mobileNumber}`;

/** Whether a clean number begins with a 0 where no mobile number does, nor, if it may be one, a landline. */
export const hasWrongZero = (countryCode: string, number: string, mayBeLandline = false) => {
  const code = withPlus(countryCode);
  const isRight =
    MOBILES_WITH_ZERO.includes(code) || (mayBeLandline && LANDLINES_WITH_ZERO.includes(code));
  return number.startsWith('0') && !isRight;
};

/** Of a clean number. */
export const isMobileNumber = (countryCode: string, number: string) =>
  /^\d+$/.test(number) &&
  !hasWrongZero(countryCode, number) &&
  canExist(countryCode, number) &&
  number.length >= MIN_MOBILE_NUMBER_DIGITS &&
  number.length <= MAX_MOBILE_NUMBER_DIGITS;

/** The countries that most customers have a number in, and all others. */
export function divideCountries(
  allTopCountries: readonly Pick<CountryItem, 'code'>[] = [],
  countryCodesLocalized: readonly CountryItem[] = [],
) {
  const topCodes = allTopCountries.map(({ code }) => code);
  return {
    topCountries: topCodes.flatMap(
      (code) => countryCodesLocalized.find((country) => country.code === code) ?? [],
    ),
    otherCountries: countryCodesLocalized.filter(({ code }) => !topCodes.includes(code)),
  };
}

export const labelOf = ({ label, phone_code: code = '' }: CountryItem) => `${label} (+${code})`;

/** By name or dialling code. */
export const findCountries = (countries: readonly CountryItem[], search: string) =>
  countries.filter((country) => labelOf(country).toUpperCase().includes(search.toUpperCase()));
