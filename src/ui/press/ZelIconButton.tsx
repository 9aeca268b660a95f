/*
 * Draws one icon, or a spinner in its place while loading, inside a `BaseButton` held to a fixed
 * square. `size` picks side, corner radius and icon size together, and the props for width, height
 * and colour change only what is drawn inside.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Spinner } from '@/ui/surfaces/Spinner';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { useTheme } from '@/ui/theme/useTheme';

import { BaseButton, type BaseButtonProps, testIDs } from './BaseButton';

export interface ZelIconButtonProps extends Omit<
  BaseButtonProps,
  'children' | 'showLoader' | 'aria-label'
> {
  /** Names the action, such as "Hide amounts". */
  'aria-label': string;
  icon?: IconSource;
  size: keyof typeof sizes;
  /** Size of the icon; that of the button stays. */
  width?: number;
  /**
   * The spinner ignores it and takes its size from `width`.
   */
  height?: number;
  /**
   * Without it the icon takes the content colour of the base; the spinner has `loaderColor`
   * instead.
   */
  iconColor?: string;
  loading?: boolean;
  loaderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * For example, `square(40, 6, 16)` leaves 12 on each side of the icon.
 */
const square = (side: number, borderRadius: number, icon: number) => ({
  container: { width: side, height: side, borderRadius },
  icon,
});
const sizes = {
  micro: square(16, 4, 10),
  small: square(24, 4, 10),
  medium: square(32, 6, 13),
  large: square(40, 6, 16),
};

/** A square button with one icon. */
export function ZelIconButton({
  icon,
  size,
  width,
  height,
  iconColor,
  loading = false,
  loaderColor,
  disabled = false,
  containerStyle,
  theme,
  ...rest
}: ZelIconButtonProps) {
  const { colors } = useTheme(theme);
  const { container, icon: iconSize } = sizes[size];
  // `theme` was taken out of `rest` for the spinner's colour, so it has to be handed to the base
  // by name.
  return (
    <BaseButton
      {...rest}
      theme={theme}
      showLoader={loading}
      disabled={loading || disabled}
      containerStyle={StyleSheet.flatten([container, containerStyle])}
    >
      {({ contentColor }) =>
        loading ? (
          <Spinner
            testID={testIDs.LOADER}
            color={loaderColor ?? colors.neutralNeutral}
            size={width ?? iconSize}
          />
        ) : (
          <ZUIIcon
            source={icon}
            color={iconColor ?? contentColor}
            width={width ?? iconSize}
            height={height ?? iconSize}
          />
        )
      }
    </BaseButton>
  );
}
