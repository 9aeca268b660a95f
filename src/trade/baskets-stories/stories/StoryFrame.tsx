import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useTranslations } from '@/localisation/context';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useArrowKeys } from '@/ui/hooks/useArrowKeys';
import { useNoClickAfterDrag } from '@/ui/hooks/useNoClickAfterDrag';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';

import { swipeDirection } from './swipeDirection';

const testIds = addPackage({ LEFT_TOUCH: 'left_touch', RIGHT_TOUCH: 'right_touch' });

interface StoryFrameProps {
  backgroundColor: string;
  onBack: () => void;
  onNext: () => void;
  onClose: () => void;
  testID?: string;
  /** The page and its bar. */
  children: ReactNode;
}

const zone = { role: 'button', showRipple: false, scaleOnPress: false, throttleTime: 0 } as const;

/** The window of a story. Taps at its sides, swipes and arrow keys turn the page; a swipe down closes it. */
export function StoryFrame({
  backgroundColor,
  onBack,
  onNext,
  onClose,
  testID,
  children,
}: StoryFrameProps) {
  const backLabel = useBackLabel();
  const { next_cta } = useTranslations().general;
  const area = useRef<View>(null);
  useArrowKeys(area, (step) => (step > 0 ? onNext() : onBack()));
  useNoClickAfterDrag(area);
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .onEnd((drag) => {
      const direction = swipeDirection(drag);
      if (direction === 'left') onNext();
      else if (direction === 'right') onBack();
      else if (direction === 'down') onClose();
    });
  return (
    <GestureDetector gesture={swipe}>
      <View ref={area} testID={testID} style={{ flex: 1, backgroundColor }}>
        <View style={styles.zones}>
          <AnimatedRipple
            {...zone}
            aria-label={backLabel}
            testID={testIds.LEFT_TOUCH}
            style={styles.back}
            onPress={onBack}
          />
          <AnimatedRipple
            {...zone}
            aria-label={next_cta}
            testID={testIds.RIGHT_TOUCH}
            style={styles.next}
            onPress={onNext}
          />
        </View>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  /** Under the page, whose own buttons come first. */
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  back: { flex: 1 },
  next: { flex: 2 },
});
