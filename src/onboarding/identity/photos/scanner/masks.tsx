/*
 * Draws the dark covers of the scanner, each with a clear window for what is to be photographed.
 * The card's window is cut out by a path, the oval by an SVG mask, and both are measured from the
 * frame of the device.
 */
import { useId } from 'react';
import { Circle, Defs, Ellipse, Mask, Path, Rect, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';

export type MaskProps = Omit<SvgProps, 'color'> & { color: string };

const RADIUS = 10;
const TOP = 193;

/** Covers all but a window in the shape of a card. */
export function DocumentMask({ color, ...rest }: MaskProps) {
  // The window's height follows from the width: at 390 the straight sides are 390 - 148 - 20 =
  // 222, and with both corners it is 242 high.
  const { width, height } = useFrame();
  const across = width - 2 * spacing.xl;
  const down = width - 148 - 2 * RADIUS;
  // The signs turn the quarter circle: `corner(1, 1)` gives `a10 10 0 0 1 10 10`, right and down.
  const corner = (x: number, y: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${x * RADIUS} ${y * RADIUS}`;
  const window = [
    `M${spacing.xl} ${TOP}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}`,
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`,
  ].join('');
  // Both outlines run clockwise, so without `evenodd` the window would be filled too.
  return (
    <SVGExt width={width} height={height} {...rest}>
      <Path d={`M0 0H${width}V${height}H0z${window}`} fill={color} fillRule="evenodd" />
    </SVGExt>
  );
}

/** Covers all but an oval. */
export function FaceMask({ color, ...rest }: MaskProps) {
  const { width, height } = useFrame();
  // Several scanners may stand in one page, where identifiers are shared.
  const id = `face${useId().replaceAll(/\W/g, '')}`;
  // White keeps the cover and black takes it away, which leaves an oval of 240 by 320.
  return (
    <SVGExt width={width} height={height} {...rest}>
      <Defs>
        <Mask id={id}>
          <Rect width={width} height={height} fill="white" />
          <Ellipse cx={width / 2} cy={height * 0.4} rx={120} ry={160} fill="black" />
        </Mask>
      </Defs>
      <Circle cx={width / 2} cy={height / 2} r={600} fill={color} mask={`url(#${id})`} />
    </SVGExt>
  );
}
