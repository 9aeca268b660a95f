import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getApiUIIndicators } from '@/store/ui/selectors';
import { showTopBarText } from '@/store/ui/slice';

import { ZUIToast } from './ZUIToast';

/** Shows what the store's top bar text says, once each time it changes. */
export function TopTextBanner() {
  const dispatch = useAppDispatch();
  const { topBarText, showExpiredMessage } = useAppSelector(getApiUIIndicators);
  useEffect(() => {
    if (!topBarText) return;
    // Why the session has ended must still stand there when the login has opened.
    const duration = showExpiredMessage ? 'long' : 'short';
    ZUIToast.show(topBarText, { showInfoIcon: true, duration });
    // What fails a second time is told a second time. Requests go by the end of the session until the next login.
    if (!showExpiredMessage) dispatch(showTopBarText(''));
  }, [topBarText, showExpiredMessage, dispatch]);
  return null;
}
