import { NavigationContext } from '@react-navigation/native';
import { startTransition, use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs whenever the customer comes back to the screen that this stands in, from another one or from outside the app. */
export function useOnReturn(handler: () => void, isEnabled = true) {
  const navigation = use(NavigationContext);
  const onReturn = useEffectEvent(handler);
  useEffect(() => {
    if (!isEnabled) return;
    const isInFront = () => navigation?.isFocused() ?? true;
    // A screen's first focus comes right after it is mounted, when it is loading already.
    let wasAway = !isInFront();
    const leave = () => {
      wasAway = true;
    };
    const arrive = () => {
      if (!wasAway || !isInFront()) return;
      wasAway = false;
      // The screen itself comes first.
      startTransition(onReturn);
    };
    const removers = [
      navigation?.addListener('blur', leave),
      navigation?.addListener('focus', arrive),
    ];
    // A system's dialog only makes the app "inactive".
    const app = AppState.addEventListener('change', (state) => {
      if (state === 'background') leave();
      else if (state === 'active') arrive();
    });
    return () => {
      removers.forEach((remove) => remove?.());
      app.remove();
    };
  }, [navigation, isEnabled]);
}
