import { useEffect, useState } from 'react';

import { useActTranslations } from '@/localisation/context';
import { push } from '@/platform/push';
import { captureException } from '@/services/crashReporting';
import { openURL } from '@/services/openURL';
import { useAppState } from '@/services/useAppState';
import { useAppSelector } from '@/store/hooks';
import { saveFCMTokenWithUserId } from '@/store/user/pushRegistration';
import { getUserId } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';

const openSettings = () => void openURL('app-settings:');

/**
 * Whether alerts can't reach the customer outside the app, and the way to change that. `onBlocked` is for a phone that
 * doesn't ask again.
 */
export function usePushPermission(onBlocked: () => void = openSettings) {
  const { browser_permission_text } = useActTranslations().stock_movement_alert_screen;
  const userId = useAppSelector(getUserId);
  const appState = useAppState();
  const [isAllowed, setAllowed] = useState<boolean>();

  // The customer may be back from the settings.
  useEffect(() => {
    let isWanted = true;
    push.hasPermission().then((answer) => isWanted && setAllowed(answer), captureException);
    return () => {
      isWanted = false;
    };
  }, [appState]);

  // Alerts only reach a phone that is registered, which takes the permission. A second call sends nothing.
  useEffect(() => {
    if (isAllowed) void saveFCMTokenWithUserId(userId);
  }, [isAllowed, userId]);

  const allow = () =>
    void push.ask().then((answer) => {
      setAllowed(answer === 'granted');
      if (answer !== 'blocked') return;
      if (push.hasSettingsPage) onBlocked();
      else showToast(browser_permission_text, { variant: 'variant2', duration: 'long' });
    }, captureException);

  return { isPushOff: isAllowed === false, allow };
}
