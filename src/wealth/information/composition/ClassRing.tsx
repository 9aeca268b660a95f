/*
 * Turns asset classes into the arcs of a PieChart, in the order given, and sizes the ring by the
 * width of the frame.
 */
import { View } from 'react-native';

import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import type { ClassEntry } from './compositionLists';
import { PieChart } from './PieChart';

interface ClassRingProps {
  /**
   * An entry without a colour gets B04, and one without a displayText is read out by its class.
   */
  classes: readonly ClassEntry[];
  strokeWidth: number;
  /** Writes each share beside its arc. */
  hasLabels?: boolean;
}

/** The asset classes of a portfolio as a ring. */
export function ClassRing({ classes, strokeWidth, hasLabels = false }: ClassRingProps) {
  const { colors, spacing } = useTheme();
  // The ring grows with the frame until a width of 390: there 390 / 1.3 is 300, and 300 / 1.5
  // gives 200. At 325 it is 250 / 1.5, about 167. A ring of 200 stands in a box 240 high, plus s8
  // if there are labels, whose radius is 100 plus s6.
  const size = Math.min(300, useFrame().width / 1.3) / 1.5;
  return (
    <View
      style={{
        height: 1.2 * size + (hasLabels ? spacing.s8 : 0),
        marginTop: spacing.s6,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <PieChart
        animate={false}
        size={size}
        strokeWidth={strokeWidth}
        labelColor={hasLabels ? colors.B01 : colors.W02}
        labelRadius={spacing.s6 + size / 2}
        aria-label={classes
          .map(
            (one) => `${one.displayText ?? one.class} ${getNumberWithPercentSign(one.allocation)}`,
          )
          .join(', ')}
        data={classes.map(({ allocation, color }) => ({
          percent: allocation,
          color: color ?? colors.B04,
          label: hasLabels ? getNumberWithPercentSign(allocation) : undefined,
        }))}
      />
    </View>
  );
}
