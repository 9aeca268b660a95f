import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ExitHandler } from '@/app/errors/ExitHandler';
import { HelpIconButton } from '@/auth/login/help/HelpIconButton';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTheme } from '@/ui/theme/useTheme';

import type { NavigateToKYCScreen, OnboardingScreenConfig } from './step';

interface StepPageProps {
  config?: OnboardingScreenConfig;
  navigateToKYCScreen: NavigateToKYCScreen;
  children: ReactNode;
}

/** A step below its header. */
export function StepPage({ config = {}, navigateToKYCScreen, children }: StepPageProps) {
  const { title, subtitle, previousScreen, hideHelpIcon } = config;
  const { colors } = useTheme();
  const goBack = () => {
    navigateToKYCScreen({ isPreviousScreen: true });
    return true;
  };
  useBackHandler(goBack, Boolean(previousScreen));
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      {!previousScreen && <ExitHandler />}
      <ZelTopBar
        variant="boldTitle"
        title={title}
        subTitle={title ? subtitle : undefined}
        onBackPress={previousScreen ? goBack : undefined}
        rightComponent={!hideHelpIcon && <HelpIconButton isFLoating={false} />}
      />
      {children}
    </View>
  );
}
