import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { logger } from '@/services/debugLogger';
import { getStore } from '@/store/access';
import type { AppStore } from '@/store/makeStore';

import { HOSTING_TABS, isHomeTab, toTab } from './homeTabs';
import type { Navigate, NoParams, Params, ParamsOf } from './routeParams';
import { ScreenTracker } from './screenTracker';

type Dispatch = AppStore['dispatch'];
/** Shows a screen, and does nothing else. A return keeps what the screen had. */
export type Show = (screen: string, params?: object, isReturn?: boolean) => void;

/** Starts the loads of a screen before it opens. True: it has started none, since all is there or it is too early. */
export type PrefetchStep = (dispatch: Dispatch, params?: Params) => boolean | void;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const prefetchSteps = new Map<string, PrefetchStep>();
/** Features bring their steps with their screens; the root hands them over at start. */
export const registerPrefetch = (screen: string, step: PrefetchStep) =>
  void prefetchSteps.set(screen, step);

/** Answers true when no load was started. */
export function fetchInitialScreenData(dispatch: Dispatch, screen: string, params?: Params) {
  const step = prefetchSteps.get(screen);
  return !step || step(dispatch, params) === true;
}

/** Their parameters name the screen inside them: kept, they would open it again. */
const CONTAINERS: readonly unknown[] = [
  Routes.DASHBOARD,
  OnboardingRoutes.ONBOARDING_CONTAINER,
  ...Object.values(HOSTING_TABS),
];

/**
 * Opens the screen with these parameters and no others, in its place if it is in the stack. A return only adds them to
 * what the screen has there. A tab that isn't among the routes `withinReach` is opened through the dashboard.
 */
export function navigateAction(
  name: string,
  params: object | undefined,
  withinReach: string[],
  isReturn = false,
) {
  const merge = isReturn && !CONTAINERS.includes(name);
  if (withinReach.includes(name) || !isHomeTab(name))
    return CommonActions.navigate(name, params, { pop: true, merge });
  const tab = toTab(name, params, selectAppCountry(getStore().getState()), merge);
  return CommonActions.navigate(Routes.DASHBOARD, tab, { pop: true });
}

/** The routes of every navigator around the screen in sight. */
const routesAround = (state?: NavigationState | PartialState<NavigationState>): string[] =>
  state
    ? [...(state.routeNames ?? []), ...routesAround(state.routes[state.index ?? 0]?.state)]
    : [];

// Until the container has mounted its navigators, all of this does nothing.

const show: Show = (name, params, isReturn = !params) => {
  if (!navigationRef.isReady()) return;
  const withinReach = routesAround(navigationRef.getRootState());
  navigationRef.dispatch(navigateAction(name, params, withinReach, isReturn));
};
const ended = new Set<string>();
const reset = (state: PartialState<NavigationState>) => {
  if (!navigationRef.isReady()) return;
  for (const { key } of navigationRef.getRootState()?.routes ?? []) ended.add(key);
  navigationRef.reset(state);
};
/** A reset has taken the screen away for good. Only the browser's Back still brings it. */
export const hasEnded = ({ key }: { key: string }) => ended.has(key);
const getCurrentRoute = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

interface Opening {
  /** Without it nothing is loaded ahead. */
  dispatch?: Dispatch;
  navigate?: Show;
  screenDataFetch?: () => void;
  /** The parameters are a result for the screen, if it is in the stack. Unless told, only none at all are a return. */
  isReturn?: boolean;
}

/** `navigateToScreen` for names and parameters that the compiler can't know, such as those of a link. */
export function navigateUnchecked({
  dispatch,
  navigate = show,
  screen,
  params,
  screenDataFetch,
  isReturn = !params,
}: Opening & { screen: string; params?: object }) {
  logger.log(`🚀 Navigating to screen ${screen}`);
  ScreenTracker.currentScreen = screen;
  const hasStepLoaded = !!dispatch && !fetchInitialScreenData(dispatch, screen, { ...params });
  screenDataFetch?.();
  navigate(screen, { isFetchTriggered: hasStepLoaded || !!screenDataFetch, ...params }, isReturn);
}

type Target<Name extends RouteName> = { screen: Name } & (NoParams extends ParamsOf<Name>
  ? { params?: ParamsOf<Name> }
  : { params: ParamsOf<Name> });

/** The one way to open a screen from code: remembers it and loads its data ahead. @alias */
export const navigateToScreen: <Name extends RouteName>(opening: Opening & Target<Name>) => void =
  navigateUnchecked;

const navigate: Navigate = (screen, ...[params]) => show(screen, params);

/** For code outside React. Screens have `useAppNavigation`. */
export const navigation = { navigate, reset, getCurrentRoute, navigateToScreen };

export const resetToErrorFallbackScreen = () =>
  reset({ index: 0, routes: [{ name: Routes.ERROR_FALLBACK }] });

export const getAreScreensInStack = (routes: readonly { name: string }[], names: string[]) =>
  routes.some(({ name }) => names.includes(name));
