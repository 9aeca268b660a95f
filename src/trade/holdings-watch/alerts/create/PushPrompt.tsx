import { useEffect, useState } from 'react';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { usePushMessages } from '@/shared/account/usePushMessages';
import { AlertPopup } from '@/trade/holdings-watch/alerts/AlertPopup';

import { tpaInputAnalytics } from './tpaInputAnalytics';

/** Asks once for notifications, if they are off. Either answer leads on to the form. */
export function PushPrompt() {
  const { stock_movement_alert_screen, general } = useActTranslations();
  const texts = stock_movement_alert_screen.alert_settings_popup;
  const { isOff: isPushOff, allow } = usePushMessages();
  const [isAnswered, setAnswered] = useState(false);
  const isVisible = isPushOff && !isAnswered;
  useEffect(() => {
    if (isVisible) logAnalytics(tpaInputAnalytics.enablePushNotifModal());
  }, [isVisible]);
  return (
    <AlertPopup
      isVisible={isVisible}
      caption={texts.caption}
      text={texts.description_text}
      primaryCtaText={texts.primary_cta}
      secondaryCtaText={general.cancel_cta}
      primaryCtaAction={() => {
        setAnswered(true);
        logAnalytics(tpaInputAnalytics.enablePushNotifAllowClick());
        allow();
      }}
      secondaryCtaAction={() => {
        setAnswered(true);
        logAnalytics(tpaInputAnalytics.enablePushNotifCancelClick());
      }}
    />
  );
}
