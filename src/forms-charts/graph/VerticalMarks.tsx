/*
 * Draws the marked moments of a graph as SVG elements, in two passes that a caller can place
 * separately: the lines with their optional dots, and the names on their backgrounds. Both passes
 * read the same list, whose paths and positions are already in canvas units, and only the
 * horizontal place of a name is worked out here.
 */
import { Fragment } from 'react';
import { Circle, Path, Rect, Text } from 'react-native-svg';

import { typescale } from '@/ui/theme/tokens';

import { DashedLine } from './DashedLine';
import { toSvgPath } from './path';
import { getTextWidth } from './textWidth';
import type { VerticalLinePath } from './verticalLines';

const LINE_COLOR = '#293A56';
const LABEL_BACKGROUND = '#33599C';
const { fontFamily, fontSize } = typescale['Caption3-Reg'];

/** The marked moments of a graph. */
export const renderVerticalPaths = (lines: readonly VerticalLinePath[]) =>
  lines.map(({ path, dashed, color, thickness = 1, renderCircle, xOnPlot, yOnPlot }, index) => (
    <Fragment key={index}>
      {dashed ? (
        <DashedLine path={path} color={color} strokeWidth={thickness} />
      ) : (
        <Path d={toSvgPath(path)} stroke={color ?? LINE_COLOR} strokeWidth={thickness} />
      )}
      {renderCircle && <Circle cx={xOnPlot} cy={yOnPlot} r={3} fill={color ?? LINE_COLOR} />}
    </Fragment>
  ));

/** Left of its line or over it, and right of it where there is no room. */
export function getLabelLeft(xOnPlot: number, width: number, isCentred = false): number {
  // A label 40 wide at 100 starts at 52, or at 80 when centred. At 30 it would start at -18, so it
  // moves to the right of the line, to 38.
  const left = isCentred ? xOnPlot - width / 2 : xOnPlot - width - 8;
  return left < 0 ? xOnPlot + 8 : left;
}

/** The names of the marked moments, in `textColor` where they have none of their own. */
export const renderVerticalLabels = (lines: readonly VerticalLinePath[], textColor: string) =>
  lines.map(({ label, labelY = 12, xOnPlot, ...line }, index) => {
    // An empty name counts as none, so no bare background is drawn.
    if (!label) return null;
    // The added 16 includes the 4 by which the text is set in from the left. Vertically, `labelY`
    // is the text's baseline: the box reaches from 12 above it to 4 below.
    const width = getTextWidth(label, fontSize, fontFamily) + 16;
    const left = getLabelLeft(xOnPlot, width, line.renderLabelToMiddle);
    return (
      <Fragment key={index}>
        <Rect
          x={left}
          y={labelY - 12}
          width={width}
          height={16}
          rx={4}
          fill={line.bgColor ?? LABEL_BACKGROUND}
          opacity={line.opacity ?? 0.5}
        />
        <Text
          x={left + 4}
          y={labelY}
          fontFamily={fontFamily}
          fontSize={fontSize}
          fill={line.labelColor ?? textColor}
        >
          {label}
        </Text>
      </Fragment>
    );
  });
