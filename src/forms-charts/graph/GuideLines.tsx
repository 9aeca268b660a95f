/*
 * Turns prepared label paths into SVG lines and texts; all positions come from the caller, and
 * nothing is measured here.
 */
import { Fragment } from 'react';
import { Path, Text } from 'react-native-svg';

import { typescale } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import type { YLabelPath } from './graphPath';
import { toSvgPath } from './path';

interface GuideLinesProps {
  labels: readonly YLabelPath[];
  lineColor?: string;
  hideYLabel?: boolean;
}

const { fontFamily, fontSize } = typescale['Caption2-Reg'];

/** Lines across a graph, each with its value. */
export function GuideLines({ labels, lineColor, hideYLabel = false }: GuideLinesProps) {
  const { charts } = useTheme();
  // The result is a bare list of SVG elements, so it has to stand inside an Svg. Texts are centred
  // on the x in labelPos, and hideYLabel leaves the lines in place.
  return labels.map(({ path, labelPos, labelText }, index) => (
    <Fragment key={index}>
      <Path d={toSvgPath(path)} stroke={lineColor ?? charts.grid} />
      {!hideYLabel && (
        <Text
          {...labelPos}
          textAnchor="middle"
          fontFamily={fontFamily}
          fontSize={fontSize}
          fill={charts.axisLabel}
        >
          {labelText}
        </Text>
      )}
    </Fragment>
  ));
}
