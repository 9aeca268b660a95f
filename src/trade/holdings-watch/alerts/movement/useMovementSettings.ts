import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { isUnknown } from '@/app/request/outcome';
import { AlertTypesEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { usePushMessages } from '@/shared/account/usePushMessages';
import { useAppDispatch } from '@/store/hooks';
import { fetchAlertPreferences, updateAlertPreferences } from '@/store/trade-account/alertThunks';
import type { AlertPreferences } from '@/store/trade-account/slice';
import { showActErrorBanner } from '@/store/ui/slice';
import { STOCK_MOVEMENT_ALERT_EVENTS as EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import type { AlertPopupProps } from '@/trade/holdings-watch/alerts/AlertPopup';
import { showToast } from '@/ui/feedback/showToast';

type Value = AlertPreferences[AlertTypesEnum];

/** Changes the settings: switching off asks first, and switching on asks for notifications if they are off. */
export function useMovementSettings() {
  const dispatch = useAppDispatch();
  const { stock_movement_alert_screen: texts, general } = useActTranslations();
  const { submit, isSubmitting } = useSubmit();
  const { isOff: isPushOff, allow } = usePushMessages();
  const [sending, setSending] = useState<AlertTypesEnum>();
  const [isVisible, setVisible] = useState(false);
  /** The setting that the popup is about; without one it is about notifications. */
  const [turningOff, setTurningOff] = useState<AlertTypesEnum>();

  const close = () => setVisible(false);
  const ask = (type?: AlertTypesEnum) => {
    setTurningOff(type);
    setVisible(true);
    logAnalytics(type ? EVENTS.turnOffConfirmationModalLoad() : EVENTS.alertModalLoad());
  };
  const send = (type: AlertTypesEnum, value: Value, onDone: () => void) => {
    setSending(type);
    submit<AlertPreferences>(
      (done, failed) => dispatch(updateAlertPreferences({ [type]: value }, done, failed)),
      {
        lookAt: null,
        onDone,
        onRefused: (message, failure) => {
          dispatch(showActErrorBanner({ title: general.error_text, message }));
          // It may have gone through: a switch that shows on must be on.
          if (isUnknown(failure)) dispatch(fetchAlertPreferences());
        },
      },
    );
  };

  const handleTogglePress = (type: AlertTypesEnum, value: Value) => {
    if (!value) return ask(type);
    send(type, value, () => {
      if (value !== true && !Object.values(value).includes(true)) return;
      const isWatchlist = type === AlertTypesEnum.MARKET_MOVEMENT_ALERTS_FOR_WATCHLIST;
      const text = isWatchlist ? texts.watchlist_success_text : texts.holdings_success_text;
      showToast(text, { type: 'success' });
      if (value === true && isPushOff) ask();
    });
  };
  const handleConfirmPopup = () => {
    close();
    logAnalytics(EVENTS.alertModalAllowClick());
    allow();
  };
  const handleConfirmPopupCancel = () => {
    close();
    logAnalytics(EVENTS.alertModalCancelClick());
  };

  const { caption, description_text, primary_cta } = turningOff
    ? texts.turn_off_alert_popup
    : texts.alert_settings_popup;
  const answers = turningOff
    ? {
        secondaryCtaText: texts.turn_off_alert_popup.secondary_cta,
        primaryCtaAction: () => {
          close();
          send(turningOff, false, () =>
            logAnalytics(EVENTS.turnOffConfirmationModalTurnOffClick(turningOff)),
          );
        },
        secondaryCtaAction: () => {
          close();
          logAnalytics(EVENTS.turnOffConfirmationModalKeepOnClick(turningOff));
        },
      }
    : {
        secondaryCtaText: general.cancel_cta,
        primaryCtaAction: handleConfirmPopup,
        secondaryCtaAction: handleConfirmPopupCancel,
      };
  const popup: AlertPopupProps = {
    isVisible,
    caption,
    text: description_text,
    primaryCtaText: primary_cta,
    ...answers,
  };
  return {
    handleTogglePress,
    /** The setting whose change is on its way. */
    sending: isSubmitting ? sending : undefined,
    popup,
    isPushOff,
    allowPush: () => {
      logAnalytics(EVENTS.allowPushNotificationsClick());
      allow();
    },
  };
}
