import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { surfaces } from '@/ui/theme/tokens';

const GOLD = '#EBCF9C';
const { from: BLUE, to: NIGHT } = surfaces.brandGradient;
const FILL = {
  width: '100%',
  height: '100%',
  style: StyleSheet.absoluteFill,
  'aria-hidden': true,
} as const;

/** An open arch among the hills, with the gold disc in it. */
export function AccreditedPicture() {
  return (
    <Svg {...FILL} viewBox="0 0 360 344" preserveAspectRatio="xMidYMin slice">
      <Rect width={360} height={344} fill={surfaces.header.light} />
      <Path d="M72 250V132a108 108 0 0 1 216 0v118z" fill={BLUE} opacity={0.25} />
      <Path d="M108 250V132a72 72 0 0 1 144 0v118z" fill={BLUE} opacity={0.7} />
      <Path d="M90 250V132a90 90 0 0 1 180 0v118" fill="none" stroke={GOLD} opacity={0.6} />
      <Circle cx={180} cy={146} r={30} fill={GOLD} />
      <Path d="M0 190c60-36 112-34 166-14s124 22 194-10v178H0z" fill={surfaces.welcome} />
      <Path d="M0 216c60-22 130-24 190-10s116 10 170-2v140H0z" fill={NIGHT} />
    </Svg>
  );
}

const WAVES = Array.from({ length: 8 }, (_, row) => `M0 ${16 + row * 16}q90-22 180 0t180 0`).join(
  '',
);

/** Fine lines, as on a banknote. */
export function CardTexture() {
  return (
    <Svg {...FILL} viewBox="0 0 360 140" preserveAspectRatio="none">
      <Rect width={360} height={140} fill={NIGHT} opacity={0.85} />
      <Path d={WAVES} fill="none" stroke={GOLD} strokeWidth={0.5} opacity={0.14} />
    </Svg>
  );
}
