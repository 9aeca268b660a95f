import { COUNTRIES } from '@/constants/countries';
import { signsOf, withoutSeparators } from '@/constants/identityNumbers';
import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { isUsEntry, US_ENTRY } from '@/constants/usPerson';
import { additionalResidencyPayload } from '@/onboarding/flow/store/taxResidency';
import { isForeigner } from '@/shared/onboarding/regions';
import type { TaxEntry, UserDetails } from '@/store/user/records';

import {
  asksForTfn,
  chosenResidencies,
  COUNTRY_NAMES,
  type ResidencyFormEntry,
  type TaxSetting,
  type TaxValues,
  withOwnIdentity,
  withResidencies,
} from './residencies';

// From the account's record to the form, and back.

const toResidency = ({ taxResidenceCountry, ...entry }: TaxEntry): ResidencyFormEntry => ({
  ...entry,
  // The services write null where nothing is.
  tin: entry.tin ?? undefined,
  country: taxResidenceCountry,
  tinAvailablity: entry.tinAvailablity === 'yes',
});

/** What the identity data say about somebody who has told nothing yet. */
function getPrefill({ region, isMyInfo, userDetails }: TaxSetting): ResidencyFormEntry | undefined {
  const own = {
    country: COUNTRY_NAMES[region],
    tin: userDetails?.identityNumber,
    tinAvailablity: true,
  };
  if (region !== COUNTRIES.HK) return region === COUNTRIES.SG && isMyInfo ? own : undefined;
  switch (userDetails?.residentialStatus) {
    case RESIDENTIAL_STATUS.FOREIGN_RESIDENT:
      return { ...own, tin: '' };
    case RESIDENTIAL_STATUS.FOREIGN_RESIDENT_OUTSIDE:
      return { ...own, country: userDetails.country, tin: '' };
    default:
      return own;
  }
}

export function getInitialValues(setting: TaxSetting): TaxValues {
  const { region, userDetails, isUnified, isRemediationPopup } = setting;
  const start = (list: ResidencyFormEntry[], answers: Partial<TaxValues>) => ({
    showUsResidencePopup: false,
    ...answers,
    ...withResidencies(list, region),
  });
  const empty = start(isUnified ? [{}] : [], { showAutoFillLabel: false });
  if (isRemediationPopup && region === COUNTRIES.SG) return empty;

  const stored = userDetails?.taxInformation ?? [];
  if (stored.length === 0) {
    const prefill = getPrefill(setting);
    return prefill ? start([prefill], { usTaxResident: false, showAutoFillLabel: true }) : empty;
  }

  const residencies = stored
    .filter((entry) => !isUsEntry(entry))
    .map((entry) => withOwnIdentity(toResidency(entry), setting));
  const withTfn = residencies.find(
    ({ country, tinAvailablity }) =>
      region === COUNTRIES.AU && country === COUNTRY_NAMES.au && tinAvailablity,
  );
  return start(
    residencies.filter((entry) => entry !== withTfn),
    { usTaxResident: false, tfn: withTfn?.tin },
  );
}

/** The list that is sent. */
export function getPayloadValues(values: TaxValues, setting: TaxSetting): TaxEntry[] {
  const tfn = asksForTfn(values, setting) ? withoutSeparators(values.tfn ?? '') : '';
  const residencies = [
    ...(tfn ? [{ country: COUNTRY_NAMES.au, tin: tfn, tinAvailablity: true }] : []),
    ...chosenResidencies(values),
  ].map(additionalResidencyPayload[setting.region]);
  return setting.isUnified ? residencies : [US_ENTRY, ...residencies];
}

/** Where the identity number is the tax number too, a new one counts for both. */
export function withTaxNumber(details: UserDetails, stored: UserDetails = {}): UserDetails {
  const { identityNumber: former, residentialStatus: before, taxInformation } = stored;
  const { identityNumber: number, residentialStatus: status = before } = details;
  if (!former || !number || signsOf(number) === signsOf(former)) return details;
  const isFormer = ({ tin }: TaxEntry) => signsOf(tin ?? '') === signsOf(former);
  if (!taxInformation?.some(isFormer)) return details;
  // A foreigner's number may be that of a passport. The step asks again.
  const isOtherKind = status !== before && (isForeigner(status) || isForeigner(before));
  const corrected = taxInformation.map((entry) =>
    isFormer(entry) ? { ...entry, tin: signsOf(number) } : entry,
  );
  return { ...details, taxInformation: isOtherKind ? null : corrected };
}
