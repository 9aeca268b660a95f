/*
 * Draws a portfolio's composition as a coloured bar with a legend below. Both are made from the
 * same list in the same order, so a colour in the bar can be found again by its dot. The bar
 * doesn't measure itself: its width follows from the allocations and the `ratio` the caller works
 * out.
 */
import { View } from 'react-native';

import { getNumberWithPercentSign } from '@/localisation/amounts';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

/**
 * Every segment has this margin on its right, the last one too, so it has to be taken off the
 * available width before `ratio` is worked out. With a ratio of 3, shares of 60 and 40 take 180 +
 * 2 + 120 + 2 = 304.
 */
export const SEGMENT_GAP = 2;

interface ShowCompositionProps {
  /**
   * Allocations are percentage points, not fractions. An entry without `displayText` shows just
   * its percentage in the legend, with no stray space before it.
   */
  data?: readonly { color?: string; allocation: number; displayText?: string }[];
  isThemeDark?: boolean;
  /** Width of one percentage point. */
  ratio: number;
  heading: string;
}

/** A bar of shares. Its legend says the same in words. */
export function ShowComposition({ data = [], isThemeDark, ratio, heading }: ShowCompositionProps) {
  const styles = useStyles();
  // The keys are indexes, which suits views that hold no state. A single entry is both first and
  // last, so it is rounded at both ends.
  return (
    <ThemeScope isDark={isThemeDark}>
      <View style={styles.block}>
        <SummaryText variant="subtitle2" color="B03">
          {heading}
        </SummaryText>
        <View style={styles.bar}>
          {data.map(({ color, allocation }, index) => (
            <View
              key={index}
              style={[
                styles.segment,
                index === 0 && styles.first,
                index === data.length - 1 && styles.last,
                { width: ratio * allocation, backgroundColor: color },
              ]}
            />
          ))}
        </View>
        <View style={styles.legend}>
          {data.map(({ color, allocation, displayText }, index) => (
            <View key={index} style={styles.entry}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <SummaryText variant="caption1">
                {[displayText, getNumberWithPercentSign(allocation)].filter(Boolean).join(' ')}
              </SummaryText>
            </View>
          ))}
        </View>
      </View>
    </ThemeScope>
  );
}

/**
 * The end radius of 3 is half the bar's height of 6, which makes the ends semicircles.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s3 },
  bar: { flexDirection: 'row' },
  segment: { height: 6, marginRight: SEGMENT_GAP },
  first: { borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  last: { borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: spacing.s3,
    rowGap: spacing.s2,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
}));
