/*
 * Runs the beta offer as two sheets in a row. The first is a choice popup: a yes is logged and
 * sent as a poll answer, while a refusal is logged and closes at once. The callback given to
 * usePollAnswer flips hasJoined, which swaps the popup for the welcome sheet, and dismissing that
 * one calls onClose.
 */
import { useEffect } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import type { PollProductTypeEnum } from './constants';
import { LOG_EVENTS } from './surveyEvents';
import { usePollAnswer } from './usePollAnswer';

interface JoinBetaSheetsProps {
  product: PollProductTypeEnum;
  onClose: () => void;
}

/** Offers customers who like the app to try what is new, and welcomes those who want to. */
export function JoinBetaSheets({ product, onClose }: JoinBetaSheetsProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().polls.nps_options;
  const [hasJoined, welcome] = useBooleanState();
  // The press on yes doesn't show the welcome sheet itself: welcome is handed over as the
  // callback, and the popup stays with its loader while isSubmitting is true.
  const { send, isSubmitting } = usePollAnswer(welcome);
  // Depends on hasJoined alone, so a render caused by isSubmitting logs nothing more: one event
  // for the offer, one for the welcome.
  useEffect(
    () => logAnalytics(hasJoined ? LOG_EVENTS.betaTesterWelcomeModal : LOG_EVENTS.betaTesterModal),
    [hasJoined],
  );
  const join = () => {
    logAnalytics(LOG_EVENTS.joinBetaYesClick);
    send({
      questionId: 'join_beta',
      questionText: texts.beta_caption,
      answer: 'yes',
      serviceType: product,
    });
  };
  // Serves both the second button and the popup's onDismiss, so both are logged as "not now" and
  // send no answer.
  const decline = () => {
    logAnalytics(LOG_EVENTS.joinBetaNotNowClick);
    onClose();
  };
  return hasJoined ? (
    <ZUIBottomSheetModal isVisible title={texts.beta_welcome_caption} onDismiss={onClose}>
      <ZUITextView>{texts.beta_welcome_text}</ZUITextView>
    </ZUIBottomSheetModal>
  ) : (
    <ChoicePopup
      isVisible
      label={texts.beta_caption}
      primaryText={texts.beta_join_cta}
      secondaryText={texts.beta_not_now_cta}
      showPrimaryBtnLoader={isSubmitting}
      onPrimaryPress={join}
      onSecondaryPress={decline}
      onDismiss={decline}
    >
      <ZUITextView role="heading" variant="Price4-Reg">
        {texts.beta_caption}
      </ZUITextView>
      <ZUITextView color="B03" style={{ marginTop: spacing.s2 }}>
        {texts.beta_text}
      </ZUITextView>
    </ChoicePopup>
  );
}
