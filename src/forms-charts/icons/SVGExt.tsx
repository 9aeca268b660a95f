import Svg, { type SvgProps } from 'react-native-svg';

/** Root of every drawing. It says nothing to screen readers: what holds the drawing has the name. */
export function SVGExt({ fill = 'none', ...rest }: SvgProps) {
  return <Svg fill={fill} aria-hidden {...rest} />;
}
