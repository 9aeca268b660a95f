import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { startTransition, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/store/rootReducer';

type Navigation = NavigationProp<ParamListBase>;
type Follower = (state: RootState) => void;

interface Watch {
  followers: Set<Follower>;
  end: () => void;
}

/** One for each screen. A long list has hundreds of followers, of which the store and the navigator needn't know. */
const watches = new WeakMap<Navigation, Watch>();

/**
 * Tells of changes while the screen is in front. What has changed behind another one waits until this one is there.
 * Presses and scrolling go before prices.
 */
function watch(store: Store<RootState>, navigation: Navigation): Watch {
  const followers = new Set<Follower>();
  const tell = () => {
    if (!navigation.isFocused()) return;
    const state = store.getState();
    // React draws them together all the same. It warns of many updates in one transition.
    for (const follow of followers) startTransition(() => follow(state));
  };
  const removers = [store.subscribe(tell), navigation.addListener('focus', tell)];
  return { followers, end: () => removers.forEach((remove) => remove()) };
}

function followInFront(store: Store<RootState>, navigation: Navigation, follower: Follower) {
  const { followers, end } = watches.get(navigation) ?? watch(store, navigation);
  watches.set(navigation, { followers, end });
  followers.add(follower);
  return () => {
    followers.delete(follower);
    if (followers.size > 0) return;
    watches.delete(navigation);
    end();
  };
}

/**
 * Reads the store, and follows its changes while the screen is in front: behind another one they cost nothing. What
 * changed meanwhile is drawn right after the screen itself is back.
 */
export function useFocusedSelector<Selected>(
  selector: (state: RootState) => Selected,
  isEqual: (a: Selected, b: Selected) => boolean = Object.is,
): Selected {
  const store = useStore<RootState>();
  const navigation = useNavigation<Navigation>();
  const [state, setState] = useState(() => store.getState());
  const selected = selector(state);

  // The newest that was asked for, which may not be drawn yet. A price can go back before that.
  const asked = useRef({ selector, selected, isEqual });
  const follow = useCallback((current: RootState) => {
    const last = asked.current;
    const next = last.selector(current);
    if (last.isEqual(last.selected, next)) return;
    asked.current = { ...last, selected: next };
    setState(current);
  }, []);
  useEffect(() => followInFront(store, navigation, follow), [store, navigation, follow]);
  const ask = useEffectEvent(() => {
    asked.current = { selector, selected, isEqual };
    // The state may be older than what is asked for now.
    follow(store.getState());
  });
  useEffect(() => ask(), [selector, store]);
  return selected;
}
