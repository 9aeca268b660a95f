import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { getPhoneLocale } from '@/platform/phoneLocale';
import { useIsOnScreen } from '@/ui/hooks/useIsOnScreen';

import { deleteStroke, numpadValues } from './numpadKeys';

const KEYS = [...numpadValues, ','];
const EDITABLE = 'input, textarea, select, [contenteditable]';

/** Quantities and prices have three decimals too, so a browser whose own numbers have a decimal comma keeps to it. */
const hasDecimalComma = () => (0.5).toLocaleString(getPhoneLocale()).includes(',');

function toKeypadKey(key: string) {
  if (key === 'Backspace') return deleteStroke;
  return key === ',' && hasDecimalComma() ? '.' : key;
}

/**
 * Lets a real keyboard press the keypad's keys, wherever the browser's focus is, unless it is in a
 * text field or the keypad is covered. Answers the reference for the keypad's view.
 */
export function useHardwareKeys(onKey: (key: string) => void) {
  const view = useRef<View>(null);
  const isOnScreen = useIsOnScreen();

  const press = useEffectEvent((event: KeyboardEvent) => {
    const { key, target, ctrlKey, metaKey, altKey } = event;
    const value = toKeypadKey(key);
    if (event.defaultPrevented || ctrlKey || metaKey || altKey) return;
    if (!KEYS.includes(value) || (target as Element).closest(EDITABLE)) return;
    const dialog = [...document.querySelectorAll('dialog[open]')].at(-1);
    if (dialog && !dialog.contains(view.current as unknown as Node)) return;
    event.preventDefault();
    onKey(value);
  });

  useEffect(() => {
    if (!isOnScreen) return;
    const listen = (event: KeyboardEvent) => press(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isOnScreen]);

  // Else Enter would press the key that was clicked last.
  useEffect(() => {
    const keypad = view.current as unknown as HTMLElement;
    const keepFocus = (event: MouseEvent) => event.preventDefault();
    keypad.addEventListener('mousedown', keepFocus);
    return () => keypad.removeEventListener('mousedown', keepFocus);
  }, []);

  return view;
}
