import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useSharedState } from '@/ui/hooks/useSharedState';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { scalingOf } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ SKIA_TEXT: 'skia_text' });

/** Height of the fonts' boxes at size 1. */
const FONT_HEIGHT = 1.22;

interface SkiaTextProps {
  text: SharedValue<string>;
  fontSize?: number;
  /** The least height. */
  lineHeight?: number;
  fontColor?: string;
  /** Name of the font. */
  fontFamily?: string;
  /** As wide as the text and `position.horizontal` instead of as `style` says. */
  dynamicWidth?: boolean;
  /** `vertical` moves the text down. */
  position?: { horizontal?: number; vertical?: number };
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * A text that follows the finger on a graph or a slider. Only this component renders when it
 * changes, never the screen around it, and screen readers find it like any other text.
 */
export function SkiaText({
  text,
  fontSize = 12,
  lineHeight = fontSize,
  fontColor,
  fontFamily = 'Montserrat-SemiBold',
  dynamicWidth = false,
  position: { horizontal = 0, vertical = 0 } = {},
  style,
  testID = testIds.SKIA_TEXT,
}: SkiaTextProps) {
  const { colors, fonts } = useTheme();
  const shown = useSharedState(text);
  return (
    <View
      style={[
        { minHeight: lineHeight },
        dynamicWidth && { alignSelf: 'flex-start', paddingRight: horizontal },
        style,
      ]}
    >
      <ZUITextView
        testID={testID}
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={scalingOf(fontSize)}
        style={{
          ...fonts.figures,
          top: vertical,
          color: fontColor ?? colors.N[14],
          fontFamily,
          fontSize,
          lineHeight: Math.ceil(fontSize * FONT_HEIGHT),
        }}
      >
        {shown}
      </ZUITextView>
    </View>
  );
}
