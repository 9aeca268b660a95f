import type { CountryItem } from '@/app/init/store/countrySelectors';
import { MAX_MOBILE_NUMBER_DIGITS, MIN_MOBILE_NUMBER_DIGITS } from '@/constants/limits';
import type { MobileDetails } from '@/store/user/records';

export const withPlus = (code: string) => (code.startsWith('+') ? code : `+${code}`);

/** As the backend takes it: "+65-81234567". */
export const formatPhone = ({ mobileCountryCode = '', mobileNumber = '' }: MobileDetails) =>
  `${withPlus(mobileCountryCode)}-${mobileNumber}`;

export const isMobileNumber = (number: string) =>
  /^\d+$/.test(number) &&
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
