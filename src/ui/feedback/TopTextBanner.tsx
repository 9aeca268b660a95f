import { useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getApiUIIndicators } from '@/store/ui/selectors';

import { ZUIToast } from './ZUIToast';

/** Shows what the store's top bar text says, once each time it changes. */
export function TopTextBanner() {
  const { topBarText, showExpiredMessage } = useAppSelector(getApiUIIndicators);
  useEffect(() => {
    if (!topBarText) return;
    // Why the session has ended must still stand there when the login has opened.
    const duration = showExpiredMessage ? 'long' : 'short';
    ZUIToast.show(topBarText, { showInfoIcon: true, duration });
  }, [topBarText, showExpiredMessage]);
  return null;
}
