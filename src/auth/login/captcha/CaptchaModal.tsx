import { useEffect, useRef } from 'react';

import { useTranslations } from '@/localisation/context';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ManualCaptcha } from './ManualCaptcha';

/** Long enough to see the widget's tick. */
const HAND_OVER_DELAY = 1000;

interface CaptchaModalProps {
  isVisible: boolean;
  onSuccess: (token: string) => void;
  /** Also when the widget can't load: nobody is locked in. What waited for the token is dropped. */
  onDismiss: () => void;
}

/** Asks the customer to prove that they are human. */
export function CaptchaModal({ isVisible, onSuccess, onDismiss }: CaptchaModalProps) {
  const { general } = useTranslations();
  const { colors } = useTheme();
  const styles = useStyles();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [isVisible]);

  const handOver = (token: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onSuccess(token), HAND_OVER_DELAY);
  };
  return (
    <ZUIModal
      isVisible={isVisible}
      showTitleBar={false}
      label={general.captcha_verify_text}
      onDismiss={onDismiss}
      style={styles.surface}
    >
      <ZUITextView style={styles.text}>{general.captcha_verify_text}</ZUITextView>
      <ManualCaptcha
        isVisible={isVisible}
        isScreenCaptcha
        isOverlay={false}
        customBackgroundColor={colors.G01}
        onSuccess={handOver}
        styles={styles.captcha}
      />
      <ZUITextButton onPress={onDismiss} style={styles.dismiss}>
        {general.dismiss_cta}
      </ZUITextButton>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  // As the widget's page, which can't be seen through everywhere.
  surface: { backgroundColor: colors.G01 },
  text: { textAlign: 'center' },
  captcha: { marginHorizontal: 0, marginTop: spacing.s2 },
  dismiss: { marginTop: spacing.s4, alignSelf: 'center' },
}));
