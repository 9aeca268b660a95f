/*
 * Follows the keyboard's show and hide events, which come once it has finished moving.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the on-screen keyboard is shown, on every system. */
export function useAndroidKeyboard() {
  // A keyboard that is already up sends no event, so the first value is asked for.
  const [isVisible, setVisible] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return { isVisible };
}
