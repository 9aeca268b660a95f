import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import {
  navigation as rootNavigation,
  navigateUnchecked,
  navigationRef,
} from '@/app/navigation/navigation';
import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import { type RouteName, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logger } from '@/services/debugLogger';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';

import type { NavigateToKYCScreen, OnboardingScreenContext, ScreenConfigs } from './step';

const leave = () => {
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else rootNavigation.reset({ routes: [{ name: Routes.DASHBOARD }] });
};

/** Leads from step to step as the configuration says. A step may call on after it has stored new facts. */
export function useStepNavigation(configs: ScreenConfigs) {
  const dispatch = useAppDispatch();
  const context: OnboardingScreenContext = {
    strings: useTranslations().drawer_and_flow_screen,
    social_signin: useSocialSignIn(),
    emailVerified: useAppSelector((state) => getProfile(state).emailVerified),
  };
  const latest = useRef(context);
  useEffect(() => {
    latest.current = context;
  });

  const getConfig = (routeName: RouteName) => configs[routeName]?.(context);

  const getNavigate =
    (routeName: RouteName, navigation: NavigationProp<ParamListBase>): NavigateToKYCScreen =>
    ({ isPreviousScreen = false, navScreenProps = {} } = {}) => {
      const config = configs[routeName]?.({ ...latest.current, ...navScreenProps });
      if (!config) {
        logger.log(`No function found for ${routeName}`);
        return;
      }
      const screen = isPreviousScreen ? config.previousScreen : config.nextScreen;
      if (isPreviousScreen && config.initial) leave();
      else if (screen)
        navigateUnchecked({
          dispatch,
          screen,
          params: { ...navScreenProps, isPreviousScreen },
          // A step that is open already isn't opened twice.
          navigate: (name, params) => navigation.navigate(name, params, { pop: true }),
        });
    };

  return { getConfig, getNavigate };
}
