import { Circle, Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { theme } from '@/ui/theme/appTheme';

const { A, B, BT, N } = theme.colors;

/** A pie whose last slice is being put in. */
export function CustomEmblem(props: IconProps) {
  return (
    <SVGExt viewBox="0 0 76 76" {...props}>
      <Path d="M35 41V8A33 33 0 0 0 8.3 60.4z" fill={BT[2]} />
      <Path d="M35 41 8.3 60.4A33 33 0 0 0 48.4 71.1z" fill={BT[4]} />
      <Path d="M35 41l13.4 30.1A33 33 0 0 0 68 41z" fill={BT[6]} />
      <Path d="M41 35V2a33 33 0 0 1 33 33z" fill={A[2]} />
    </SVGExt>
  );
}

/** Plants of three kinds on the hills at dusk; the nearest hill is the white page that follows. */
export function Garden(props: IconProps) {
  return (
    <SVGExt viewBox="0 0 390 181.5" preserveAspectRatio="xMidYMax slice" {...props}>
      <Circle cx={300} cy={78} r={36} fill={A[2]} />
      <Path d="M0 112c60-34 112-34 170-12s140 14 220-14v96H0z" fill={B[4]} />
      <Path d="M0 138c62-22 128-24 190-8s130 10 200-6v58H0z" fill={BT[7]} />
      <Path
        d="M96 160V96M176 164V52M246 168v-58"
        stroke={BT[2]}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M96 128c-2-16-13-23-28-23 0 16 12 25 28 23zM176 110c-2-24-19-34-41-34 0 24 17 36 41 34zM176 66c-1-18-12-28-28-30-1 18 10 29 28 30z"
        fill={BT[5]}
      />
      <Path
        d="M96 108c0-17 11-26 26-28 2 17-9 28-26 28zM176 88c0-26 17-41 41-43 2 26-15 43-41 43zM246 144c0-12 8-19 20-20 1 12-7 20-20 20z"
        fill={BT[3]}
      />
      <Circle cx={246} cy={104} r={12} fill={BT[1]} />
      <Circle cx={246} cy={104} r={5} fill={BT[5]} />
      <Path d="M0 164c70-14 130-12 196-4s124 8 194-4v27H0z" fill={N[1]} />
    </SVGExt>
  );
}
