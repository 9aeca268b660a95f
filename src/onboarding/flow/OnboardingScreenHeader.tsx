import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { NavigationBar } from '@/ui/bars/NavigationBar';
import { ZUIProgressBarOnboarding } from '@/ui/bars/ProgressBarOnboarding';

import type { OnboardingProgress } from './drawer/getOverview';
import { testIDs } from './headerTestIds';
import type { OnboardingScreenConfig } from './step';
import { useStepBackKey } from './useStepBackKey';

export interface HeaderProps {
  activeScreenConfig?: OnboardingScreenConfig;
  backPress: () => void;
  helpPress?: () => void;
  toggleDrawer?: () => void;
}

export interface ProgressProps {
  progress?: OnboardingProgress;
  /** The number that the step before showed, from which the bar moves on. */
  fromProgress?: number;
  onProgressShown?: (step: number) => void;
}

/** A step's title with its way back, and below it how far the customer has come. */
export function OnboardingScreenHeader({
  activeScreenConfig: { title, previousScreen, hideHeaderIcon, hideHelpIcon } = {},
  progress: { stepsCompleted, totalSteps } = { stepsCompleted: 0, totalSteps: 0 },
  fromProgress = 0,
  onProgressShown,
  backPress,
  helpPress,
  toggleDrawer,
}: HeaderProps & ProgressProps) {
  const step = Math.min(stepsCompleted + 1, totalSteps);
  const [from] = useState(fromProgress);
  useEffect(() => onProgressShown?.(step), [onProgressShown, step]);
  useStepBackKey(previousScreen ? backPress : undefined);
  return (
    <View testID={testIDs.CONTAINER}>
      {Boolean(title) && (
        <NavigationBar
          title={title}
          showBackButton={Boolean(previousScreen)}
          goBack={backPress}
          actionComponent={
            !hideHelpIcon && <HelpIconButton isFLoating={false} onPress={helpPress} />
          }
        />
      )}
      {!hideHeaderIcon && totalSteps > 0 && (
        <ZUIProgressBarOnboarding
          step={step}
          totalSteps={totalSteps}
          animate={{ current: from < step }}
          fromProgress={from}
          onPress={toggleDrawer}
        />
      )}
    </View>
  );
}
