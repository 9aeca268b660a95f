import { useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getApiUIIndicators } from '@/store/ui/selectors';

import { ZUIToast } from './ZUIToast';

/** Shows what the store's top bar text says, once each time it changes. */
export function TopTextBanner() {
  const { topBarText } = useAppSelector(getApiUIIndicators);
  useEffect(() => {
    if (topBarText) ZUIToast.show(topBarText, { showInfoIcon: true });
  }, [topBarText]);
  return null;
}
