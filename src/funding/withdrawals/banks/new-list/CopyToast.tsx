import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { copyToastTestIDs } from '@/funding/recurring/egiro/listing/testIds';
import { Announced } from '@/ui/feedback/Announced';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { useTheme } from '@/ui/theme/useTheme';

const SHOWN_FOR = 2000;

interface CopyToastProps {
  /** "" shows nothing. */
  toastMessage: string;
  setShowCopyToastMessage: (message: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Says for a moment that something is in the clipboard. */
export function CopyToast({ toastMessage, setShowCopyToastMessage, style }: CopyToastProps) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const clear = useEffectEvent(() => setShowCopyToastMessage(''));
  useEffect(() => {
    if (!toastMessage) return;
    const timer = setTimeout(() => clear(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toastMessage]);
  if (!toastMessage) return null;
  return (
    <Announced>
      <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={[styles.toast, style]}>
        <ZelBanner
          tone="neutral"
          variant="strong"
          layout="inline"
          icon={CheckFilled}
          primaryText={toastMessage}
          containerStyle={{ width: width - 2 * spacing.s6 }}
          testID={copyToastTestIDs.COPY_TOAST}
        />
      </Animated.View>
    </Announced>
  );
}

const styles = StyleSheet.create({
  toast: { position: 'absolute', bottom: 80, alignSelf: 'center' },
});
