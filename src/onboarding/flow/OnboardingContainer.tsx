import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { VerifyEmailOTPSuccess } from '@/auth/signup/email/VerifyEmailOTPSuccess';
import { OnboardingIntroScreen } from '@/auth/signup/intro/OnboardingIntroScreen';
import { COUNTRIES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { selectUserFlag } from '@/store/user/selectors';

import { mobileComponents, mobileConfigs } from './mobileSteps';
import type { ComponentsMap, ScreenConfigs } from './step';
import { OnboardingScreenFooter } from './OnboardingScreenFooter';
import { StepPage } from './StepPage';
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
import { useStepNavigation } from './useStepNavigation';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Steps of guests that lie outside every flow; the first is for whoever comes without a step. */
const guestScreens = [
  { name: 'OnboardingIntro', component: OnboardingIntroScreen },
  { name: 'OnboardingEmailVerified', component: VerifyEmailOTPSuccess },
];

/** These stand beside the steps, not among them. */
const outside: RouteName[] = [
  OnboardingRoutes.ONBOARDING_CONTAINER,
  OnboardingRoutes.PRODUCT_WALKTHROUGH,
];

interface Flow {
  configs: ScreenConfigs;
  components: ComponentsMap;
}

function useFlow(isCustomer: boolean): Flow {
  const { appCountry } = useLocale();
  const product = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.ONBOARDING_ENTRY_PRODUCT),
  );
  if (isCustomer) return { configs: mobileConfigs, components: mobileComponents };
  if (appCountry === COUNTRIES.HK)
    return {
      configs: HK_WEALTH_UNAUTH_SCREEN_CONFIG,
      components: HK_WEALTH_UNAUTH_COMPONENTS_MAP,
    };
  if (appCountry === COUNTRIES.AU)
    return { configs: AU_TRADE_UNAUTH_SCREEN_CONFIG, components: AU_TRADE_UNAUTH_COMPONENTS_MAP };
  if (product === ProductEnum.ACTIVE_TRADING)
    return { configs: SG_TRADE_UNAUTH_SCREEN_CONFIG, components: SG_TRADE_UNAUTH_COMPONENTS_MAP };
  return { configs: SG_WEALTH_UNAUTH_SCREEN_CONFIG, components: SG_WEALTH_UNAUTH_COMPONENTS_MAP };
}

interface OnboardingContainerProps {
  /** Stands in for the steps that this version doesn't have yet. */
  unbuiltStep: ComponentType;
}

/** Opening an account, step by step. */
export function OnboardingContainer({ unbuiltStep }: OnboardingContainerProps) {
  const isCustomer = useAppSelector(getIsUserAuthenticated);
  const { configs, components } = useFlow(isCustomer);
  const { getConfig, getNavigate } = useStepNavigation(configs);
  const built: RouteName[] = components.map(({ sourceScreen }) => sourceScreen);
  const unbuilt = Object.values(OnboardingRoutes).filter(
    (name) => !built.includes(name) && !outside.includes(name),
  );
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      {!isCustomer && guestScreens.map((screen) => <Stack.Screen key={screen.name} {...screen} />)}
      {components.map(({ sourceScreen, component: Step }) => (
        <Stack.Screen key={sourceScreen} name={sourceScreen}>
          {({ route, navigation }) => {
            const navigateToKYCScreen = getNavigate(sourceScreen, navigation);
            return (
              <StepPage config={getConfig(sourceScreen)} navigateToKYCScreen={navigateToKYCScreen}>
                <Step
                  route={route}
                  navigateToKYCScreen={navigateToKYCScreen}
                  footer={OnboardingScreenFooter}
                />
              </StepPage>
            );
          }}
        </Stack.Screen>
      ))}
      {unbuilt.map((name) => (
        <Stack.Screen key={name} name={name} component={unbuiltStep} />
      ))}
    </Stack.Navigator>
  );
}
