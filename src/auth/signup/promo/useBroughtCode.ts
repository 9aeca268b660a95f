import { useEffect, useState } from 'react';

import { DeepLinkService } from '@/app/links/deepLinkService';

import { getCodeOfLink, getPromoCode, type PromoParams } from './getPromoCode';

/** Hears of an invitation or a promotion that is opened while the sign-up is. */
export function useCodeOfLink(onCode: (code: string) => void) {
  useEffect(() => {
    const { listeners } = DeepLinkService;
    const listen = (url: string) => {
      const code = getCodeOfLink(url);
      if (code) onCode(code);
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
