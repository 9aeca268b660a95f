import type { ImageSource } from 'expo-image';
import type { ImageStyle } from 'react-native';

import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { AppImage } from '@/ui/images/AppImage';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

/** An icon, a drawing with properties of its own, or a picture. */
export type IconSource = IconComponent | ImageSource | number;

export interface ZUIIconProps extends Omit<IconProps, 'color' | 'scale'> {
  source?: IconSource;
  /** Width and height. */
  size?: number;
  /** A role of the theme, or a colour. */
  color?: ColorName | (string & {});
  scale?: number;
  /** For drawings that have these; icons of one outline don't. */
  activated?: boolean;
  enabled?: boolean;
  boldness?: number;
  variant?: string;
}

/** Shows an icon component or a picture, square when only its width is given. */
export function ZUIIcon({
  source: Source,
  size = 24,
  width = size,
  height = width,
  color,
  scale = 1,
  style,
  testID,
  ...rest
}: ZUIIconProps) {
  const { colors } = useTheme();
  if (!Source) return null;
  const box = { width: width * scale, height: height * scale };
  if (typeof Source !== 'function') {
    return (
      <AppImage
        source={Source}
        testID={testID}
        style={[box, style as ImageStyle]}
        contentFit="contain"
      />
    );
  }
  const named = (colors as Record<string, unknown>)[color ?? ''];
  return (
    <Source
      {...rest}
      {...box}
      style={style}
      testID={testID}
      color={typeof named === 'string' ? named : color}
    />
  );
}
