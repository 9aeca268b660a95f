import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

const hills = [
  [
    '#2E5FCF',
    'M0 250V158C49 158 49 164 98 164S146 138 195 138S244 149 293 149S341 168 390 168V250Z',
  ],
  [
    '#2451BD',
    'M0 250V188C49 188 49 162 98 162S146 170 195 170S244 191 293 191S341 169 390 169V250Z',
  ],
] as const;

/** Hills behind the head of the menu, which fade into the page. */
export function MenuBackground() {
  const { colors } = useTheme();
  // The tab's menu may lie under one that was opened over it.
  const id = useId().replace(/\W/g, '');
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 390 250" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id={`sky-${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#112D63" />
          <Stop offset="0.55" stopColor="#1F49B4" />
          <Stop offset="1" stopColor="#3A6DD8" />
        </LinearGradient>
        <LinearGradient id={`fade-${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.5" stopColor={colors.G01} stopOpacity={0} />
          <Stop offset="1" stopColor={colors.G01} />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={250} fill={`url(#sky-${id})`} />
      <Circle cx={330} cy={44} r={32} fill="#EBDAC2" fillOpacity={0.14} />
      <Circle cx={330} cy={44} r={20} fill="#EBCF9C" />
      {hills.map(([color, outline]) => (
        <Path key={color} d={outline} fill={color} />
      ))}
      <Rect width={390} height={250} fill={`url(#fade-${id})`} />
    </SVGExt>
  );
}
