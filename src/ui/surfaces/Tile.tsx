import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { useTheme } from '@/ui/theme/useTheme';

interface TileProps {
  children?: ReactNode;
  spacingType?: 'default' | 'tight';
  onPress?: PressHandler;
  /** Where the tile is pressed and its texts don't say what happens. */
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A quiet surface for one fact or one action. */
export function Tile({ 'aria-label': label, spacingType, style, ...rest }: TileProps) {
  const { colors, spacing } = useTheme();
  const isTight = spacingType === 'tight';
  return (
    <AnimatedRipple
      {...rest}
      role="button"
      aria-label={label}
      style={[
        {
          padding: isTight ? spacing.s2 : spacing.s3,
          borderRadius: isTight ? 6 : 8,
          backgroundColor: colors.neutralContainer,
        },
        style,
      ]}
    />
  );
}
