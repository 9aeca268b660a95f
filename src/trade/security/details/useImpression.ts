import { type RefObject, useEffect, useState } from 'react';

import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

import { type Stretch, ViewPortLogger } from './ViewPortLogger';

function follow(event: AnalyticsEventTuple) {
  const card: RefObject<Stretch | null> = { current: null };
  const seen = { current: { y: 0, height: 0 } };
  const logger = new ViewPortLogger(card, { current: null }, event, { current: false }, seen);
  let isWatched = false;
  const check = () => (isWatched ? logger.logOrClearEvent() : logger.clearEventLogTimeout());
  return {
    /** A section that draws nothing isn't seen. */
    placeCard: (place: Stretch) => {
      card.current = place.height > 0 ? place : null;
      check();
    },
    placeWindow: (place: Stretch) => {
      seen.current = place;
      check();
    },
    watch: (isOn: boolean) => {
      isWatched = isOn;
      check();
    },
  };
}

/** Logs the event once a card has been looked at. Time under another screen or tab doesn't count. */
export function useImpression(event: AnalyticsEventTuple, isInFront: boolean) {
  const [impression] = useState(() => follow(event));
  useEffect(() => {
    impression.watch(isInFront);
    return () => impression.watch(false);
  }, [impression, isInFront]);
  return impression;
}
