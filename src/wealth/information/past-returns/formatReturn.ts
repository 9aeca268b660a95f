import { get2PlaceDecimalNumberAsString } from '@/localisation/amounts';
import type { PastReturn } from '@/wealth/catalogue/store/records';

export const formatPercent = (percent: number) => `${get2PlaceDecimalNumberAsString(percent)}%`;

/** The server sends 0 as well as a dash for a return that it doesn't know. */
export const formatReturn = (returns: PastReturn['returns'] | undefined) =>
  returns && returns !== '-' ? formatPercent(returns) : '-';
