import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

import { useAppState } from '@/services/useAppState';

/** Whether the customer can see the screen that this stands in; outside of screens only the app counts. */
export function useIsOnScreen() {
  const navigation = use(NavigationContext);
  const isFocused = useSyncExternalStore(
    (onChange) => {
      const removers = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => removers.forEach((remove) => remove?.());
    },
    () => navigation?.isFocused() ?? true,
  );
  return useAppState() === 'active' && isFocused;
}
