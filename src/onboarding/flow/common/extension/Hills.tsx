/*
 * Draws a decorative landscape that fills its parent without taking part in the layout, in colours
 * of the current theme.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** Low hills under a gold disc, to fill a dark surface. */
export function Hills() {
  const { colors } = useTheme();
  // "slice" scales the drawing until it covers the surface, and YMax keeps its bottom edge in
  // view. Later shapes paint over earlier ones, so the hills have to follow the disc.
  return (
    <SVGExt
      width="100%"
      height="100%"
      viewBox="0 0 390 200"
      preserveAspectRatio="xMidYMax slice"
      style={StyleSheet.absoluteFill}
    >
      <Circle cx={70} cy={150} r={22} fill={colors.G04} />
      <Path d="M0 168c70-30 120-26 190-6s130 12 200-14v52H0z" fill={colors.primaryContainer} />
      <Path d="M0 188c70-16 140-18 210-6s120 8 180-2v20H0z" fill={colors.primaryContainerHigh} />
    </SVGExt>
  );
}
