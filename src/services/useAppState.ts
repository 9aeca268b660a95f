import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** "active" while the app is in front. */
export const useAppState = () => useSyncExternalStore(subscribe, () => AppState.currentState);
