/*
 * Shows a sheet with thanks and, on request, two buttons: one to rate the app and one to decline.
 * With the buttons the sheet has no close button of its own, as declining takes that place. Left
 * to its defaults it closes by itself after THANKS_TIME. What a press on the rating button leads
 * to is up to the caller.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as check from '@/forms-charts/icons/phosphor/check-circle';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LOG_EVENTS } from './surveyEvents';
import { THANKS_TIME } from './ThankYouPopup';

const testIds = addPackage({
  CONTAINER: 'container',
  THANK_YOU_TEXT: 'thank_you_text',
  FEEDBACK_TEXT: 'feedback_text',
  RATE_US_CTA: 'rate_us_cta',
  NOT_NOW_CTA: 'not_now_cta',
});

const Success = createIcon(check.fill, { ...phosphor, color: 'GR02' });

interface RateUsModalProps {
  /**
   * Called on the rating press, and nothing else happens then: a caller that wants the sheet gone
   * has to close it in here, as NPSPollModal does.
   */
  handleRateUsModal?: () => void;
  onClose: () => void;
  isVisible: boolean;
  /** Asks for a rating; without it there are only thanks. */
  showPrimaryButton: boolean;
  /**
   * Independent of showPrimaryButton. A caller that shows the buttons passes false if customers
   * are to have more than THANKS_TIME to decide.
   */
  enableAutoClose?: boolean;
  testID?: string;
}

/** Thanks for an answer, on request with the way to the store. Mounted only when it is to be shown. */
export function RateUsModal({
  handleRateUsModal,
  onClose,
  isVisible,
  showPrimaryButton,
  enableAutoClose = true,
  testID = testIds.CONTAINER,
}: RateUsModalProps) {
  const styles = useStyles();
  const texts = useTranslations().polls.nps_options;
  // Logs once per mount and doesn't look at isVisible, so a sheet mounted while hidden would
  // already count as shown.
  useEffect(() => {
    logAnalytics(LOG_EVENTS.rateUsLoad);
  }, []);
  // The hook is called in either case, as hooks can't be conditional; without auto-close it gets
  // undefined instead of 3000. isVisible plays no part in this, so the time isn't held back for a
  // hidden sheet.
  useTimeout(onClose, enableAutoClose ? THANKS_TIME : undefined);
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      label={texts.thank_you_text}
      showCloseBtn={!showPrimaryButton}
      testID={testID}
      onDismiss={onClose}
    >
      <View style={styles.content}>
        <Success width={56} />
        <ZUITextView role="heading" variant="Price4-Reg" testID={testIds.THANK_YOU_TEXT}>
          {texts.thank_you_text}
        </ZUITextView>
        <ZUITextView color="B03" testID={testIds.FEEDBACK_TEXT} style={styles.text}>
          {texts.feedback_text}
        </ZUITextView>
        {showPrimaryButton && (
          <>
            <ZUIButton
              uppercase
              testID={testIds.RATE_US_CTA}
              containerStyle={styles.button}
              onPress={() => {
                logAnalytics(LOG_EVENTS.rateUsClick);
                handleRateUsModal?.();
              }}
            >
              {texts.rate_us_cta}
            </ZUIButton>
            <ZUITextButton
              upperCase
              testID={testIds.NOT_NOW_CTA}
              onPress={() => {
                onClose();
                logAnalytics(LOG_EVENTS.rateUsNotNowClick);
              }}
            >
              {texts.beta_not_now_cta}
            </ZUITextButton>
          </>
        )}
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s3 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s3 },
}));
