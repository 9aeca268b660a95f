import type { UserDetails } from '@/store/user/records';
import { barredCountries, countryCodes } from '@backend/fixtures/reference/countries';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

const countries = countryCodes(false);
const { tradeBlackListedCountryCodes, tradeBlackListedResidenceCountryCodes } = barredCountries;

const isAmong = (codes: readonly string[], country?: string) =>
  codes.some((code) => countries[code]?.country === country);

/** Who begins with the brokerage can choose only countries that it takes. With another product there are more. */
export function checkBrokerage({ details, onboarding }: Customer, told?: UserDetails): void {
  if (onboarding.brokerage === 'done') return;
  const { citizenship, country } = { ...details, ...told };
  if (isAmong(tradeBlackListedCountryCodes, citizenship))
    throw new Refusal(0, `We can’t open a brokerage account for citizens of ${citizenship}.`);
  if (isAmong([...tradeBlackListedCountryCodes, ...tradeBlackListedResidenceCountryCodes], country))
    throw new Refusal(0, `We can’t open a brokerage account for residents of ${country}.`);
}
