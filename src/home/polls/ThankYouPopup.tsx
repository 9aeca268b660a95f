/*
 * Shows a short thank-you over a dark backdrop, zooming in and out unless the device asks for
 * reduced motion. It goes away by itself: the timer, the check button and a dismissal of the modal
 * all call the same onClose. The time is exported so that RateUsModal closes after the same span.
 */
import { View } from 'react-native';
import Animated, { useReducedMotion, ZoomIn, ZoomOut } from 'react-native-reanimated';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { useTranslations } from '@/localisation/context';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * In milliseconds, for each direction of the zoom.
 */
const ZOOM = 600;
/** Thanks don't wait for a press. */
export const THANKS_TIME = 3000;

interface ThankYouPopupProps {
  modalVisible: boolean;
  onClose: () => void;
}

export function ThankYouPopup({ modalVisible, onClose }: ThankYouPopupProps) {
  const styles = useStyles();
  // When motion is reduced, entering and exiting are undefined, so the content appears and goes
  // without a zoom.
  const isReduced = useReducedMotion();
  const { polls, general } = useTranslations();
  // Starts from the mount and not from modalVisible, so this has to be mounted only when thanks
  // are due, as PollPopup does at its "thanks" stage.
  useTimeout(onClose, THANKS_TIME);
  return (
    <ZUIModal
      isVisible={modalVisible}
      label={polls.thank_you_text}
      showTitleBar={false}
      backdropColor="#000000"
      backdropOpacity={0.6}
      onDismiss={onClose}
    >
      <Animated.View
        entering={isReduced ? undefined : ZoomIn.duration(ZOOM)}
        exiting={isReduced ? undefined : ZoomOut.duration(ZOOM)}
        style={styles.content}
      >
        <ZUITextView role="heading" variant="Price4-Reg">
          {polls.thank_you_text}
        </ZUITextView>
        <ZUITextView color="B03" style={styles.text}>
          {polls.opinion_text}
        </ZUITextView>
        <View style={styles.check}>
          <ZUIIconButton
            icon={CheckCircleFilled}
            size={45}
            iconColor="GR02"
            aria-label={general.close_cta}
            onPress={onClose}
          />
        </View>
      </Animated.View>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s2 },
  text: { textAlign: 'center' },
  check: { marginTop: spacing.s3 },
}));
