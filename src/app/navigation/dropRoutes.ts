import { CommonActions, type NavigationState } from '@react-navigation/native';

/** An action that takes the pages of a finished flow out of the stack, so that "back" skips them. */
export const dropRoutes =
  (...names: string[]) =>
  (state: NavigationState) => {
    const routes = state.routes.filter(({ name }) => !names.includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  };
