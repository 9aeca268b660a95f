import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { setInert } from '@/ui/hooks/setInert';
import { useArrowKeys } from '@/ui/hooks/useArrowKeys';
import { useNoClickAfterDrag } from '@/ui/hooks/useNoClickAfterDrag';
import { getColor } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';

import { CARD_HEIGHT, EXTRA_CARD_HEIGHT } from './DailyPulseCard';
import { FOOTER_HEIGHT } from './DailyPulseFooter';
import { HEADER_HEIGHT } from './DailyPulseHeader';

/** For those who ask for less motion the deck jumps. */
const MOVE = { duration: 350 };
const SWIPE_DISTANCE = 48;
/** On a short phone the cards make room, so that their buttons are in sight. */
const LOWEST_CARD = 200;
const CARD_COLORS = ['BT.6', 'N.1', 'N.1'].map((color) => getColor(color));

interface CardCarouselProps<Item> {
  cards: readonly Item[];
  /** Of the card on top. */
  index: number;
  onStep: (step: 1 | -1) => void;
  renderHeader: (card: Item) => ReactNode;
  renderCard: (card: Item) => ReactNode;
  renderFooter: (card: Item) => ReactNode;
}

/** A deck whose top card is put aside to the right: by a swipe that way, or by the arrow keys. */
export function CardCarousel<Item>({
  cards,
  index,
  onStep,
  renderHeader,
  renderCard,
  renderFooter,
}: CardCarouselProps<Item>) {
  const animatedIndex = useDerivedValue(() => withTiming(index, MOVE));
  const area = useRef<View>(null);
  useArrowKeys(area, onStep);
  useNoClickAfterDrag(area);
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-10, 10])
    .onEnd(({ translationX }) => {
      if (Math.abs(translationX) > SWIPE_DISTANCE) onStep(translationX > 0 ? 1 : -1);
    });
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View ref={area} style={styles.deck}>
        {cards.map((card, place) => {
          const item = { index: place, animatedIndex };
          return (
            <Layer key={place} isOnTop={place === index} style={{ zIndex: cards.length - place }}>
              <Header {...item}>{renderHeader(card)}</Header>
              <Card {...item}>{renderCard(card)}</Card>
              <Footer {...item}>{renderFooter(card)}</Footer>
            </Layer>
          );
        })}
      </View>
    </GestureDetector>
  );
}

interface LayerProps {
  isOnTop: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fingers, keys and screen readers reach only the card on top. */
function Layer({ isOnTop, style, children }: LayerProps) {
  const view = useRef<View>(null);
  useEffect(() => setInert(view.current, !isOnTop), [isOnTop]);
  return (
    <View
      ref={view}
      aria-hidden={!isOnTop}
      pointerEvents={isOnTop ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
    </View>
  );
}

interface ItemProps {
  index: number;
  /** The index of the card on top; a fraction while the deck moves. */
  animatedIndex: SharedValue<number>;
  children: ReactNode;
}

/** What a property is while its card waits, lies on top, and has passed by `reach` cards. */
function follow(passed: number, reach: number, values: [number, number, number]) {
  'worklet';
  return interpolate(passed, [-reach, 0, reach], values, 'clamp');
}

function Header({ index, animatedIndex, children }: ItemProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: follow(animatedIndex.get() - index, 0.5, [0, 1, 0]),
  }));
  return <Animated.View style={fading}>{children}</Animated.View>;
}

function Card({ index, animatedIndex, children }: ItemProps) {
  const { width } = useFrame();
  const motion = useAnimatedStyle(() => {
    const passed = animatedIndex.get() - index;
    return {
      transform: [
        { translateX: follow(passed, 1, [0, 0, 1.5 * width]) },
        { rotate: `${follow(passed, 1, [-3, 0, 30])}deg` },
      ],
    };
  });
  const tint = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(animatedIndex.get() - index, [-1, 0, 1], CARD_COLORS),
  }));
  const fading = useAnimatedStyle(() => ({
    opacity: follow(animatedIndex.get() - index, 1, [0, 1, 0]),
  }));
  return (
    <Animated.View style={[styles.card, motion]}>
      <Animated.View style={[styles.surface, tint]} />
      <Animated.View style={[styles.content, fading]}>{children}</Animated.View>
    </Animated.View>
  );
}

function Footer({ index, animatedIndex, children }: ItemProps) {
  const motion = useAnimatedStyle(() => {
    const passed = animatedIndex.get() - index;
    return {
      opacity: follow(passed, 0.5, [0, 1, 0]),
      transform: [{ translateY: follow(passed, 0.5, [FOOTER_HEIGHT, 0, FOOTER_HEIGHT]) }],
    };
  });
  return <Animated.View style={[styles.footer, motion]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  deck: {
    flexGrow: 1,
    minHeight: HEADER_HEIGHT + LOWEST_CARD + FOOTER_HEIGHT,
    overflow: 'hidden',
  },
  card: { flexShrink: 1, height: CARD_HEIGHT + EXTRA_CARD_HEIGHT, marginHorizontal: 24 },
  content: { flex: 1 },
  surface: { ...StyleSheet.absoluteFill, bottom: EXTRA_CARD_HEIGHT, borderRadius: 12 },
  footer: { marginTop: 'auto' },
});
