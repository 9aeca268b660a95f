import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { darkTheme } from '@/ui/theme/useTheme';

const box = {
  width: '100%',
  height: '100%',
  viewBox: '0 0 358 220',
  preserveAspectRatio: 'xMaxYMax slice',
} as const;

/** Two low hills, the further one first. */
export const createHills = (further: string, nearer: string) =>
  function Hills() {
    return (
      <SVGExt {...box}>
        <Path d="M0 220v-52c60-26 116-22 172-4s122 14 186-22v78z" fill={further} />
        <Path d="M0 220v-24c76-20 134-14 204-2s110 2 154-10v36z" fill={nearer} />
      </SVGExt>
    );
  };

/** The moon above them, the same for every tier. It is dim, since a long amount reaches over it. */
export const Moon = () => (
  <SVGExt {...box}>
    <Circle cx={292} cy={84} r={34} fill={darkTheme.colors.G02} opacity={0.2} />
    <Circle cx={292} cy={84} r={22} fill={darkTheme.colors.G02} opacity={0.3} />
  </SVGExt>
);
