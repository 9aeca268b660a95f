/*
 * Gives buttons their colours, frame and busy state, and leaves the content to the caller.
 * buttonColors names the colours for type, variant and state, the theme turns the names into
 * values, and the content colour is handed to `children` as a function argument. Presses and their
 * throttling are left to AnimatedRipple, which gets the remaining props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { type PartialTheme, useTheme } from '@/ui/theme/useTheme';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';
import { buttonColors, type ButtonType, type ButtonVariant } from './buttonColors';

export const testIDs = addPackage({
  BUTTON_CONTENT_CONTAINER: 'BUTTON_CONTENT_CONTAINER',
  LOADER: 'BUTTON_LOADER',
});

/**
 * The four props left out are declared anew or replaced: `variant` means a colour scheme here, not
 * a ripple colour, and `style` is split into one for the surface and one for the content.
 */
export interface BaseButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'variant' | 'style' | 'children'
> {
  role?: AnimatedRippleProps['role'];
  type?: ButtonType;
  variant?: ButtonVariant;
  /**
   * Handed to useTheme for this button's colours alone.
   */
  theme?: PartialTheme;
  /** A request runs: the button takes no press. */
  showLoader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Draws the content in the colour that fits type, variant and state. */
  children: (state: { contentColor: string }) => ReactNode;
}

/** What the buttons of the second generation stand on. */
export function BaseButton({
  role = 'button',
  type = 'primary',
  variant = 'primary',
  theme,
  disabled = false,
  showLoader = false,
  rippleColor,
  containerStyle,
  contentStyle,
  children,
  ...rest
}: BaseButtonProps) {
  const { colors } = useTheme(theme);
  // Only `disabled` changes the colours. A button that is loading keeps its look, though it takes
  // no press either.
  const { background, border, content } = buttonColors(type, variant, disabled);
  const contentColor = colors[content];
  // No loader is drawn here; `showLoader` blocks presses and sets aria-busy, and the children draw
  // the sign of it. The ripple takes the content's colour unless told otherwise.
  return (
    <AnimatedRipple
      {...rest}
      role={role}
      aria-busy={showLoader}
      disabled={disabled || showLoader}
      rippleColor={rippleColor ?? contentColor}
      style={[
        styles.container,
        {
          backgroundColor: background && colors[background],
          borderColor: border ? colors[border] : 'transparent',
        },
        containerStyle,
      ]}
    >
      <View testID={testIDs.BUTTON_CONTENT_CONTAINER} style={[styles.content, contentStyle]}>
        {children({ contentColor })}
      </View>
    </AnimatedRipple>
  );
}

/**
 * The border is there even where it is transparent, so variants with and without one have the same
 * size.
 */
const styles = StyleSheet.create({
  container: { borderRadius: 4, borderWidth: 1, justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
