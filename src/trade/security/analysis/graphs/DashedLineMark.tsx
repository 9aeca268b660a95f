import Svg, { Rect, type SvgProps } from 'react-native-svg';

const DASHES = [0, 6, 12, 18, 24];

/** Stands for a dashed line in a legend. */
export function DashedLineMark({ width = 29, color = '#628DE4', ...rest }: SvgProps) {
  return (
    <Svg width={width} height={3} fill="none" {...rest}>
      {DASHES.map((x) => (
        <Rect key={x} x={x} width={5} height={3} rx={1.5} fill={color} />
      ))}
    </Svg>
  );
}
