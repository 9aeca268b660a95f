import Svg, { type SvgProps } from 'react-native-svg';

/** Root of every drawing. It says nothing to screen readers: what holds the drawing has the name. */
export function SVGExt(props: SvgProps) {
  return <Svg fill="none" aria-hidden {...props} />;
}
