import { COUNTRIES, type Country } from '@/constants/countries';
import { AU_ID_TYPE, RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { DetailsValues } from '@/onboarding/flow/personal-details/definition';
import { isForeigner } from '@/shared/onboarding/regions';

/** What the button waits for besides the fields' own rules. */
export function getValidDetails(values: DetailsValues, region: Country): boolean {
  if (region === COUNTRIES.AU) return true;
  const { residentialStatus: status, citizenship } = values;
  const hasPass = region === COUNTRIES.SG && status === RESIDENTIAL_STATUS.FOREIGN_RESIDENT;
  const expiry = hasPass ? values.passExpiryDate : values.passportExpiryDate;
  return Boolean(citizenship) && (!isForeigner(status) || Boolean(expiry));
}

const australianNumbers: Partial<Record<string, string>> = {
  [AU_ID_TYPE.DRIVING_LICENSE]: 'drivingLicenseNumber',
  [AU_ID_TYPE.PASSPORT]: 'passportNumber',
  [AU_ID_TYPE.MEDICARE]: 'medicareNumber',
};

/** Under which field a refused identity number is reported. */
export const getIdentityNumberField = (
  { userDetails }: { userDetails: { idType?: string } },
  region: Country,
) => (region === COUNTRIES.AU ? australianNumbers[userDetails.idType ?? ''] : 'identityNumber');
