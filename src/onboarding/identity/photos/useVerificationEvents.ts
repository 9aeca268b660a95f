/*
 * Gives the photo screens a logger that adds the kind of document and the setting to each event.
 */
import { useEffect, useEffectEvent } from 'react';

import { IDENTITY_VERIFICATION_EVENTS } from '@/services/analytics/identityVerification';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';

import { selectIsForeigner } from './selectors';

type EventName = keyof typeof IDENTITY_VERIFICATION_EVENTS;
/**
 * Only names that end in `_SCREEN_LOAD` pass, so a click can't be handed in as a screen.
 */
export type ScreenLoadEvent = Extract<EventName, `${string}_SCREEN_LOAD`>;

/** Logs the screen once, and answers the way to log its clicks. */
export function useVerificationEvents(screenLoad: ScreenLoadEvent) {
  // Follows from the residential status in the store, not from a choice made on the screen.
  const document = useAppSelector(selectIsForeigner) ? 'Passport' : 'hkid';
  const flow = useAppSelector(getIsKycFlowCompleted) ? 'dashboard' : 'onboarding';
  const log = (event: EventName, detail = '') =>
    logAnalytics(IDENTITY_VERIFICATION_EVENTS[event](document, flow, detail));
  // An effect event reads the current values without being a dependency, so the effect can run on
  // mount alone and a change in the store logs no second load.
  const logScreen = useEffectEvent(() => log(screenLoad));
  useEffect(() => {
    logScreen();
  }, []);
  return log;
}
