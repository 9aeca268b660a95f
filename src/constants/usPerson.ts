import type { TaxEntry, UserDetails } from '@/store/user/records';

/** The declaration "I am no US tax resident". It travels in the list of residencies, but isn't one. */
export const US_ENTRY: TaxEntry = {
  taxResidenceCountry: 'US',
  taxResidenceCountryAvailablity: 'no',
  tin: '',
  tinAvailablity: '',
};

/** That declaration, or a residency there. */
export const isAboutUs = (entry: TaxEntry) =>
  entry.taxResidenceCountry === US_ENTRY.taxResidenceCountry;

/** Its place says nothing: some stored lists lack it. */
export const isUsEntry = (entry: TaxEntry) =>
  isAboutUs(entry) && entry.taxResidenceCountryAvailablity === 'no';

const isUsResidency = (entry: TaxEntry) =>
  isAboutUs(entry) && entry.taxResidenceCountryAvailablity === 'yes';

/** They sign Form W-9 in place of W-8BEN, and the US keeps nothing of their dividends. */
export const isUsPerson = (details?: UserDetails) =>
  details?.citizenship === 'United States' || (details?.taxInformation ?? []).some(isUsResidency);
