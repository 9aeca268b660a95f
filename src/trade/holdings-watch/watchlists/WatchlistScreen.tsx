import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { logAnalytics } from '@/services/analytics/logEvent';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { WATCHLIST_EVENTS } from './watchlistEvents';
import { WatchlistTabViewsContainer } from './WatchlistTabViewsContainer';

export function WatchlistScreen() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) logAnalytics(WATCHLIST_EVENTS.screenLoad());
  }, [isFocused]);
  return (
    <ScreenWrapper>
      <WatchlistTabViewsContainer />
    </ScreenWrapper>
  );
}
