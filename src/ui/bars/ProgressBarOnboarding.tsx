/*
 * Shows a progress bar beside a button that reads out the current step and the total. The step
 * numbers are turned into a share for the bar, and a second share says where it starts when it is
 * to move. The `animate` ref is handed on to the bar and also read here, so both must find the
 * same value in it.
 */
import type { RefObject } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles, type PartialTheme } from '@/ui/theme/useTheme';

import { ProgressBar } from './ProgressBar';

const testIds = addPackage({
  PROGRESS_CONTAINER: 'progress_bar_container',
  PROGRESS_BUTTON: 'progress_button',
});

interface ProgressBarOnboardingProps {
  /** The current step, from 1. */
  step: number;
  /**
   * Has to be above 0, as both shares are divided by it.
   */
  totalSteps: number;
  /** Opens the list of steps. */
  onPress?: () => void;
  /** Whether the bar moves on from where the step before left it. */
  animate: RefObject<boolean>;
  /** 0 on the first step shown: the bar then starts empty. */
  fromProgress?: number;
  /** The steps can't be opened from here. */
  isBlockingFlow?: boolean;
  onProgressBarLayout?: (event: LayoutChangeEvent) => void;
  progressBarDefaultWidth?: number;
  theme?: PartialTheme;
  style?: StyleProp<ViewStyle>;
}

/** The strip on top of an onboarding screen: how far the customer has come. */
export function ProgressBarOnboarding({
  step,
  totalSteps,
  onPress,
  animate,
  fromProgress,
  isBlockingFlow = false,
  onProgressBarLayout,
  progressBarDefaultWidth,
  theme,
  style,
}: ProgressBarOnboardingProps) {
  const { onboarding_progress_bar: texts } = useTranslations();
  const styles = useStyles({ theme });
  // Counts the steps that are done, not the current one: step 3 of 8 gives 2/8 = 0.25, and the
  // last step gives 7/8, so the bar isn't full yet.
  const progress = (step - 1) / totalSteps;
  // Where the previous step stood: step 3 of 8 gives 1/8. On step 1 the -1 is raised to 0.
  const stepBefore = Math.max(step - 2, 0) / totalSteps;
  const text = interpolate(texts.step_of_text, { step, totalSteps });
  // `fromProgress` works as a switch: exactly 0 starts the bar empty, and any other number is
  // ignored in favour of the step before. The bar's label and the button share one text, so what
  // is heard matches what is seen.
  return (
    <View style={[styles.strip, style]}>
      <View testID={testIds.PROGRESS_CONTAINER} style={styles.bar}>
        <ProgressBar
          aria-label={text}
          progress={progress}
          initialProgress={startOf(animate, fromProgress === 0 ? 0 : stepBefore, progress)}
          animate={animate}
          defaultWidth={progressBarDefaultWidth}
          onLayout={onProgressBarLayout}
          theme={theme}
        />
      </View>
      <ZUITextButton
        testID={testIds.PROGRESS_BUTTON}
        size="medium"
        textVariant="HeaderSubtitle"
        theme={theme}
        icon={isBlockingFlow ? undefined : CaretRight}
        iconAlignment="right"
        containerStyle={styles.button}
        onPress={onPress}
      >
        {text}
      </ZUITextButton>
    </View>
  );
}

/**
 * A second name for the same component, for imports that use it.
 */
export { ProgressBarOnboarding as ZUIProgressBarOnboarding };

/**
 * Without movement the bar must start at its final share; starting from the step before would show
 * that place first and then jump. For step 3 of 8 it starts at 0.125 when moving and at 0.25 when
 * still.
 */
const startOf = (animate: RefObject<boolean>, moving: number, still: number) =>
  animate.current ? moving : still;

/**
 * `bar` is a row because the progress bar grows along its parent's main axis. It takes the width
 * that the button leaves.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.s6,
    backgroundColor: colors.B06,
  },
  bar: { flexGrow: 1, flexDirection: 'row' },
  button: { marginLeft: spacing.s6, paddingVertical: spacing.s3, paddingHorizontal: spacing.s4 },
}));
