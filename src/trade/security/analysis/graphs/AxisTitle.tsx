import { StyleSheet, View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';

const THICKNESS = 14;

interface AxisTitleProps {
  side: 'left' | 'right';
  /** Of the axis that it runs along. */
  length: number;
  children: string;
}

/** The name of a vertical axis, with its foot towards the graph. */
export function AxisTitle({ side, length, children }: AxisTitleProps) {
  return (
    <View aria-hidden style={{ width: THICKNESS, height: length }}>
      <ZUITextView
        variant="Caption3-Reg"
        color="B03"
        numberOfLines={1}
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        style={[
          styles.text,
          {
            width: length,
            // Browsers keep a single line within the width of its parent.
            maxWidth: length,
            left: (THICKNESS - length) / 2,
            top: (length - THICKNESS) / 2,
            transform: [{ rotate: side === 'left' ? '-90deg' : '90deg' }],
          },
        ]}
      >
        {children}
      </ZUITextView>
    </View>
  );
}

const styles = StyleSheet.create({ text: { position: 'absolute', textAlign: 'center' } });
