import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  getCountryCodesLocalized,
  getTopCountriesLocalized,
} from '@/app/init/store/countrySelectors';
import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import { selectUserDetails } from '@/store/user/onboardingSelectors';

import { type MobileParams, SelectMobileNumberView } from './SelectMobileNumberView';

/** The entry of the mobile number, at first with the dialling code of the customer's country. */
export function SelectMobileNumber(props: StepProps<MobileParams>) {
  const insets = useSafeAreaInsets();
  const { appCountry, countryConstants } = useLocale();
  const details = useAppSelector(selectUserDetails);
  const countryCodesLocalized = useAppSelector(getCountryCodesLocalized);
  const allTopCountries = useAppSelector((state) => getTopCountriesLocalized(state));
  const selectKycDetails = useAppSelector((state) => state.userReducer);
  const own = countryCodesLocalized.find(({ value }) => value === details?.country);
  // Singapore's customers live in many countries.
  const isKnown = appCountry === COUNTRIES.SG && own !== undefined;
  return (
    <SelectMobileNumberView
      insets={insets}
      countryPhone={isKnown ? `+${own.phone_code}` : countryConstants.PHONE_CODE}
      countryName={isKnown ? own.label : countryConstants.COUNTRY_NAME}
      countryCodesLocalized={countryCodesLocalized}
      allTopCountries={allTopCountries}
      selectKycDetails={selectKycDetails}
      userMobilDetails={selectKycDetails.userInfo.mobileDetails}
      {...props}
    />
  );
}
