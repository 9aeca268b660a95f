import { DeepLinkService } from '@/app/links/deepLinkService';
import { getInviteCode } from '@/auth/signup/submission/useSignUpContext';
import { PROMO_URL } from '@/constants/links';
import { getAllUrlParams } from '@/utils/url';

export interface PromoParams {
  /** Both names come in links. */
  promo: string;
  promoCode: string;
}

const PROMO_LINK = new RegExp(`^/${PROMO_URL}/([^/?#]+)`);

/** Of an invitation, or of a promotion that waits for its customer. */
export const getCodeOfLink = (url: string) =>
  getAllUrlParams(url).ovra_invite_code ?? PROMO_LINK.exec(url)?.[1];

/** The code that somebody brings along: in the link to the sign-up, from an invitation or a promotion. */
export const getPromoCode = ({ promo, promoCode }: Partial<PromoParams> = {}) =>
  String(promoCode ?? promo ?? getInviteCode() ?? getCodeOfLink(DeepLinkService.url) ?? '');
