import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, Platform, type ScrollView, TextInput, type View } from 'react-native';

/** Below the field, for its frame and its message. */
const FIELD_MARGIN = 56;

/**
 * Android draws the app from edge to edge and lays the keyboard over it. This tells how much of a scroll view
 * is covered, and scrolls the focused field out from under the keyboard. iOS and browsers do that themselves.
 */
export function useFieldAboveKeyboard() {
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  const offset = useRef(0);
  const [{ covered, visible }, setRoom] = useState({ covered: 0, visible: 0 });

  const measure = (screenY?: number) => {
    const keyboardTop = screenY ?? Keyboard.metrics?.()?.screenY;
    if (Platform.OS !== 'android' || keyboardTop === undefined) return;
    scrollRef.current?.getNativeScrollRef()?.measure((_x, _y, _width, height, _left, top) => {
      const overlap = Math.max(0, top + height - keyboardTop);
      setRoom({ covered: overlap, visible: height - overlap });
    });
  };

  const reveal = () => {
    const content = contentRef.current;
    if (covered === 0 || !content) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content,
      (_x, top, _width, height) => {
        // Of a field that is taller than the room, the beginning.
        const y = Math.min(top, top + height + FIELD_MARGIN - visible);
        if (y > offset.current) scrollRef.current?.scrollTo({ y });
      },
      // The field is somebody else's: a sheet's, or the next screen's.
      () => {},
    );
  };

  const onKeyboard = useEffectEvent(measure);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => onKeyboard(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setRoom({ covered: 0, visible: 0 })),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  const onRoom = useEffectEvent(reveal);
  useEffect(() => {
    if (covered === 0) return;
    // The last field can only come up once the room below it is drawn.
    const frame = requestAnimationFrame(() => onRoom());
    return () => cancelAnimationFrame(frame);
  }, [covered]);

  const setOffset = (y: number) => {
    offset.current = y;
  };
  return { scrollRef, contentRef, covered, measure, reveal, setOffset };
}
