import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

const BOX = 'M13 22h20v5H13zM15 27v9h16v-9M23 22v14';
const BOW = 'M23 22c-6 0-7-6-3.5-6 2.5 0 3.5 3 3.5 6 0-3 1-6 3.5-6 3.5 0 2.5 6-3.5 6';
const RAYS = 'M23 9v3M15 11l1.5 2M31 11l-1.5 2';

export function GiftIcon({
  showBorder = true,
  color = '#5491EA',
  ...svg
}: SvgProps & { showBorder?: boolean }) {
  return (
    <Svg width={46} height={47} viewBox="0 0 46 47" fill="none" {...svg}>
      <Rect
        x={0.5}
        y={1}
        width={45}
        height={45}
        rx={7.7}
        fill="#CFE0FA"
        fillOpacity={0.4}
        stroke={showBorder ? color : 'none'}
        strokeWidth={0.6}
      />
      <Path
        d={BOX + BOW + RAYS}
        stroke={color}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
