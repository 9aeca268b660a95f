import { useNavigation } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent } from 'react';

/** Runs each time that the customer comes back to the screen. Unlike a focus effect, not when the handler changes. */
export function useOnFocus(handler: () => void) {
  const navigation = useNavigation();
  const onFocus = useEffectEvent(handler);
  // The screen itself comes first.
  useEffect(
    () => navigation.addListener('focus', () => startTransition(() => onFocus())),
    [navigation],
  );
}
