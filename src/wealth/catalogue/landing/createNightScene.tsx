import { Circle, Path, Rect } from 'react-native-svg';

import type { createDrawing } from '@/assets/vectors/createDrawing';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { theme } from '@/ui/theme/appTheme';
import type { ColorName } from '@/ui/theme/tokens';

const { A, B, BT } = theme.colors;

/** Against the night the darkest blue of a drawing becomes its lightest. */
const NIGHT: Partial<Record<ColorName, string>> = {
  primaryOnContainer: BT[2],
  primaryPrimary: BT[6],
  B08: BT[4],
  primaryContainerLow: BT[1],
};

const STARS =
  'M-4 22h.1M22 48h.1M44 16h.1M8 78h.1M62 34h.1M122 14h.1M168 28h.1M196 54h.1M180 84h.1';

/** Takes what `createDrawing` takes, and draws it among hills by night, to cover a hero's picture. */
export const createNightScene = (...[[cx, cy, r], object]: Parameters<typeof createDrawing>) =>
  function NightScene({ width, height }: { width?: number | string; height?: number | string }) {
    return (
      <SVGExt
        width={width}
        height={height}
        viewBox="-20 0 240 176"
        preserveAspectRatio="xMidYMid slice"
      >
        <Rect x={-20} width={240} height={176} fill={B[7]} />
        <Path d={STARS} stroke={BT[2]} strokeWidth={1.4} strokeLinecap="round" />
        <Circle cx={cx} cy={cy} r={r * 1.6} fill={A[2]} opacity={0.14} />
        <Circle cx={cx} cy={cy} r={r} fill={A[2]} />
        <Path d="M-20 112c34-14 60-12 92 2s58 4 84-6 44-4 64 2v66H-20z" fill={B[4]} />
        <Path d="M-20 134c44-16 78-14 116-4s84 2 124-8v54H-20z" fill={B[25]} />
        {object.map(([outline, color, thickness]) => (
          <Path
            key={`${outline}${color}`}
            d={outline}
            fill={thickness ? 'none' : NIGHT[color]}
            stroke={thickness ? NIGHT[color] : 'none'}
            strokeWidth={thickness}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
        <Path d="M-20 148c40-2 70-14 112-13s78 14 128 7v34H-20z" fill={BT[9]} />
      </SVGExt>
    );
  };
