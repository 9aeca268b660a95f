import { useEffect, useState } from 'react';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { isBelow } from '@/app/links/linkFunctions';
import { getInviteCode } from '@/auth/signup/submission/useSignUpContext';
import { PROMO_URL } from '@/constants/links';

import { getCodeOfLink, getPromoCode, type PromoParams } from './getPromoCode';

/** Hears of an invitation or a promotion that is opened while the sign-up is. */
export function useCodeOfLink(onCode: (code: string) => void) {
  useEffect(() => {
    const { listeners } = DeepLinkService;
    const listen = (url: string) => {
      const code = getCodeOfLink(url);
      // A promotion can still be redeemed afterwards, so it doesn't take an invitation's place.
      const canWait = isBelow(url, `/${PROMO_URL}`) && getInviteCode();
      if (code && !canWait) onCode(code);
    };
    listeners.add(listen);
    return () => void listeners.delete(listen);
  }, [onCode]);
}

/** The code that somebody brings along, or opens later. */
export function useBroughtCode(params?: Partial<PromoParams>) {
  const [code, setCode] = useState(() => getPromoCode(params));
  useCodeOfLink(setCode);
  return code;
}
