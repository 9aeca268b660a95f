import { type Ref, type RefObject, useImperativeHandle } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';

import { useFieldAboveKeyboard } from './useFieldAboveKeyboard';

interface KeyboardHandledScrollViewProps extends Omit<ScrollViewProps, 'innerViewRef'> {
  ref?: Ref<ScrollView>;
}

/**
 * What a form stands in: the focused field stays above the keyboard, all of the form can be scrolled there,
 * and its buttons and fields take their taps while the keyboard is open.
 */
export function KeyboardHandledScrollView({ ref, ...props }: KeyboardHandledScrollViewProps) {
  const { scrollRef, contentRef, covered, measure, reveal, setOffset } = useFieldAboveKeyboard();
  useImperativeHandle(ref, () => scrollRef.current as ScrollView, [scrollRef]);
  const style = props.contentContainerStyle;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      scrollEventThrottle={16}
      {...props}
      ref={scrollRef}
      innerViewRef={contentRef as RefObject<View>}
      contentContainerStyle={
        covered > 0 ? [style, { paddingBottom: endOf(StyleSheet.flatten(style)) + covered }] : style
      }
      onLayout={(event) => {
        // The keyboard may still be open from the screen before.
        measure();
        props.onLayout?.(event);
      }}
      onFocus={(event) => {
        reveal();
        props.onFocus?.(event);
      }}
      onScroll={(event) => {
        setOffset(event.nativeEvent.contentOffset.y);
        props.onScroll?.(event);
      }}
    />
  );
}

function endOf(style: ViewStyle | undefined) {
  const padding = style?.paddingBottom ?? style?.paddingVertical ?? style?.padding;
  return typeof padding === 'number' ? padding : 0;
}
