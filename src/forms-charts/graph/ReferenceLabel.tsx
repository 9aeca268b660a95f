import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ReferenceLabelProps {
  text: string;
  /** Of the line on the canvas. */
  y: number;
  canvasHeight: number;
  colors?: { text?: string; background?: string };
}

const HEIGHT = 20;

/** Says what a reference line stands for: under the line, or above it near the bottom. */
export function ReferenceLabel({ text, y, canvasHeight, colors = {} }: ReferenceLabelProps) {
  const { radius, spacing } = useTheme();
  const isNearBottom = y + HEIGHT + spacing.s1 > canvasHeight;
  return (
    <View
      style={{
        position: 'absolute',
        top: isNearBottom ? y - HEIGHT - spacing.s1 : y + spacing.s1,
        right: spacing.s4,
        height: HEIGHT,
        justifyContent: 'center',
        paddingHorizontal: colors.background ? spacing.s1 : 0,
        borderRadius: radius.s,
        backgroundColor: colors.background,
      }}
    >
      <ZUITextView
        variant="Caption2-Semi"
        color="B03"
        allowFontScaling={false}
        style={colors.text ? { color: colors.text } : undefined}
      >
        {text}
      </ZUITextView>
    </View>
  );
}
