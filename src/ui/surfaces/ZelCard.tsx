/*
 * Wraps its children in a pressable box whose padding, corners and outline follow from a few
 * props. What isn't needed for the styling, such as the handler and the children, goes on to
 * `AnimatedRipple`.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { useTheme } from '@/ui/theme/useTheme';

interface ZelCardProps {
  children?: ReactNode;
  spacious?: boolean;
  outline?: boolean;
  borderRadius?: keyof typeof corners;
  onPress?: PressHandler;
  /** Where the card is pressed and its texts don't say what happens. */
  'aria-label'?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  /**
   * Comes last in the list, so it can override the padding, corners, fill and outline.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The keys are also the values that `borderRadius` accepts, so a new entry here widens the prop.
 */
const corners = { none: 0, small: 4, medium: 8 };

/** The second generation's card. */
export function ZelCard({
  'aria-label': label,
  spacious = false,
  outline = false,
  borderRadius = 'none',
  style,
  ...rest
}: ZelCardProps) {
  const { colors, spacing } = useTheme();
  return (
    <AnimatedRipple
      {...rest}
      role="button"
      aria-label={label}
      style={[
        {
          padding: spacious ? spacing.s4 : spacing.s3,
          borderRadius: corners[borderRadius],
          backgroundColor: colors.materialSurfaceBright,
        },
        outline && { borderWidth: 1, borderColor: colors.materialOutlineVariant },
        style,
      ]}
    />
  );
}
