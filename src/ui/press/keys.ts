import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';

/** Browsers press only real buttons and links by key. Spread it over any other control. */
export function pressByKey(...keys: string[]) {
  if (Platform.OS !== 'web') return {};
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      if (event.target !== event.currentTarget || !keys.includes(event.key)) return;
      event.preventDefault();
      event.currentTarget.click();
    },
  };
}
