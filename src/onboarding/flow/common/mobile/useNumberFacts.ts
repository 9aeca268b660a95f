import {
  type CountryItem,
  getCountryCodesLocalized,
  getTopCountriesLocalized,
} from '@/app/init/store/countrySelectors';
import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import type { KycDetails, MobileDetails } from '@/store/user/records';

export interface NumberFacts {
  /** With its plus. */
  countryPhone: string;
  countryName: string;
  countryCodesLocalized: readonly CountryItem[];
  allTopCountries?: readonly Pick<CountryItem, 'code'>[];
  selectKycDetails: { kycDetails: KycDetails };
  userMobilDetails?: MobileDetails;
}

/** What is known before a number is entered. The dialling code is that of the customer's country. */
export function useNumberFacts(): NumberFacts {
  const { appCountry, countryConstants } = useLocale();
  const details = useAppSelector(getUserDetails);
  const countryCodesLocalized = useAppSelector(getCountryCodesLocalized);
  const allTopCountries = useAppSelector((state) => getTopCountriesLocalized(state));
  const user = useAppSelector((state) => state.userReducer);
  const own = countryCodesLocalized.find(({ value }) => value === details?.country);
  // Singapore's customers live in many countries.
  const isKnown = appCountry === COUNTRIES.SG && own !== undefined;
  return {
    countryPhone: isKnown ? `+${own.phone_code}` : countryConstants.PHONE_CODE,
    countryName: isKnown ? own.label : countryConstants.COUNTRY_NAME,
    countryCodesLocalized,
    allTopCountries,
    selectKycDetails: user,
    userMobilDetails: user.userInfo.mobileDetails,
  };
}
