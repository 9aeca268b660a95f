/*
 * Draws a progress bar with the current balance at one end and the target at the other. Both
 * amounts arrive as plain numbers in dollars, and one computed percentage sets the width of the
 * bar as well as the value told to screen readers.
 */
import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { writeDollars } from './interestRules';

interface PendingProgressProps {
  balance: number;
  /**
   * The divisor of the progress, so it must be above 0.
   */
  eligibleBalance: number;
  title: string;
  testID?: string;
}

/** How far the dollars have come towards the balance that earns interest. */
export function PendingProgress({ balance, eligibleBalance, title, testID }: PendingProgressProps) {
  const styles = useStyles();
  // The share is held between 0 and 1, so a negative balance gives 0 and one beyond the target
  // gives 100. Rounding down keeps 100 for a target that is reached: 9,999.99 of 10,000 gives 99.
  const percent = Math.floor(100 * Math.min(1, Math.max(0, balance / eligibleBalance)));
  return (
    <View testID={testID} style={styles.block}>
      <TextView variant="Body-Bolder-Md">{title}</TextView>
      <View
        accessible
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
      <View style={styles.ends}>
        <TextView variant="Body-Bolder-Sm">{writeDollars(balance)}</TextView>
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
          {writeDollars(eligibleBalance)}
        </TextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  block: { alignSelf: 'stretch', gap: spacing.s2 },
  track: {
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.primaryContainerHigh,
  },
  fill: { height: '100%', borderRadius: 4, backgroundColor: colors.primaryPrimary },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
}));
