import { getInviteCode } from '@/auth/signup/submission/useSignUpContext';

export interface PromoParams {
  /** Both names come in links. */
  promo: string;
  promoCode: string;
}

/** The code that somebody brings along: in the link to the sign-up, or from an invitation. */
export const getPromoCode = ({ promo, promoCode }: Partial<PromoParams> = {}) =>
  String(promoCode ?? promo ?? getInviteCode() ?? '');
