import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';

import { useAppDispatch } from '@/store/hooks';

import { navigateAction, navigateUnchecked, type Show } from './navigation';
import type { Navigate } from './routeParams';

type Navigator = NavigationProp<ParamListBase>;

const routesAround = (navigator?: Navigator): string[] =>
  navigator ? [...navigator.getState().routeNames, ...routesAround(navigator.getParent())] : [];

/** A screen's navigation. Its ways to open a screen check the parameters, remember the screen and load ahead. */
export function useAppNavigation() {
  const dispatch = useAppDispatch();
  const own = useNavigation<Navigator>();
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
    replace: open((screen, params) => own.dispatch(StackActions.replace(screen, params))),
    pop: (count?: number) => own.dispatch(StackActions.pop(count)),
  };
  return Object.assign({}, own as Omit<Navigator, keyof typeof ways>, ways);
}
