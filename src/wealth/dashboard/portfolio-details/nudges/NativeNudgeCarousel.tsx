/*
 * Shows nudges in a paged row that moves by drag or by timer, and reports presses on them. Both
 * kinds of movement end in the same scroll handler, which derives the current card from the
 * offset, updates the indicator and so sets where the timer goes next. A single nudge gets no
 * copies, no scrolling and no indicator.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';

import { preFetchImage } from '@/app/links/brNavigate';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import type { PortfolioNudge } from '@/store/portfolio/records';
import { useInterval } from '@/ui/hooks/useInterval';
import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { addPackage } from '@/ui/testIds';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import { NativeNudge } from './NativeNudge';

const testIds = addPackage({ PAGINATOR: 'paginator' });

const AUTO_PLAY_INTERVAL = 3000;
const LABEL_LENGTH = 100;

interface NativeNudgeCarouselProps {
  nudges: readonly PortfolioNudge[];
  autoPlay: boolean;
  portfolioType: string;
  onPress: (nudge: PortfolioNudge) => void;
}

/**
 * Nudges, one at a time and round and round. A copy of the last stands before the first and one of the first behind
 * the last; come to rest on a copy, the row jumps unseen to the card itself.
 */
export function NativeNudgeCarousel({
  nudges,
  autoPlay,
  portfolioType,
  onPress,
}: NativeNudgeCarouselProps) {
  const { spacing } = useTheme();
  const { width } = useFrame();
  const row = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const progress = useSharedValue(0);
  // Reduced motion, a drag or focus inside the row each stop the timer.
  const isStill = useReducedMotion() || isHeld;
  const count = nudges.length;
  const isLooping = count > 1;
  // Nudges A, B and C become pages C, A, B, C, A, so a card stands one page further than its
  // index.
  const pages = isLooping ? [...nudges.slice(-1), ...nudges, ...nudges.slice(0, 1)] : nudges;

  // The card may equal the count: from index 2 of three the timer asks for card 3, which is page
  // 4, the copy of the first.
  const scrollTo = (card: number, animated: boolean) => {
    if (isLooping) row.current?.scrollTo({ x: (card + 1) * width, animated });
  };
  const follow = (offset: number) => {
    const page = Math.round(offset / width);
    // Offsets between two pages are ignored, with a tolerance of one for fractions, so nothing
    // changes until the row reaches a page.
    if (!isLooping || Math.abs(offset - page * width) > 1) return;
    // With three cards, page 0 gives card 2 and page 4 gives card 0. Neither equals page - 1, so
    // the row jumps to the card itself, where the two agree and no further jump follows.
    const card = (page - 1 + count) % count;
    if (card !== page - 1) scrollTo(card, false);
    setIndex(card);
    // Runs from 0 at the first card to 1 at the last; the count is above 1 here, so the divisor is
    // not zero.
    progress.set(withTiming(card / (count - 1)));
  };
  useInterval(
    () => scrollTo(index + 1, true),
    autoPlay && isLooping && !isStill ? AUTO_PLAY_INTERVAL : null,
  );

  const press = (nudge: PortfolioNudge) => {
    onPress(nudge);
    preFetchImage(nudge.nudgeContent?.imageUrl);
    // An empty title gives way to the subtitle, which a ?? would not do.
    const label = (nudge.nudgeTitle || nudge.nudgeSubTitle || '').slice(0, LABEL_LENGTH);
    logEvent(
      'portfolio_details_button_clicks',
      'carousel_card_click',
      numbered(label, portfolioType),
      'Carousel item click',
      'Carousel item clicked successfully',
    );
  };

  // A change of content size puts the row on the current card without animation. At the start this
  // moves it off the leading copy; later it corrects the offset for a new width, and Math.min
  // keeps the index within a shorter list.
  return (
    <View style={{ gap: spacing.s2 }} onFocus={() => setHeld(true)} onBlur={() => setHeld(false)}>
      <ScrollView
        ref={row}
        horizontal
        pagingEnabled
        scrollEnabled={isLooping}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={() => scrollTo(Math.min(index, count - 1), false)}
        // Not onMomentumScrollEnd: react-native-web never sends it.
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {pages.map((nudge, page) => {
          // Copies are hidden from screen readers and take no press, so a nudge is not announced
          // twice.
          const isCopy = isLooping && (page === 0 || page > count);
          return (
            <View key={page} aria-hidden={isCopy} style={{ width, paddingHorizontal: spacing.s4 }}>
              <NativeNudge {...nudge} onPress={isCopy ? undefined : () => press(nudge)} />
            </View>
          );
        })}
      </ScrollView>
      {isLooping && (
        <View testID={testIds.PAGINATOR}>
          <ScrollIndicator progress={progress} />
        </View>
      )}
    </View>
  );
}
