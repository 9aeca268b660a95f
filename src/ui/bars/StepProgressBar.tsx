/*
 * Draws progress through a known number of steps as a filled track with one dot for each step.
 * Fill and dots are both worked out from `step` and `totalSteps` on each render, so no state is
 * kept here. The outer view is a single accessible element that carries the numbers.
 */
import { View } from 'react-native';

import { createIcon } from '@/forms-charts/icons/createIcon';
import { addPackage } from '@/ui/testIds';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const stepProgressTestIDs = addPackage({
  CONTAINER: 'BAR_CONTAINER',
  BAR_TRACK: 'BAR_TRACK',
  PROGRESS_TRACK: 'PROGRESS_TRACK',
  INACTIVE_STEP: 'INACTIVE_STEP_',
  ACTIVE_STEP: 'ACTIVE_STEP_',
});

const ProgressCircleTicks = createIcon('M3 0A3 3 0 0 1 3 6A3 3 0 0 1 3 0Z', {
  box: 6,
  color: 'etcWhiteFixed',
});

interface StepProgressBarProps {
  'aria-label': string;
  /** Steps that are done. */
  step: number;
  /**
   * Must be above zero, since the width of the fill is divided by it. Step 2 of 5 fills 40%.
   */
  totalSteps: number;
}

/** A bar with a dot for each step. */
export function StepProgressBar({ 'aria-label': label, step, totalSteps }: StepProgressBarProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={step}
      testID={stepProgressTestIDs.CONTAINER}
    >
      <View testID={stepProgressTestIDs.BAR_TRACK} style={styles.track}>
        <View
          testID={stepProgressTestIDs.PROGRESS_TRACK}
          style={[styles.fill, { width: `${(100 * step) / totalSteps}%` }]}
        />
        {Array.from({ length: totalSteps }, (_, index) => {
          // The index counts from 0, so with `step` 2 the dots at 0 and 1 are done, while their
          // test identifiers end in 1 and 2.
          const isDone = index < step;
          const { ACTIVE_STEP, INACTIVE_STEP } = stepProgressTestIDs;
          return (
            <View
              key={index}
              testID={`${isDone ? ACTIVE_STEP : INACTIVE_STEP}${index + 1}`}
              style={styles.step}
            >
              <ProgressCircleTicks
                color={isDone ? colors.primaryOnPrimary : colors.neutralOutline}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Steps share the row equally and hold their dot at the right end, so the fill ends just past the
 * last dot that is done. The fill is absolute to take no room from the steps.
 */
const useStyles = makeStyles(({ colors, radius }) => ({
  track: {
    height: 12,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: radius.max,
    backgroundColor: colors.neutralContainerHigh,
  },
  fill: {
    position: 'absolute',
    height: '100%',
    borderRadius: radius.max,
    backgroundColor: colors.primaryPrimary,
  },
  step: { flex: 1, alignItems: 'flex-end', paddingRight: 3 },
}));
