import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether no other screen covers the one that this stands in. What stands outside of screens is always in front. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const removers = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => removers.forEach((remove) => remove?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
