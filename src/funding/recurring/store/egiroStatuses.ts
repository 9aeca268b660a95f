import type { ValueOf } from '@/constants/valueOf';

/** A mandate that turns inactive while it is being set up was refused by the bank. */
export const MandateStatus = {
  ACTIVE: 'ACTIVE',
  PENDING: 'PENDING',
  INACTIVE: 'INACTIVE',
} as const;
export type MandateStatus = ValueOf<typeof MandateStatus>;

export const EgiroCollectionStatus = {
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
} as const;
export type EgiroCollectionStatus = ValueOf<typeof EgiroCollectionStatus>;

/** The first two are shown as critical. */
export const EgiroExpiryStatus = {
  Expired: 'Expired',
  ExpiringSoon: 'ExpiringSoon',
  ExpiringLater: 'ExpiringLater',
} as const;
export type EgiroExpiryStatus = ValueOf<typeof EgiroExpiryStatus>;
