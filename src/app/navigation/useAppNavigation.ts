import {
  CommonActions,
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

const routesAround = (navigator?: Navigator): string[] =>
  navigator ? [...navigator.getState().routeNames, ...routesAround(navigator.getParent())] : [];

/** A screen's navigation. Its ways to open a screen check the parameters, remember the screen and load ahead. */
export function useAppNavigation() {
  const dispatch = useAppDispatch();
  const own = useNavigation<Navigator>();
  const ownKey = use(NavigationRouteContext)?.key;
  const open =
    (navigate: Show): Navigate =>
    (screen, ...[params]) =>
      navigateUnchecked({ dispatch, navigate, screen, params });
  const ways = {
    /** Back to the screen if it is in the stack, with merged parameters; else on top. Opens tabs from anywhere. */
    navigate: open((screen, params) =>
      own.dispatch(navigateAction(screen, params, routesAround(own))),
    ),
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
    pop: (count?: number) =>
      own.dispatch(({ routes, key }) => {
        const isCovered = routes.at(-1)?.name === Routes.NO_INTERNET_CONNECTION;
        const top = isCovered ? { target: key, source: routes.at(-2)?.key } : {};
        return { ...StackActions.pop(count), ...top };
      }),
    /** The same for one screen. The notice itself closes as any other does. */
    goBack: () =>
      own.dispatch(({ routes, key }) => {
        const top = routes.at(-1);
        const isCovered = top?.name === Routes.NO_INTERNET_CONNECTION && top.key !== ownKey;
        return isCovered
          ? { ...StackActions.pop(), target: key, source: routes.at(-2)?.key }
          : CommonActions.goBack();
      }),
    /** In place of all screens, which a browser's Back then doesn't open again. */
    reset: navigation.reset,
  };
  return Object.assign({}, own as Omit<Navigator, keyof typeof ways>, ways);
}
