/*
 * Line drawings for the prompt pages. Two share a frame of four corners with a scan line across
 * the middle; the face drawing has its own frame and a fixed size.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

interface DrawingProps {
  color?: string;
  size?: number;
}

/**
 * `as const` keeps 'round' a literal type, as the SVG props require. Set on the group, these
 * values are inherited by the shapes inside. Widths are in viewBox units: at size 128 on a 152
 * box, 4 comes out at about 3.4.
 */
const LINES = { strokeWidth: 4, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Something between four corners, crossed by the scanner's line. */
function Scanned({
  color,
  size = 24,
  lineWidth,
  children,
}: DrawingProps & { lineWidth: number; children: ReactNode }) {
  // Without a `color` the lines take the theme's B01. The scan line comes last, so it lies over
  // the children.
  const { colors } = useTheme();
  return (
    <SVGExt width={size} height={size} viewBox="0 0 152 152">
      <G {...LINES} fill="none" stroke={color ?? colors.B01}>
        <Path d="M6 34V16A10 10 0 0 1 16 6h18M118 6h18a10 10 0 0 1 10 10v18M146 118v18a10 10 0 0 1-10 10h-18M34 146H16a10 10 0 0 1-10-10v-18" />
        {children}
        <Path d="M2 76h148" strokeWidth={lineWidth} />
      </G>
    </SVGExt>
  );
}

/**
 * The thinner scan line, 1.5 against the group's 4, sets it apart from the card's own lines.
 */
export const IDVerification = (props: DrawingProps) => (
  <Scanned {...props} lineWidth={1.5}>
    <Rect x={24} y={41} width={104} height={70} rx={8} />
    <Circle cx={53} cy={62} r={8} />
    <Path d="M38 99c1-9 7-14 15-14s14 5 15 14M82 58h32M82 68h20M82 88h32M82 98h24" />
  </Scanned>
);

export const KYC = (props: DrawingProps) => (
  <Scanned {...props} lineWidth={4}>
    <Rect x={40} y={26} width={72} height={100} rx={8} />
    <Circle cx={76} cy={54} r={12} />
    <Path d="M55 110c1-14 9-21 21-21s20 7 21 21" />
  </Scanned>
);

/**
 * Size and viewBox are both 186, so one unit is one point. The circle's radius of 91 plus half the
 * stroke, 2, makes 93, which just reaches the edge without being cut off.
 */
export const FacePromptIllustration = ({ color }: { color: string }) => (
  <SVGExt width={186} height={186} viewBox="0 0 186 186">
    <G {...LINES} fill="none" stroke={color}>
      <Circle cx={93} cy={93} r={91} />
      <Path d="M43 65V51a8 8 0 0 1 8-8h14M121 43h14a8 8 0 0 1 8 8v14M143 121v14a8 8 0 0 1-8 8h-14M65 143H51a8 8 0 0 1-8-8v-14" />
      <Path d="M93 59c12 0 20 9 20 22s-9 26-20 26-20-13-20-26 8-22 20-22zM63 130c4-10 16-14 30-14s26 4 30 14" />
    </G>
  </SVGExt>
);
