import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { formatNumberWithCommas } from '@/localisation/amounts';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface AxisLabelsProps {
  /** Lowest first */
  values: readonly number[];
  style?: StyleProp<ViewStyle>;
}

/** The values of a vertical axis, spread over its height. */
export function AxisLabels({ values, style }: AxisLabelsProps) {
  return (
    <View aria-hidden style={[styles.column, style]}>
      {values.map((value, index) => (
        <View key={index} style={styles.label}>
          <ZUITextView variant="Caption3-Reg" color="B03">
            {formatNumberWithCommas(value)}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { height: '100%', flexDirection: 'column-reverse', justifyContent: 'space-between' },
  /** Takes no height, so that its middle is level with its grid line. */
  label: { height: 0, justifyContent: 'center' },
});
