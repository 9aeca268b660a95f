import type { Situation } from '.';

/** Codes and invitations. */
export const settingsPromotions = {
  'referral earned': (_world, customer) => void (customer.referralCount = 25),
} satisfies Record<string, Situation>;
