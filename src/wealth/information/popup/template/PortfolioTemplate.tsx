/*
 * Turns the server's list of widgets into a scrolling page and keeps the tab bar in step with the
 * scroll position. Layout callbacks write their measures to refs, which causes no render.
 * Scrolling and tab presses read them through `placeOf` and `follow`, which picks the tab with
 * `tabAt` and animates `selectedIndex` towards it. The offset also goes to the caller through
 * `offsetY`.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { makeStyles } from '@/ui/theme/useTheme';
import { addComponentToTemplate } from '@/wealth/information/template-widgets/addComponentToTemplate';
import { TabBarWidget } from '@/wealth/information/template-widgets/TabBarWidget';
import type { WidgetConfig } from '@/wealth/information/template-widgets/widget.types';

import { tabAt } from './tabAt';

/**
 * Both the height given to the bar and what `placeOf` subtracts, so that a section comes to rest
 * just below the bar. The two must stay equal.
 */
const BAR_HEIGHT = 44;

interface PortfolioTemplateProps {
  portfolioType: string;
  template: readonly WidgetConfig[];
  /** Is told how far the page has scrolled. */
  offsetY: SharedValue<number>;
  /** Of the portfolio's name. */
  onHeaderWidgetLayout: (event: LayoutChangeEvent) => void;
  /** A widget leaves for another screen. */
  onDismiss: (isDone: boolean) => void;
}

/** The page about a portfolio as the server describes it. The bar of its tabs stays in sight. */
export function PortfolioTemplate({
  portfolioType,
  template,
  offsetY,
  onHeaderWidgetLayout,
  onDismiss,
}: PortfolioTemplateProps) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  // Made once, or the widgets would forget what is open.
  const [components] = useState(() => addComponentToTemplate(template, onDismiss));
  // The first tab widget supplies the labels. Without one there are no tabs, and `follow` stays at
  // index 0.
  const tabs = template.find(({ type }) => type === 'TAB_WIDGET')?.content ?? [];
  const selectedIndex = useSharedValue(0);
  const top = useRef(0);
  // By tab, as the widgets report them, and counted from `top`.
  const places = useRef<number[]>([]);
  const heights = useRef({ page: 0, content: 0 });
  const pressed = useRef(0);

  // It is -1 when the template has no tab bar, and then no child is made sticky.
  const bar = components.findIndex((component) => component === TabBarWidget);
  // With `top` at 500 and a section 200 further down, the page scrolls to 500 + 200 - 44 = 656. A
  // section that hasn't been measured counts as 0.
  const placeOf = (index: number) => top.current + (places.current[index] ?? 0) - BAR_HEIGHT;
  const follow = (offset: number) => {
    const { page, content } = heights.current;
    const index = tabAt(
      offset,
      content - page,
      tabs.map((_, tab) => placeOf(tab)),
      pressed.current,
    );
    // Once the value has arrived at the index, further scroll events start no animation.
    if (selectedIndex.get() !== index) selectedIndex.set(withTiming(index));
  };
  return (
    <ScrollView
      ref={scroll}
      stickyHeaderIndices={bar < 0 ? undefined : [bar]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        offsetY.set(contentOffset.y);
        follow(contentOffset.y);
      }}
      onLayout={({ nativeEvent }) => {
        heights.current.page = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, height) => {
        heights.current.content = height;
      }}
    >
      {components.map((Component, index) =>
        index === bar ? (
          <View key={index} style={styles.bar}>
            <TabBarWidget
              tabLabels={tabs.map(({ header }) => header?.title ?? '')}
              selectedIndex={selectedIndex}
              height={BAR_HEIGHT}
              onTabPress={(tab) => {
                // Has to be set before `follow`, which passes it on to `tabAt`. `follow` is called
                // here as well because a page too short to scroll sends no scroll event, and the
                // bar would not move.
                pressed.current = tab;
                follow(offsetY.get());
                scroll.current?.scrollTo({ y: placeOf(tab), animated: true });
              }}
            />
          </View>
        ) : (
          <View
            key={index}
            onLayout={({ nativeEvent }) => {
              // The widget right after the bar holds the sections, so its place is the origin for
              // theirs.
              if (index === bar + 1) top.current = nativeEvent.layout.y;
            }}
          >
            <Component
              portfolioType={portfolioType}
              onHeaderWidgetLayout={onHeaderWidgetLayout}
              setTabSectionYCoordinates={(tab, y) => {
                places.current[tab] = y;
              }}
            />
          </View>
        ),
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  bar: { backgroundColor: colors.materialSurfaceBright },
}));
