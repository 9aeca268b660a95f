import {
  createNavigationContainerRef,
  type ParamListBase,
  type PartialState,
  type NavigationState,
} from '@react-navigation/native';

import { Routes } from '@/constants/routes';
import { logger } from '@/services/debugLogger';
import type { AppStore } from '@/store/makeStore';

import { ScreenTracker } from './screenTracker';

type Dispatch = AppStore['dispatch'];
export type Params = Record<string, unknown>;
export type Navigate = (screen: string, params?: Params) => void;

/** Starts the loads of a screen before it opens. True: everything was there already. */
export type PrefetchStep = (dispatch: Dispatch, params?: Params) => boolean | void;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const prefetchSteps = new Map<string, PrefetchStep>();
/** Features bring their steps with their screens; the root hands them over at start. */
export const registerPrefetch = (screen: string, step: PrefetchStep) =>
  void prefetchSteps.set(screen, step);

export const fetchInitialScreenData = (dispatch: Dispatch, screen: string, params?: Params) =>
  prefetchSteps.get(screen)?.(dispatch, params);

// Until the container has mounted its navigators, all of this does nothing.

const navigate: Navigate = (name, params = {}) => {
  if (navigationRef.isReady()) navigationRef.navigate(name, params);
};
const reset = (state: PartialState<NavigationState>) => {
  if (navigationRef.isReady()) navigationRef.reset(state);
};
const getCurrentRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

interface NavigateToScreen {
  screen: string;
  params?: Params;
  /** Without it nothing is loaded ahead. */
  dispatch?: Dispatch;
  navigate?: Navigate;
  screenDataFetch?: () => void;
}

/** The one way to open a screen from code: remembers it and loads its data ahead. */
export function navigateToScreen({
  dispatch,
  navigate: open = navigate,
  screen,
  params,
  screenDataFetch,
}: NavigateToScreen) {
  logger.log(`🚀 Navigating to screen ${screen}`);
  ScreenTracker.currentScreen = screen;
  const isDataThere = dispatch ? fetchInitialScreenData(dispatch, screen, params) : false;
  screenDataFetch?.();
  open(screen, { isFetchTriggered: !isDataThere, ...params });
}

export const navigation = { navigate, reset, getCurrentRoute, navigateToScreen };

export const resetToErrorFallbackScreen = () =>
  reset({ index: 0, routes: [{ name: Routes.ERROR_FALLBACK }] });

interface RouteOfStack {
  name: string;
  params?: object;
}
export const getAreScreensInStack = (routes: RouteOfStack[], names: string[]) =>
  routes.some(({ name }) => names.includes(name));
export const getScreenParams = (routes: RouteOfStack[], screen: string) =>
  routes.find(({ name }) => name === screen)?.params;
