import Svg, { Circle, Line, Path } from 'react-native-svg';

import { useTheme } from '@/ui/theme/useTheme';

/** Drawn by hand, not from prices: it shows a course, no figures. */
const COURSES = {
  investment: 'M16 190C52 172 78 110 112 96S150 166 178 176S222 110 246 66S268 34 279 24',
  cash: 'M16 216C84 190 152 156 196 118S258 54 279 24',
};
const FALL = { x: 178, y: 176 };

interface ReassuringGraphProps {
  course: keyof typeof COURSES;
  label: string;
}

export function ReassuringGraph({ course, label }: ReassuringGraphProps) {
  const { colors } = useTheme();
  const outline = COURSES[course];
  return (
    <Svg
      role="img"
      aria-label={label}
      width="100%"
      viewBox="0 0 295 295"
      style={{ alignSelf: 'center', maxWidth: 295, aspectRatio: 1 }}
    >
      <Path d={`${outline}V276H16Z`} fill={colors.primaryContainerLow} />
      <Line x1={16} x2={279} y1={276} y2={276} stroke={colors.B05} strokeWidth={1} />
      <Path
        d={outline}
        fill="none"
        stroke={colors.B07}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {course === 'investment' && (
        <Circle
          cx={FALL.x}
          cy={FALL.y}
          r={7}
          fill={colors.W02}
          stroke={colors.G04}
          strokeWidth={3}
        />
      )}
    </Svg>
  );
}
