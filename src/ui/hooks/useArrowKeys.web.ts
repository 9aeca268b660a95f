import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

import { useIsOnScreen } from './useIsOnScreen';

const steps: Partial<Record<string, 1 | -1>> = { ArrowLeft: -1, ArrowRight: 1 };

/** Turns pages with the left and right arrows, wherever the browser's focus is, unless `area` is covered. */
export function useArrowKeys(area: RefObject<View | null>, onStep: (step: 1 | -1) => void) {
  const isOnScreen = useIsOnScreen();
  const press = useEffectEvent((event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || event.defaultPrevented || event.ctrlKey || event.metaKey || event.altKey) return;
    const dialog = [...document.querySelectorAll('dialog[open]')].at(-1);
    if (dialog && !dialog.contains(area.current as unknown as Node)) return;
    event.preventDefault();
    onStep(step);
  });
  useEffect(() => {
    if (!isOnScreen) return;
    const listen = (event: KeyboardEvent) => press(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isOnScreen]);
}
