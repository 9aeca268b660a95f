import { FITBannerType, TransitType } from '@/constants/wealth';

/** What each kind of movement is called, and the steps that it passes. */
export const TRANSIT_KINDS = {
  [TransitType.TRANSFER_IN]: {
    name: 'deposit_text',
    steps: ['requested_text', 'deposited_text', 'invested_text'],
  },
  [TransitType.INTERNAL_TRANSFER_IN]: {
    name: 'transfer_text',
    steps: ['requested_text', 'transferred_text', 'invested_text'],
  },
  [TransitType.INTERNAL_TRANSFER_OUT]: {
    name: 'transfer_text',
    steps: ['requested_text', 'transferred_text'],
  },
  [TransitType.TRANSFER_OUT]: {
    name: 'withdrawal_text',
    steps: ['requested_text', 'withdrawn_text'],
  },
} as const;

const STEPS_DONE: Partial<Record<string, number>> = {
  [FITBannerType.TO_BE_INVESTED]: 2,
  [FITBannerType.WITHDRAWN]: 2,
  [FITBannerType.TRANSFERRED]: 2,
  [FITBannerType.INVESTED]: 3,
};

/** Whatever is listed has at least been requested. */
export const countStepsDone = (state: string) => STEPS_DONE[state] ?? 1;
