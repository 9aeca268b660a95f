/*
 * Draws a scrolling row of tabs with a line that follows the selected one. The page owns the
 * selection as a shared value, and a press is merely reported to it. Tabs report their places
 * through onLayout; once these are complete, the line is placed from them on the UI thread. When
 * the whole index or the scroll offset changes, a reaction calls back to the React side, which
 * recolours the label and scrolls the bar.
 */
import { memo, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useDelay } from '@/ui/hooks/useDelay';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { highlighterAt, offsetOfTab, type TabPlace } from './tabPlaces';
import { TabBarComponentTestIds } from './testIds';

/** Milliseconds after a change of the tab: its label is drawn anew first. */
const SCROLL_DELAY = 50;

/**
 * Both tabLabels and selectedIndex may be missing: without labels nothing is drawn, and without an
 * index the first tab counts as selected.
 */
interface TabBarWidgetProps {
  tabLabels?: readonly string[];
  /** The page moves it; it may stand between two tabs on its way. */
  selectedIndex?: SharedValue<number>;
  height?: number;
  onTabPress?: (index: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The bar above the sections of a page. The page decides which tab is selected. */
export const TabBarWidget = memo(function TabBarWidget({
  tabLabels = [],
  selectedIndex,
  height,
  onTabPress,
  onLayout,
}: TabBarWidgetProps) {
  const styles = useStyles();
  const { width: windowWidth } = useFrame();
  const bar = useRef<ScrollView>(null);
  // Collects places as they arrive, in whatever order. A ref is enough, since a single place needs
  // no new render.
  const measured = useRef<TabPlace[]>([]);
  // The finished list, kept as a shared value so that the worklets below can read it and run again
  // when it changes.
  const itemDimensionsList = useSharedValue<TabPlace[]>([]);
  const [highlighted, setHighlighted] = useState(0);
  const after = useDelay();

  // Publishes the places when the last one is in, so the line isn't reckoned from half a list.
  const measure = (index: number, { x, width }: TabPlace) => {
    measured.current[index] = { x, width };
    // Drops places left over from a time when there were more tabs.
    const tabs = measured.current.slice(0, tabLabels.length);
    // Counts filled slots, not the length: if the third tab reports first, the array has length 3
    // but one key, and nothing is published yet.
    if (Object.keys(tabs).length === tabLabels.length) itemDimensionsList.set(tabs);
  };
  // Runs on the React side, as it sets state and uses the ref of the ScrollView.
  const show = (index: number, offset: number) => {
    setHighlighted(index);
    after(SCROLL_DELAY, () => bar.current?.scrollTo({ x: offset, y: 0, animated: true }));
  };
  // The first function works out what matters on the UI thread, the second compares it with the
  // previous result, so most steps of a running animation cause no render.
  useAnimatedReaction(
    () => {
      // Between two tabs the lower one stays highlighted: 1.7 gives 1, and the next label takes
      // over when 2 is reached.
      const index = Math.trunc(selectedIndex?.get() ?? 0);
      return { index, offset: offsetOfTab(index, itemDimensionsList.get(), windowWidth) };
    },
    (now, before) => {
      // On the first run there is no earlier result, so show is called once at the start. The
      // offset is compared too, because it changes without the index when the places arrive or the
      // window gets another width.
      if (now.index !== before?.index || now.offset !== before.offset)
        scheduleOnRN(show, now.index, now.offset);
    },
    [selectedIndex, windowWidth],
  );
  // Unlike the label, the line uses the unrounded index and so glides between tabs. With fewer
  // than two measured tabs its width is 0.
  const line = useAnimatedStyle(() => {
    const { x, width } = highlighterAt(selectedIndex?.get() ?? 0, itemDimensionsList.get());
    return { left: x, width };
  });

  if (tabLabels.length === 0) return null;
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      {...arrowKeys('tab')}
      showsHorizontalScrollIndicator={false}
      testID={TabBarComponentTestIds.CONTAINER}
      onLayout={onLayout}
      style={[styles.bar, { height }]}
      contentContainerStyle={styles.tabs}
    >
      {tabLabels.map((label, index) => (
        <AnimatedRipple
          key={index}
          role="tab"
          aria-label={undefined}
          aria-selected={index === highlighted}
          throttleTime={0}
          testID={TabBarComponentTestIds.TAB_ITEM}
          onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout)}
          onPress={() => onTabPress?.(index)}
          style={styles.tab}
        >
          <ZUITextView
            variant="Label3-Wide"
            upperCase
            color={index === highlighted ? 'B01' : 'B07'}
            testID={TabBarComponentTestIds.TAB_LABEL}
          >
            {label}
          </ZUITextView>
        </AnimatedRipple>
      ))}
      <Animated.View
        testID={TabBarComponentTestIds.TAB_HIGHLIGHTER}
        style={[styles.highlighter, line]}
      />
    </ScrollView>
  );
});

/**
 * The line lies over the bottom edge of the content, and its left is measured in the same content
 * as the places of the tabs, so it scrolls along with them.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.B05 },
  tabs: { gap: spacing.s4, paddingHorizontal: spacing.s4 },
  tab: { minWidth: 60, alignItems: 'center', justifyContent: 'center' },
  highlighter: { position: 'absolute', bottom: 0, height: 1, backgroundColor: colors.B01 },
}));
