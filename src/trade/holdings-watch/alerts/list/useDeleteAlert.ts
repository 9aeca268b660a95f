import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { deleteTargetPriceAlert } from '@/store/trade-account/alertThunks';
import { showActErrorBanner } from '@/store/ui/slice';
import { TARGET_PRICE_ALERT_EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import type { AlertPopupProps } from '@/trade/holdings-watch/alerts/AlertPopup';
import {
  renderTargetPrice,
  type TargetPriceAlert,
} from '@/trade/holdings-watch/alerts/targetPriceAlert';
import { showToast } from '@/ui/feedback/showToast';
import { useFrame } from '@/ui/theme/device';

/** Asks first. The card goes at once, and comes back unless the service has deleted its alert. */
export function useDeleteAlert() {
  const dispatch = useAppDispatch();
  const { height } = useFrame();
  const { target_price_alert_screen: texts, general } = useActTranslations();
  const { submit, isSubmitting } = useSubmit();
  const [alert, setAlert] = useState<TargetPriceAlert>();
  const [isVisible, setVisible] = useState(false);
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);

  const askToDelete = (chosen: TargetPriceAlert) => {
    logAnalytics(TARGET_PRICE_ALERT_EVENTS.cardDeleteClick());
    setAlert(chosen);
    setVisible(true);
  };
  const confirm = () => {
    if (!alert) return;
    const { alertId } = alert;
    const bringBack = () => setDeletedIds((ids) => ids.filter((id) => id !== alertId));
    setVisible(false);
    setDeletedIds([...deletedIds, alertId]);
    submit((done, failed) => dispatch(deleteTargetPriceAlert(alertId, done, failed)), {
      lookAt: 'alerts',
      onDone: () => showToast(texts.deleted_text, { bottomOffset: height / 8 }),
      onUnknown: bringBack,
      onRefused: (message) => {
        bringBack();
        dispatch(showActErrorBanner({ title: general.error_text, message }));
      },
    });
  };

  const popup: AlertPopupProps = {
    isVisible,
    isDestructive: true,
    showLoader: isSubmitting,
    caption: texts.delete_caption,
    text: alert
      ? interpolate(texts.delete_text, {
          name: alert.name ?? alert.ticker.symbol,
          price: renderTargetPrice(alert),
        })
      : '',
    primaryCtaText: texts.delete_cta,
    secondaryCtaText: general.cancel_cta,
    primaryCtaAction: confirm,
    secondaryCtaAction: () => setVisible(false),
  };
  return { askToDelete, deletedIds, isDeleting: isSubmitting, popup };
}
