import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';

import { Routes } from '@/constants/routes';
import { useAppDispatch } from '@/store/hooks';

import { navigateAction, navigateUnchecked, navigation, type Show } from './navigation';
import type { Navigate } from './routeParams';

type Navigator = NavigationProp<ParamListBase>;

/** Those in which a screen stands, the innermost first. */
const around = (navigator?: Navigator): Navigator[] =>
  navigator ? [navigator, ...around(navigator.getParent())] : [];

/** A screen's navigation. Its ways to open a screen check the parameters, remember the screen and load ahead. */
export function useAppNavigation() {
  const dispatch = useAppDispatch();
  const own = useNavigation<Navigator>();
  const ownKey = use(NavigationRouteContext)?.key;
  const open =
    (navigate: Show, isReturn?: boolean): Navigate =>
    (screen, ...[params]) =>
      navigateUnchecked({ dispatch, navigate, screen, params, isReturn });
  const go: Show = (screen, params, isReturn) =>
    own.dispatch(
      navigateAction(
        screen,
        params,
        around(own).flatMap((navigator) => navigator.getState().routeNames),
        isReturn,
      ),
    );
  const close = (action: NavigationAction, count?: number) => {
    // On its first screen a navigator leaves it to the one around it.
    const states = around(own).map((navigator) => navigator.getState());
    const { routes, key } = states.find(({ index }) => index > 0) ?? own.getState();
    const top = routes.at(-1);
    const isCovered = top?.name === Routes.NO_INTERNET_CONNECTION && top.key !== ownKey;
    own.dispatch(
      isCovered ? { ...StackActions.pop(count), target: key, source: routes.at(-2)?.key } : action,
    );
  };
  const ways = {
    /**
     * Opens the screen with these parameters alone: on top, or in its place if it is in the stack. Without any, it goes
     * back to it as it was. Opens tabs from anywhere.
     */
    navigate: open(go),
    /** Back to the screen with a result, beside the parameters that it has there. */
    returnTo: open(go, true),
    /** On top, also of its own kind. */
    push: open((screen, params) => own.dispatch(StackActions.push(screen, params))),
    /** Takes the place on top; under the notice of a lost connection, the screen's own. */
    replace: open((screen, params) =>
      own.dispatch(({ routes, key }) => {
        const isCovered = routes.at(-1)?.name === Routes.NO_INTERNET_CONNECTION;
        const isThere = routes.some((route) => route.key === ownKey);
        const target = isCovered && isThere ? key : undefined;
        return { ...StackActions.replace(screen, params), target };
      }),
    ),
    /** Closes the screens on top; those under the notice of a lost connection, which stays. */
    pop: (count?: number) => close(StackActions.pop(count), count),
    /** The same for one screen. The notice itself closes as any other does. */
    goBack: () => close(CommonActions.goBack()),
    /** In place of all screens, which a browser's Back then doesn't open again. */
    reset: navigation.reset,
  };
  return Object.assign({}, own as Omit<Navigator, keyof typeof ways>, ways);
}
