import { Circle, Path, Rect, Text } from 'react-native-svg';

import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { theme } from '@/ui/theme/appTheme';

const { A, B, BT } = theme.colors;

/** A figure without a face: the reviews are samples, and nobody's likeness stands behind them. */
const createPortrait = (hair: string, shirt: string): IconComponent =>
  function Portrait(props) {
    return (
      <SVGExt viewBox="0 0 65 65" {...props}>
        <Rect width={65} height={65} fill={BT[1]} />
        <Path d={hair} fill={B[4]} />
        <Path d="M9 65c0-13 10-20 23.5-20S56 52 56 65z" fill={shirt} />
        <Path d="M28 38h9v8a4.5 4.5 0 0 1-9 0z" fill={A[3]} />
        <Circle cx={32.5} cy={30} r={10.5} fill={A[2]} />
        <Path d="M21 29a11.5 12 0 0 1 23 0c-5-1-9-3-12-6-3 3-7 5-11 6z" fill={B[4]} />
      </SVGExt>
    );
  };

export const LongHair = createPortrait('M19 29a13.5 14 0 0 1 27 0v19H19z', BT[6]);
export const ShortHair = createPortrait('M21 30a11.5 15 0 0 1 23 0z', BT[7]);
export const HairInBun = createPortrait('M26.5 14a6 6 0 1 0 12 0a6 6 0 1 0-12 0', BT[4]);

/** The masthead of a paper that doesn't exist. */
export function SampleGazette(props: IconProps) {
  return (
    <SVGExt viewBox="0 0 200 65" {...props}>
      <Path d="M0 12h200M0 16h200M0 53h200" stroke={B[4]} />
      <Text
        x={100}
        y={42}
        textAnchor="middle"
        fontFamily={theme.fonts.secondary.regular}
        fontSize={22}
        fill={B[4]}
      >
        The Sample Gazette
      </Text>
    </SVGExt>
  );
}
