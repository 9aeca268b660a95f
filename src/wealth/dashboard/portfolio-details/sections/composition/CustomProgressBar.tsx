/*
 * Lays out a row in shares of 0.27, 0.48 and 0.25, which add up to the full width, so that the
 * bars of stacked rows line up whatever their titles. The percentage is parsed once and then used
 * twice, clamped for the bar and as it is for the figure.
 */
import { View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ COMPOSITIONS: 'compositions' });

interface CustomProgressBarProps {
  compositionTitle: string;
  compositionPercentage: number | string;
  progressBarColor: string;
}

/** One share of a portfolio: name, bar and percentage. */
export function CustomProgressBar({
  compositionTitle,
  compositionPercentage,
  progressBarColor,
}: CustomProgressBarProps) {
  const styles = useStyles();
  // Numbers and strings take the same path: 12.5 and '12.5%' both give 12.5, and text that doesn't
  // start with a number gives NaN.
  const percentage = Number.parseFloat(String(compositionPercentage));
  // NaN fails the comparison, so it leaves the bar empty beside a dash. 104.26 fills the bar to
  // 100 but still reads 104.3%.
  const filled = percentage > 0 ? Math.min(percentage, 100) : 0;
  return (
    <View style={styles.row}>
      <ZUITextView variant="Body2-Reg" style={styles.title} testID={testIds.COMPOSITIONS}>
        {compositionTitle}
      </ZUITextView>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${filled}%`, backgroundColor: progressBarColor }]} />
      </View>
      <ZUITextView variant="Sub3-Semi" style={styles.percentage}>
        {Number.isNaN(percentage) ? '-' : `${percentage.toFixed(1)}%`}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { flex: 0.27 },
  track: {
    flex: 0.48,
    height: 4,
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: colors.B06,
  },
  fill: { height: '100%', borderRadius: 50 },
  percentage: { flex: 0.25, textAlign: 'right', ...fonts.figures },
}));
