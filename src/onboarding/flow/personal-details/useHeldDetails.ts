import { getAllOvraCountriesLocalized } from '@/app/init/store/countrySelectors';
import { selectHkDistricts } from '@/app/init/store/selectors';
import { HONG_KONG } from '@/shared/onboarding/regions';
import { useAppSelector } from '@/store/hooks';
import {
  getUserDetails,
  selectMyInfoPersonalDetails,
  selectUserIdentityInformation,
  selectUserResidentialInformation,
} from '@/store/user/onboardingSelectors';
import { getProfile } from '@/store/user/selectors';

/** What the account knows already, as the forms' fields hold it. */
export function useHeldDetails() {
  const identity = useAppSelector(selectUserIdentityInformation);
  const residence = useAppSelector(selectUserResidentialInformation);
  const stored = useAppSelector(getUserDetails);
  const retrieved = useAppSelector(selectMyInfoPersonalDetails);
  const profile = useAppSelector(getProfile);
  const countries = useAppSelector(getAllOvraCountriesLocalized);
  const districts = useAppSelector(selectHkDistricts);

  // The store has countries in the customer's language; fields, rules and the record know them in English.
  const inEnglish = (name?: string) => countries.find(({ label }) => label === name)?.value ?? name;
  const country = inEnglish(residence.country);
  // It also puts Hong Kong's own name over the district that was chosen.
  const district = [stored?.state, stored?.city].find(
    (name) => districts.length === 0 || districts.some(({ value }) => value && value === name),
  );

  return {
    identityInformation: {
      ...identity,
      citizenship: inEnglish(identity.citizenship),
      ...(identity.country && { country: inEnglish(identity.country) }),
    },
    residentialInformation: {
      ...residence,
      country,
      city: inEnglish(residence.city),
      state: country === HONG_KONG ? district : inEnglish(residence.state),
    },
    firstAndLastName: {
      firstName: retrieved?.firstName ?? stored?.firstName ?? profile.firstName,
      lastName: retrieved?.lastName ?? stored?.lastName ?? profile.lastName,
    },
    // In Hong Kong only this step records a number.
    completedSteps: { identityInformation: Boolean(stored?.identityNumber) },
    isHeld: Object.keys(identity).length > 0 && Object.keys(residence).length > 0,
  };
}
