import type { StyleProp, ViewStyle } from 'react-native';

import { getTickValues } from '@/forms-charts/graph/ticks';

import { AxisLabels } from './AxisLabels';

interface AnalystGraphLabelsProps {
  axisMinimum: number;
  axisMaximum: number;
  labelCount?: number;
  style?: StyleProp<ViewStyle>;
}

/** Whole numbers at even distances between the ends of an axis. */
export function AnalystGraphLabels({
  axisMinimum,
  axisMaximum,
  labelCount,
  style,
}: AnalystGraphLabelsProps) {
  if (!labelCount) return null;
  const values =
    labelCount === 1
      ? [axisMinimum]
      : getTickValues(axisMinimum, axisMaximum, labelCount, false).map(Math.floor);
  return <AxisLabels values={values} style={style} />;
}
