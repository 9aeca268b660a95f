import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion, ZoomIn, ZoomOut } from 'react-native-reanimated';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as check from '@/forms-charts/icons/phosphor/check-circle';
import { useTranslations } from '@/localisation/context';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const CheckMark = createIcon(check.fill, phosphor);

const ZOOM = 600;
/** Thanks don't wait for a press. */
export const THANKS_TIME = 3000;

interface ThankYouPopupProps {
  modalVisible: boolean;
  onClose: () => void;
}

export function ThankYouPopup({ modalVisible, onClose }: ThankYouPopupProps) {
  const styles = useStyles();
  const isReduced = useReducedMotion();
  const { polls, general } = useTranslations();
  useEffect(() => {
    const timer = setTimeout(onClose, THANKS_TIME);
    return () => clearTimeout(timer);
    // It counts from the moment in which it opens.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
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
            icon={CheckMark}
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
