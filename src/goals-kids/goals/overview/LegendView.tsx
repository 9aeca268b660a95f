/*
 * Draws a small coloured square with a text beside it, one entry in the legend of a graph.
 * GoalGraph passes in the colours, which have to be the ones its lines are drawn in.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface LegendViewProps {
  text: string;
  color: string;
  testID?: string;
}

/** Says which line of a graph has a colour. */
export function LegendView({ text, color, testID }: LegendViewProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.row}>
      <View style={[styles.square, { backgroundColor: color }]} />
      <ZUITextView variant="Caption1-Reg">{text}</ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  square: { width: 8, height: 8, borderRadius: 2 },
}));
