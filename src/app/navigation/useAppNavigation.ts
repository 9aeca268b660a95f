import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';

import { useAppDispatch } from '@/store/hooks';

import { navigateToScreen, type Params } from './navigation';

/** A screen's navigation, whose `navigate` and `replace` remember the screen and load its data ahead. */
export function useAppNavigation() {
  const dispatch = useAppDispatch();
  const own = useNavigation<NavigationProp<ParamListBase>>();
  const open =
    (navigate: (screen: string, params?: Params) => void) => (screen: string, params?: Params) =>
      navigateToScreen({ dispatch, navigate, screen, params });
  return Object.assign({}, own, {
    navigate: open((screen, params) => own.navigate(screen, params)),
    replace: open((screen, params) => own.dispatch(StackActions.replace(screen, params))),
  });
}
