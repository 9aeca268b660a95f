import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import { LANDING_EVENTS } from './events';

export interface Template {
  type: PortfolioType;
  title: string;
}

interface ChooseTemplateProps {
  templates: readonly Template[];
  selectedType: PortfolioType;
  insideDashboard: boolean;
  onPortfolioSelected: (type: PortfolioType) => void;
}

/** The portfolios of one family as tabs, to compare them without going back. */
export function ChooseTemplate({
  templates,
  selectedType,
  insideDashboard,
  onPortfolioSelected,
}: ChooseTemplateProps) {
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  // A part of the tab before it stays in view.
  const reveal = (index: number, animated: boolean) =>
    row.current?.scrollTo({ x: (places.current[index] ?? 0) - 64, animated });

  const onTabPress = (index: number) => {
    const type = templates[index]?.type;
    if (!type) return;
    onPortfolioSelected(type);
    reveal(index, true);
    logAnalytics(LANDING_EVENTS.sectionClick(type, type, insideDashboard));
  };
  const renderTab = ({ item, index }: { item: Template; index: number }) => {
    const isSelected = item.type === selectedType;
    return (
      <AnimatedRipple
        key={item.type}
        role="tab"
        aria-label={item.title}
        aria-selected={isSelected}
        throttleTime={0}
        style={[styles.tab, isSelected && styles.selected]}
        onLayout={({ nativeEvent }) => {
          places.current[index] = nativeEvent.layout.x;
          if (isSelected) reveal(index, false);
        }}
        onPress={() => onTabPress(index)}
      >
        <AppText variant="button1" color={isSelected ? 'N.1' : 'N.15'}>
          {item.title}
        </AppText>
      </AnimatedRipple>
    );
  };
  return (
    <ScrollView
      ref={row}
      role="tablist"
      {...arrowKeys('tab')}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {templates.map((item, index) => renderTab({ item, index }))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, backgroundColor: legacyColors.WHITE },
  tabs: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.xxxs,
    paddingVertical: spacing.xxs,
  },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radius.max,
  },
  selected: { backgroundColor: legacyColors.BG_DARK_BLUE },
});
