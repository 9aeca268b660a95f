import { getFocusedRouteNameFromRoute, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { hasEnded } from '@/app/navigation/navigation';
import { allStepsOf } from '@/constants/onboardingFlows';
import { useTranslations } from '@/localisation/context';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import {
  FlowContext,
  RefusalContext,
  useOnboardingSetting,
} from '@/shared/onboarding/useOnboardingSetting';
import { useAppSelector } from '@/store/hooks';
import {
  selectActiveOnboardingScreenRoute,
  selectIsLegacyOnboarding,
} from '@/store/user/onboardingSelectors';
import { NavigationBar } from '@/ui/bars/NavigationBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';

import { CustomerStep } from './CustomerStep';
import { customerSteps } from './customerSteps';
import { LegacyFlowBlockingModal } from './LegacyFlowBlockingModal';
import { getComponentsMap } from './mount';
import { StepStack } from './StepStack';
import { useProgressElsewhere } from './useProgressElsewhere';
import { useRunningFlow } from './useRunningFlow';

/** Opening an account, or adding a product to it, step by step. */
export function CustomerOnboarding() {
  const { colors } = useTheme();
  const { one_ovra_title } = useTranslations().drawer_and_flow_screen;
  const isLegacy = useAppSelector(selectIsLegacyOnboarding);
  const { flow, isReady, hasFailed, retry } = useRunningFlow();
  if (isLegacy) return <LegacyFlowBlockingModal />;
  if (!isReady)
    return (
      <View style={{ flex: 1, backgroundColor: colors.G01 }}>
        <NavigationBar title={one_ovra_title} showBackButton goBack={resetToDashboard} />
        {hasFailed ? <LoadFailed onRetry={retry} /> : <Loader />}
      </View>
    );
  return (
    <FlowContext value={flow}>
      <Steps />
    </FlowContext>
  );
}

function Steps() {
  const setting = useOnboardingSetting();
  const lookElsewhere = useProgressElsewhere(setting.flow);
  const [fromProgress, setFromProgress] = useState(0);
  const resetUploadDocumentsRef = useRef(false);
  const route = useRoute();
  const active = useAppSelector(selectActiveOnboardingScreenRoute);
  // A link names no step, and may come when none is left.
  const [hasStep] = useState(
    !hasEnded(route) && Boolean(active ?? getFocusedRouteNameFromRoute(route)),
  );
  useEffect(() => {
    if (!hasStep) resetToDashboard();
  }, [hasStep]);
  if (!hasStep) return <Loader />;
  const borrowed = allStepsOf(setting.flow).flatMap(({ routes }) => routes);
  return (
    <RefusalContext value={lookElsewhere}>
      <StepStack
        components={getComponentsMap(customerSteps, setting)}
        borrowed={active ? [...borrowed, active] : borrowed}
        initialRouteName={active}
      >
        {(screen) => (
          <CustomerStep
            {...screen}
            fromProgress={fromProgress}
            onProgressShown={setFromProgress}
            resetUploadDocumentsRef={resetUploadDocumentsRef}
          />
        )}
      </StepStack>
    </RefusalContext>
  );
}
