/*
 * Lists what each line or mark of a graph stands for, as a small drawn shape in the line's colour
 * beside its label, in the order given.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The paths are drawn unscaled, since the Svg has no viewBox: each must fit its width and the
 * common height of 10. All are centred at height 5.
 */
const MARKS = {
  line: { width: 14, d: 'M0 4h14v2H0Z' },
  dashes: { width: 14, d: 'M0 4h5.5v2H0ZM8.5 4H14v2H8.5Z' },
  diamond: { width: 10, d: 'M5 0l5 5-5 5-5-5Z' },
  dot: { width: 8, d: 'M0 5a4 4 0 1 0 8 0 4 4 0 1 0-8 0Z' },
};

export interface LegendEntry {
  label: string;
  color: string;
  mark: keyof typeof MARKS;
}

/**
 * Labels serve as keys, so no two entries may share one.
 */
export function GraphLegend({ entries }: { entries: readonly LegendEntry[] }) {
  const styles = useStyles();
  return (
    <View style={styles.legend}>
      {entries.map(({ label, color, mark }) => (
        <View key={label} style={styles.entry}>
          <Svg aria-hidden width={MARKS[mark].width} height={10}>
            <Path d={MARKS[mark].d} fill={color} />
          </Svg>
          <ZUITextView variant="Caption2-Reg" color="B03">
            {label}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  legend: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s3,
    rowGap: spacing.s1,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
