import { type ComponentProps, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { ZUITextInput } from './ZUITextInput';

/** What a field needs of the navigation of its screen. */
interface ScreenTransitions {
  addListener: (
    event: 'transitionEnd',
    listener: (event: { data: { closing: boolean } }) => void,
  ) => () => void;
}

interface ZUIFormTextInputProps extends ComponentProps<typeof ZUITextInput> {
  disabled?: boolean;
  /** A message, or whether the field is wrong without saying why. */
  error?: string | boolean;
  /** Of a screen that slides in: the field takes the focus when it stands still. */
  navigation?: ScreenTransitions;
}

/** The first generation's text field for forms. */
export function ZUIFormTextInput({
  disabled = false,
  error,
  autoFocus = false,
  navigation,
  ref,
  ...props
}: ZUIFormTextInputProps) {
  const { colors } = useTheme(props.theme);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  // As they were when the field came up; later changes don't move the focus.
  const start = useRef({ autoFocus, navigation });

  useEffect(() => {
    const focus = () => input.current?.focus();
    const { autoFocus: isWanted, navigation: screen } = start.current;
    if (!isWanted) return;
    // Browsers show a screen at once and tell of no transition.
    if (!screen || Platform.OS === 'web') return focus();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = screen.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) timer = setTimeout(focus, 0);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, []);

  const errorState = error ? 'error' : undefined;
  return (
    <ZUITextInput
      state={disabled ? 'disabled' : errorState}
      infoMessage={error}
      hideInfoMessage={typeof error === 'boolean'}
      iconColor={disabled ? colors.B04 : colors.B07}
      {...props}
      autoFocus={false}
      ref={input}
    />
  );
}
