import type { RefObject } from 'react';

import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';

export interface Stretch {
  y: number;
  height: number;
}

/** Logs an impression once, after a card has stayed wholly in view for a while. The caller holds all that it knows. */
export class ViewPortLogger {
  constructor(
    /** Inside the scrolling content */
    private readonly cardPosition: RefObject<Stretch | null>,
    private readonly timeoutRef: RefObject<ReturnType<typeof setTimeout> | null>,
    private readonly eventToLog: AnalyticsEventTuple,
    private readonly eventLogged: RefObject<boolean>,
    /** The scroll offset, and the height that can be seen */
    private readonly parentScrollPosition: RefObject<Stretch>,
    private readonly delay = 2000,
  ) {}

  /** To be called whenever the content has scrolled or the card has moved. */
  logOrClearEvent() {
    if (this.isInViewPort()) this.logAnalysisSectionEvent();
    else this.clearEventLogTimeout();
  }

  isInViewPort() {
    const card = this.cardPosition.current;
    const seen = this.parentScrollPosition.current;
    return !!card && card.y >= seen.y && card.y + card.height <= seen.y + seen.height;
  }

  logAnalysisSectionEvent() {
    if (this.eventLogged.current || this.timeoutRef.current !== null) return;
    this.timeoutRef.current = setTimeout(() => {
      this.timeoutRef.current = null;
      this.eventLogged.current = true;
      logAnalytics(this.eventToLog);
    }, this.delay);
  }

  clearEventLogTimeout() {
    if (this.timeoutRef.current !== null) clearTimeout(this.timeoutRef.current);
    this.timeoutRef.current = null;
  }
}
