import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { addPrefixToID } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';

const graphXLabelsTestId = addPrefixToID('GRAPH_X_LABEL_');

interface XLabelsProps {
  labels?: readonly string[];
  labelPadding?: number;
  labelStyle?: StyleProp<TextStyle>;
  /** Texts of the kit instead of the older screens' look. */
  renderBrComponent?: boolean;
  labelVariant?: TypescaleKey;
}

/** The texts under a graph: the first at its start, the last at its end, the others between. */
export function XLabels({
  labels = [],
  labelPadding = 0,
  labelStyle,
  renderBrComponent = false,
  labelVariant = 'Caption2-Reg',
}: XLabelsProps) {
  if (labels.length === 0) return null;
  return (
    <View style={[styles.row, { paddingHorizontal: labelPadding }]}>
      {labels.map((label, index) => {
        const props = { testID: `${graphXLabelsTestId}${index}`, style: labelStyle };
        return renderBrComponent ? (
          <ZUITextView key={index} variant={labelVariant} color="B03" {...props}>
            {label}
          </ZUITextView>
        ) : (
          <AppText key={index} variant="caption2" color="BT.8" {...props}>
            {label}
          </AppText>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
