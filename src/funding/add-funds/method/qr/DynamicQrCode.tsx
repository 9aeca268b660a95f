import { View } from 'react-native';

import { DownloadIcon } from '@/funding/add-funds/method/rows/icons';
import { useTranslations } from '@/localisation/context';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { showToast } from '@/ui/feedback/showToast';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { InlineLink } from '@/ui/text/InlineLink';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { QrPayment } from './qrAddress';
import { QrPicture, testIds } from './QrPicture';
import { usePaymentQr } from './usePaymentQr';

interface DynamicQrCodeProps extends QrPayment {
  /** What the payment is for, when it is a basket. */
  basketText?: string;
  minimumText?: string;
  cutoffText?: string;
  onSavePress: () => void;
  navigateToInstruction: () => void;
}

/** The PayNow code that carries the reference, to scan or to download. */
export function DynamicQrCode({
  basketText,
  minimumText,
  cutoffText,
  onSavePress,
  navigateToInstruction,
  ...payment
}: DynamicQrCodeProps) {
  const styles = useStyles();
  const { add_fund_screen_new, add_funds_screen, dynamic_qr_code_component } = useTranslations();
  const texts = add_fund_screen_new.qr_code;
  const qr = usePaymentQr(payment);
  if (qr.hasFailed)
    return (
      <LoadFailed compact message={dynamic_qr_code_component.load_failed_text} onRetry={qr.retry} />
    );

  const save = () => {
    onSavePress();
    return qr.save((outcome) => {
      if (outcome === 'saved') return showToast(texts.success_text, { type: 'success' });
      const message = outcome === 'denied' ? texts.permission_denied_text : texts.failed_text;
      return showToast(message, { type: 'error' });
    });
  };
  const notes = [
    { id: testIds.AI_PRTF_DATA, text: basketText },
    { id: testIds.MINIMUMUM_AMOUNT, text: minimumText },
    { id: testIds.CUTOFF_DATA, text: cutoffText },
  ].filter(({ text }) => text);

  return (
    <View testID={testIds.CONTAINER} style={styles.column}>
      <QrPicture qr={qr} size={188} />
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={!qr.isReady}
        showRipple={false}
        testID={testIds.DOWNLOAD_ICON}
        style={[styles.download, !qr.isReady && styles.waiting]}
        onPress={save}
      >
        <View style={styles.button}>
          <ZUIIcon source={DownloadIcon} size={20} color="primaryPrimary" />
        </View>
        <View style={styles.words}>
          <TextView variant="Body-Bolder-Md">{texts.download_cta}</TextView>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {texts.screenshot_text}
          </TextView>
        </View>
      </AnimatedRipple>
      {notes.map(({ id, text }) => (
        <TextView key={id} testID={id} variant="Body-Regular-Sm" style={styles.note}>
          {text}
        </TextView>
      ))}
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant" style={styles.note}>
        {`${add_funds_screen.add_funds_guideline_text}\n`}
        <InlineLink underlined onPress={navigateToInstruction}>
          {add_funds_screen.schedule_deposits_info_cta}
        </InlineLink>
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s3 },
  download: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  waiting: { opacity: 0.5 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.primaryPrimary,
    borderRadius: radius.m,
  },
  words: { flexShrink: 1 },
  note: { width: growLength(218), maxWidth: '100%', textAlign: 'center' },
}));
