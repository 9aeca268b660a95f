import { CommonActions } from '@react-navigation/native';

import {
  navigateToScreen,
  navigation,
  navigationRef,
  type Params,
} from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { automaticPrompt } from '@/services/biometrics/automaticPrompt';
import { getStore } from '@/store/access';

import { HOME_TABS } from './homeTabs';

const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
/** Empty until the navigator is there. */
export const getStack = () => getRootState()?.routes ?? [];

interface Target {
  name: string;
  params?: Params;
}

/** Where the app has the screen now: another region, or the other side of the login, may not have it at all. */
function locate({ name, params }: Target): Target {
  const tabs = HOME_TABS[selectAppCountry(getStore().getState())];
  const target = tabs.includes(name)
    ? { name: Routes.DASHBOARD, params: { screen: name, params } }
    : { name, params };
  const isThere = getRootState()?.routeNames.includes(target.name);
  return isThere ? target : { name: Routes.NOT_FOUND };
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
    const { dispatch } = getStore();
    if (!link.reset) {
      const open = (name: string, params?: Params) => {
        const target = locate({ name, params });
        navigation.navigate(target.name, target.params);
      };
      navigateToScreen({ dispatch, screen: link.payload, params: link.params, navigate: open });
      return;
    }
    const below = link.payload.routes.slice(0, -1);
    const top = link.payload.routes.at(-1);
    if (!top) return;
    const reset = (name: string, params?: Params) => {
      const target = locate({ name, params });
      replaceStack([...below.filter((route) => route.name !== target.name), target]);
    };
    navigateToScreen({ dispatch, screen: top.name, params: top.params, navigate: reset });
  }
}

export const DeeplinkNavigationService = new Service();
