import { type RefObject, useEffect, useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/** What a field needs of the navigation of its screen. */
interface ScreenTransitions {
  addListener: (
    event: 'transitionEnd',
    listener: (event: { data: { closing: boolean } }) => void,
  ) => () => void;
}

export interface StartFocus {
  autoFocus?: boolean;
  /** Of a screen that slides in: the field takes the focus when it stands still. */
  navigation?: ScreenTransitions;
}

/** Gives a field the focus when its screen opens. */
export function useStartFocus(input: RefObject<TextInput | null>, wanted: StartFocus) {
  // As it was when the field came up; later changes don't move the focus.
  const start = useRef(wanted);
  useEffect(() => {
    const focus = () => input.current?.focus();
    const { autoFocus, navigation } = start.current;
    if (!autoFocus) return;
    // Browsers show a screen at once and tell of no transition.
    if (!navigation || Platform.OS === 'web') return focus();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = navigation.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) timer = setTimeout(focus, 0);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [input]);
}
