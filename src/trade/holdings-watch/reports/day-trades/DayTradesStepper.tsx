import { View } from 'react-native';

import { ic_lock as LockIcon } from '@/forms-charts/icons/ic_lock';
import { DayTradesStepperTestIDs as ids } from '@/trade/holdings-watch/testIDs';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface DayTradesStepperProps {
  tradeCount?: number;
  tradeLimit?: number;
  testID?: string;
}

/** A circle for each day trade that is allowed, and a lock after the last. The text above it says the same. */
export function DayTradesStepper({
  tradeCount,
  tradeLimit,
  testID = ids.CONTAINER,
}: DayTradesStepperProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  if (typeof tradeCount !== 'number' || typeof tradeLimit !== 'number') return null;
  const isLocked = tradeCount >= tradeLimit;
  return (
    <View aria-hidden testID={testID} style={styles.row}>
      {Array.from({ length: tradeLimit }, (_, index) => (
        <View
          key={index}
          aria-checked={index < tradeCount}
          testID={ids.STEP_DOT}
          style={[styles.dot, index < tradeCount && styles.used]}
        />
      ))}
      <View
        aria-checked={isLocked}
        testID={ids.STEP_DOT}
        style={[styles.dot, isLocked && styles.locked]}
      >
        <LockIcon
          color={isLocked ? colors.primaryOnPrimary : colors.primaryPrimary}
          testID={ids.LOCK_ICON}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  dot: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.primaryPrimary,
  },
  used: { backgroundColor: colors.primaryPrimary },
  locked: {
    borderColor: colors.systemCriticalCritical,
    backgroundColor: colors.systemCriticalCritical,
  },
}));
