import { getAllOvraCountriesLocalized } from '@/app/init/store/countrySelectors';
import { selectEmploymentSectorOptions, selectOccupationOptions } from '@/app/init/store/selectors';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import {
  getUserDetails,
  hasOptedForMyInfoKYC,
  selectUserIdentityInformation,
  selectUserResidentialInformation,
} from '@/store/user/onboardingSelectors';

import { FIELDS } from './fields/FIELDS';
import type { PersonalDetails } from './fields/fields.types';

/** All that the account holds about its customer, in one record. */
export function useUserDetails(): PersonalDetails {
  const details = useAppSelector(getUserDetails);
  const identity = useAppSelector(selectUserIdentityInformation);
  const residence = useAppSelector(selectUserResidentialInformation);
  return {
    ...(details as PersonalDetails | undefined),
    ...identity,
    ...residence,
    // The forms write the region's name over its districts.
    state: details?.state,
  };
}

/** The details as the region lays them out. */
export function useSections(userDetails: PersonalDetails) {
  const { appCountry, countryName, defaultCurrency, strings } = useLocale();
  const fromMyInfo = useAppSelector(hasOptedForMyInfoKYC);
  const countries = useAppSelector(getAllOvraCountriesLocalized);
  const occupations = useAppSelector(selectOccupationOptions);
  const sectors = useAppSelector(selectEmploymentSectorOptions);
  return FIELDS[appCountry]({
    labels: strings.forms.labels,
    options: strings.forms.options,
    personal_detail_screen: strings.personal_detail_screen,
    personal_detail_emp_screen: strings.personal_detail_emp_screen,
    view: strings.personal_details_view,
    fromMyInfo,
    userDetails,
    countryName,
    currency: defaultCurrency,
    countries,
    occupations,
    sectors,
  });
}
