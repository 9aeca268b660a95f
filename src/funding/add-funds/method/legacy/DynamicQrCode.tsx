/*
 * Shows a payment's QR code in a box that saves it when pressed. The payment props go to
 * usePaymentQr, whose result drives everything: a failure swaps the box for a retry message, and
 * readiness enables the press and brings in the label. The outcome of a save comes back to the
 * parent as a translated message.
 */
import { View } from 'react-native';

import type { QrPayment } from '@/funding/add-funds/method/qr/qrAddress';
import { QrPicture, testIds } from '@/funding/add-funds/method/qr/QrPicture';
import { usePaymentQr } from '@/funding/add-funds/method/qr/usePaymentQr';
import { DownloadIcon } from '@/funding/add-funds/method/rows/icons';
import { useTranslations } from '@/localisation/context';
import { ADD_FUNDS_EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface DynamicQrCodeProps extends QrPayment {
  /** Gets the message to show. */
  onSave: (message: string) => void;
  theme?: AppSupportedThemes;
  portfolioId?: number | string;
  portfolioType?: string;
  portfolioStatus?: string;
}

/** The PayNow code of the older screens. A tap saves it. */
export function DynamicQrCode({
  onSave,
  theme,
  portfolioId,
  portfolioType,
  portfolioStatus,
  ...payment
}: DynamicQrCodeProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { dynamic_qr_code_component: texts, general } = useTranslations();
  // `payment` is whatever the list above doesn't name, so a new prop that isn't part of the
  // payment must be named there, or it reaches this hook.
  const qr = usePaymentQr(payment);
  // The early return has to stay below the hooks, which must run on every render.
  if (qr.hasFailed)
    return <LoadFailed compact message={texts.load_failed_text} onRetry={qr.retry} />;

  // Without a theme the light colour is used.
  const color = theme === 'dark' ? getColor('BT.2') : colors.B07;
  // The keys are the outcomes that qr.save reports, so a new outcome needs a message here.
  const messages = {
    saved: texts.success_text,
    failed: texts.failed_text,
    denied: general.android_storage_permission_message_text,
  };
  // The click is logged before the save starts, so it also counts saves that fail or are denied.
  const save = () => {
    logAnalytics(ADD_FUNDS_EVENTS.SAVE_QR_CODE_CLICK(portfolioId, portfolioType, portfolioStatus));
    return qr.save((outcome) => onSave(messages[outcome]));
  };
  // The box stays disabled until the code is ready, so there is no saving before that. Wealth
  // payments get no loader.
  return (
    <AnimatedRipple
      role="button"
      aria-label={texts.save_qr_code_text}
      disabled={!qr.isReady}
      scaleOnPress={false}
      testID={testIds.CONTAINER}
      style={styles.box}
      onPress={save}
    >
      <QrPicture qr={qr} size={250} showLoader={payment.product !== 'wealth'} />
      {qr.isReady && (
        <View style={styles.label}>
          <DownloadIcon width={20} color={color} />
          <AppText variant="body2" color={color}>
            {texts.save_qr_code_text}
          </AppText>
        </View>
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s2 },
}));
