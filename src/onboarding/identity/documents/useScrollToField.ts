import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useDelay } from '@/ui/hooks/useDelay';

/** Until the keyboard has made its room, in milliseconds. */
const KEYBOARD_OPENS = 200;

/** Brings a form's fields to the top of its scroll view, by their names. */
export function useScrollToField() {
  const scrollRef = useRef<ScrollView>(null);
  const places = useRef(new Map<string, number>());
  const after = useDelay();

  const scrollTo = (name: string) => {
    const y = places.current.get(name);
    if (y !== undefined) scrollRef.current?.scrollTo({ y, animated: true });
  };
  return {
    scrollRef,
    scrollTo,
    setPlace: (name: string, y: number) => void places.current.set(name, y),
    scrollAfterFocus: (name: string) => after(KEYBOARD_OPENS, () => scrollTo(name)),
  };
}
