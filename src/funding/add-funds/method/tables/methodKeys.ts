import type { ValueOf } from '@/constants/valueOf';

/** The tabs of the method page in all regions. */
export const FundMethodKey = {
  PAYNOW: 'PAYNOW',
  FAST_GIRO: 'FAST_GIRO',
  WIRE_TRANSFER: 'WIRE_TRANSFER',
  ONLINE_REMITTANCE: 'ONLINE_REMITTANCE',
  BANK_TRANSFER_LOCAL: 'BANK_TRANSFER_LOCAL',
  BANK_TRANSFER: 'BANK_TRANSFER',
  BANK_TRANSFER_HK: 'BANK_TRANSFER_HK',
} as const;
export type FundMethodKey = ValueOf<typeof FundMethodKey>;
