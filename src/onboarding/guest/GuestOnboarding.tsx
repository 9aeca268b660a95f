import { navigateUnchecked } from '@/app/navigation/navigation';
import { OnboardingIntroScreen, VerifyEmailOTPSuccess } from '@/auth/signup/steps';
import { COUNTRIES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { ic_trade } from '@/onboarding/flow/legacy/badges';
import { OnboardingScreenHeader as LegacyHeader } from '@/onboarding/flow/legacy/OnboardingScreenHeader';
import { OnboardingScreenHeader } from '@/onboarding/flow/OnboardingScreenHeader';
import type { ComponentsMap, ScreenConfigs } from '@/onboarding/flow/step';
import { type StepScreenProps, StepStack } from '@/onboarding/flow/StepStack';
import { useStepNavigation } from '@/onboarding/flow/useStepNavigation';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';

import { MigrationIntro } from './MigrationIntro';
import {
  AU_TRADE_UNAUTH_COMPONENTS_MAP,
  HK_WEALTH_UNAUTH_COMPONENTS_MAP,
  SG_TRADE_UNAUTH_COMPONENTS_MAP,
  SG_WEALTH_UNAUTH_COMPONENTS_MAP,
} from './unauthComponentsMaps';
import {
  AU_TRADE_UNAUTH_SCREEN_CONFIG,
  HK_WEALTH_UNAUTH_SCREEN_CONFIG,
  SG_TRADE_UNAUTH_SCREEN_CONFIG,
  SG_WEALTH_UNAUTH_SCREEN_CONFIG,
} from './unauthScreenConfigs';
import { useHalvexMigration } from './useHalvexMigration';

/** They lie outside every flow; the first is for whoever comes without a step. */
const guestScreens = [
  { name: 'OnboardingIntro', component: OnboardingIntroScreen },
  { name: 'OnboardingEmailVerified', component: VerifyEmailOTPSuccess },
];

/** Who has an account already may still verify its address. */
const SIGN_UP_STEPS: RouteName[] = [
  OnboardingRoutes.CHOOSE_SIGNUP_METHOD,
  OnboardingRoutes.CREATE_ACCOUNT,
  OnboardingRoutes.SIGN_UP,
];

function useFlow(): [ScreenConfigs, ComponentsMap] {
  const { appCountry } = useLocale();
  const product = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.ONBOARDING_ENTRY_PRODUCT),
  );
  if (appCountry === COUNTRIES.HK)
    return [HK_WEALTH_UNAUTH_SCREEN_CONFIG, HK_WEALTH_UNAUTH_COMPONENTS_MAP];
  if (appCountry === COUNTRIES.AU)
    return [AU_TRADE_UNAUTH_SCREEN_CONFIG, AU_TRADE_UNAUTH_COMPONENTS_MAP];
  if (product === ProductEnum.ACTIVE_TRADING)
    return [SG_TRADE_UNAUTH_SCREEN_CONFIG, SG_TRADE_UNAUTH_COMPONENTS_MAP];
  return [SG_WEALTH_UNAUTH_SCREEN_CONFIG, SG_WEALTH_UNAUTH_COMPONENTS_MAP];
}

/** The sign-up, up to the verified address. */
export function GuestOnboarding() {
  const [configs, components] = useFlow();
  return (
    <StepStack components={components} bare={guestScreens}>
      {(screen) => <GuestStep {...screen} configs={configs} />}
    </StepStack>
  );
}

function GuestStep({
  step: Step,
  route,
  navigation,
  configs,
}: StepScreenProps & { configs: ScreenConfigs }) {
  const dispatch = useAppDispatch();
  const isAustralia = useLocale().appCountry === COUNTRIES.AU;
  const isClosed = useHalvexMigration() && isAustralia && SIGN_UP_STEPS.includes(route.name);
  const { context, navigateToKYCScreen, ...presses } = useStepNavigation({
    routeName: route.name,
    getConfig: (facts) => configs[route.name]?.(facts),
    open: (screen, params) =>
      navigateUnchecked({
        dispatch,
        screen,
        params,
        // A step that is open already isn't opened twice.
        navigate: (name, arrival) =>
          navigation.navigate(name, arrival, {
            pop: true,
            merge: params.isPreviousScreen === true,
          }),
      }),
    leave: () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate(Routes.LOGIN)),
  });
  const config = configs[route.name]?.(context);
  const activeScreenConfig = isClosed ? { ...config, title: '' } : config;
  const header = { ...presses, activeScreenConfig };
  return (
    <>
      {isAustralia ? (
        <LegacyHeader {...header} icon={ic_trade} />
      ) : (
        <OnboardingScreenHeader {...header} />
      )}
      {isClosed ? (
        <MigrationIntro />
      ) : (
        <Step
          route={route}
          navigateToKYCScreen={navigateToKYCScreen}
          footer={OnboardingScreenFooter}
        />
      )}
    </>
  );
}
