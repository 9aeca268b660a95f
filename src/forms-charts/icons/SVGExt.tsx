import Svg, { type SvgProps } from 'react-native-svg';

/** Root of every drawing. It says nothing to screen readers: what holds the drawing has the name. */
export function SVGExt({ fill = 'none', style, ...rest }: SvgProps) {
  return <Svg fill={fill} aria-hidden {...rest} style={[KEEPS_SIZE, style]} />;
}

/** In browsers, a long text beside it would take its room. */
const KEEPS_SIZE = { flexShrink: 0 };
