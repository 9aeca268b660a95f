import type { fundingWithdrawals as singapore } from '@/localisation/tables/en-sg/funding-withdrawals';
import type { Changes } from '@/localisation/tables/texts';

export const fundingWithdrawals = {
  internalTransfer: { buttonText: 'Transfer between Ovra portfolios' },
} satisfies Changes<typeof singapore>;
