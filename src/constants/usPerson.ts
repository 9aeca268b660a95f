import type { TaxEntry, UserDetails } from '@/store/user/records';

const isUsResidency = (entry: TaxEntry) =>
  entry.taxResidenceCountry === 'US' && entry.taxResidenceCountryAvailablity === 'yes';

/** They sign Form W-9 in place of W-8BEN, and the US keeps nothing of their dividends. */
export const isUsPerson = (details?: UserDetails) =>
  details?.citizenship === 'United States' || (details?.taxInformation ?? []).some(isUsResidency);
