import type { ValueOf } from '@/constants/valueOf';

/** What pays for an instruction. */
export const PaymentMethod = { BANK: 'BANK', CASH: 'CASH' } as const;
export type PaymentMethod = ValueOf<typeof PaymentMethod>;
