import { CommonActions, StackActions } from '@react-navigation/native';

import { HOME_TABS, isHomeTab, toTab } from '@/app/navigation/homeTabs';
import { navigateUnchecked, navigationRef } from '@/app/navigation/navigation';
import type { Params } from '@/app/navigation/routeParams';
import { Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { automaticPrompt } from '@/services/biometrics/automaticPrompt';
import { getStore } from '@/store/access';

import { hasSameId, lacksId, namesForeignPage } from './linkableScreens';

const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
/** Empty until the navigator is there. */
export const getStack = () => getRootState()?.routes ?? [];
/** Logging in or out changes which there are. */
export const hasScreen = (name: string) => getRootState()?.routeNames.includes(name) ?? false;

interface Target {
  name: string;
  params?: object;
}

/** Where the app has the screen now: another region, or the other side of the login, may not have it at all. */
function locate({ name, params }: Target): Target {
  const country = selectAppCountry(getStore().getState());
  const isTab = HOME_TABS[country].includes(name);
  if (!isTab && hasScreen(name)) return { name, params };
  // Another region's tab, such as its home, may have a counterpart.
  const tab = isTab ? { screen: name, params } : isHomeTab(name) && toTab(name, params, country);
  return tab && hasScreen(Routes.DASHBOARD)
    ? { name: Routes.DASHBOARD, params: tab }
    : { name: Routes.NOT_FOUND };
}

/** Screens that are there already keep what they show. */
function replaceStack(targets: Target[]) {
  const state = getRootState();
  if (!state) return;
  const routes = targets.map((target) => ({
    ...state.routes.find(({ name }) => name === target.name),
    ...target,
  }));
  // The same stack with other screens: a browser's way back then leads to the one below.
  const reset = CommonActions.reset({ ...state, index: routes.length - 1, routes });
  navigationRef.dispatch({ ...reset, target: state.key });
}

/** A link says all that its screen needs: nothing of an earlier visit is merged in. */
function openOnTop({ name, params }: Target) {
  const inSight = getStack().at(-1);
  const isThere = inSight?.name === name && hasSameId(name, inSight.params, params);
  navigationRef.dispatch(
    isThere || name === Routes.DASHBOARD
      ? CommonActions.navigate(name, params, { pop: true })
      : StackActions.push(name, params),
  );
}

function open({ name, params }: Target, show: (target: Target) => void) {
  const leadsNowhere = lacksId(name, params) || namesForeignPage(name, params);
  navigateUnchecked({
    dispatch: getStore().dispatch,
    ...(leadsNowhere ? { screen: Routes.NOT_FOUND } : { screen: name, params }),
    navigate: (screen, all) => show(locate({ name: screen, params: all })),
  });
}

/** Either a screen on top of the others or, with `reset`, a stack in place of the present one. */
type DeeplinkNavigation =
  | { payload: string; params?: Params; reset?: false }
  | { payload: { index: number; routes: Target[] }; reset: true };

class Service {
  /** Holds back the prompt that the password screen opens by itself. */
  get preventAutoBiometrics() {
    return automaticPrompt.preventAutoBiometrics;
  }
  set preventAutoBiometrics(value: boolean) {
    automaticPrompt.preventAutoBiometrics = value;
  }

  setDeeplinkNavigation(link: DeeplinkNavigation) {
    if (!navigationRef.isReady()) return;
    if (!link.reset) {
      open({ name: link.payload, params: link.params }, openOnTop);
      return;
    }
    const below = link.payload.routes.slice(0, -1);
    const top = link.payload.routes.at(-1);
    if (top)
      open(top, (target) =>
        replaceStack([...below.filter(({ name }) => name !== target.name), target]),
      );
  }
}

export const DeeplinkNavigationService = new Service();
