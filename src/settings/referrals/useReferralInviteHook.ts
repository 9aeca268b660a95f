import type { ProductEnum } from '@/constants/products';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { getUserReferralsDetails } from '@/store/user/selectors';

/** Whether somebody has no referrals yet, and what the invitation to a product shows. */
export function useReferralInviteHook(product: ProductEnum) {
  const details = useAppSelector((state) => getUserReferralsDetails(state, product));
  const hasNone = !details?.referralEarnings && !details?.referralCount;
  return [hasNone, { ...details, currency: getCurrencySymbol(details?.currency) }] as const;
}
