import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { formatNumberWithCommas } from '@/localisation/amounts';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { typescale } from '@/ui/theme/tokens';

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
        <ZUITextView
          key={index}
          variant="Caption3-Reg"
          color="B03"
          maxFontSizeMultiplier={1}
          style={styles.label}
        >
          {formatNumberWithCommas(value)}
        </ZUITextView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { height: '100%', flexDirection: 'column-reverse', justifyContent: 'space-between' },
  /** Takes no height, so that its middle is level with its grid line. */
  label: { marginVertical: -typescale['Caption3-Reg'].lineHeight / 2 },
});
