import { CommonActions } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';

/** Once a position has changed, the way back must not lead to the screen that showed it as it was. The home stays. */
export function useDropScreenBeneath() {
  const navigation = useAppNavigation();
  return () => {
    const state = navigation.getState();
    if (state.index < 2) return;
    const routes = state.routes.filter((_, index) => index !== state.index - 1);
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  };
}
