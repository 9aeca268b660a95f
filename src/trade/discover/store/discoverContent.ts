import type { ValueOf } from '@/constants/valueOf';

import type { DiscoverData } from './discoverSlice';

/** The tag of a collection */
export const Status = { NEW: 'New', UPDATED: 'Updated' } as const;
export type Status = ValueOf<typeof Status>;

/** As the analytics events name them @public */
export const DiscoverSections = { MOST_POPULAR: 'Most popular', SECTOR: 'Sectors' } as const;

export const instanceOfDiscoverData = (value: unknown): value is DiscoverData =>
  typeof value === 'object' && value !== null && 'topMovers' in value;
