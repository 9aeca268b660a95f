import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { createContext, memo, type ReactNode, useContext, useMemo } from 'react';
import { createSelectorHook, Provider, type ReactReduxContextValue, useStore } from 'react-redux';

import type { RootState } from '@/store/rootReducer';

import { useFocusedSelector } from './useFocusedSelector';

interface RelayOptions {
  /** Nothing is passed on behind another screen; what changed meanwhile is, as soon as the screen is back. */
  focusAware: boolean;
  /** Only changes of this part are passed on. */
  selectorFn: (state: RootState) => unknown;
}

/** The store as a screen's price readers see it: told of what concerns them, and of nothing else. */
function relayOf(
  store: Store<RootState>,
  navigation: NavigationProp<ParamListBase>,
  { focusAware, selectorFn }: RelayOptions,
): Store<RootState> {
  const subscribe = (listener: () => void) => {
    let lastForwarded = selectorFn(store.getState());
    const forward = () => {
      const current = selectorFn(store.getState());
      if (current === lastForwarded || (focusAware && !navigation.isFocused())) return;
      lastForwarded = current;
      listener();
    };
    const leaveStore = store.subscribe(forward);
    const leaveNavigation = navigation.addListener('focus', forward);
    return () => {
      leaveStore();
      leaveNavigation();
    };
  };
  return { ...store, subscribe };
}

const selectAll = (state: RootState) => state;

function createTicksDataProvider() {
  const ScreenDataContext = createContext<ReactReduxContextValue<RootState> | null>(null);
  const useRelayedSelector = createSelectorHook(ScreenDataContext).withTypes<RootState>();

  const ScreenReduxDataProvider = memo(function ScreenReduxDataProvider({
    focusAware = true,
    selectorFn = selectAll,
    children,
  }: Partial<RelayOptions> & { children: ReactNode }) {
    const store = useStore<RootState>();
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    // Another relay would draw every reader again.
    const relay = useMemo(
      () => relayOf(store, navigation, { focusAware, selectorFn }),
      [store, navigation, focusAware, selectorFn],
    );
    return (
      <Provider store={relay} context={ScreenDataContext}>
        {children}
      </Provider>
    );
  });

  /** Reads through the screen's provider; without one it is `useFocusedSelector`. */
  function useScreenSelector<Selected>(
    selector: (state: RootState) => Selected,
  ): Selected | undefined {
    const isAvailable = useContext(ScreenDataContext) !== null;
    // Always the same one for a component: no provider comes or goes above it while it is there.
    const useChosenSelector = isAvailable ? useRelayedSelector : useFocusedSelector;
    return useChosenSelector(selector);
  }

  return { ScreenDataContext, ScreenReduxDataProvider, useScreenSelector };
}

export const { ScreenReduxDataProvider, useScreenSelector } = createTicksDataProvider();
