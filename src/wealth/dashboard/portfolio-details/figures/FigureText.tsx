/*
 * Draws a shared string through SkiaText, with size, line height and colour taken from the theme.
 * The text is handed on as a shared value and is not read here, so this component does not render
 * again for each new figure.
 */
import type { SharedValue } from 'react-native-reanimated';

import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { type ColorName, typescale } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { FONTS } from './fonts';

interface FigureTextProps {
  text: SharedValue<string>;
  variant?: 'Caption1-Reg' | 'Caption1-Semi' | 'Sub3-Semi';
  color?: ColorName;
  testID?: string;
}

/** A text that follows the finger, in one of the kit's variants. */
export function FigureText({
  text,
  variant = 'Caption1-Reg',
  color = 'B01',
  testID,
}: FigureTextProps) {
  const { colors } = useTheme();
  // Caption1-Reg gets the regular font below; the other two variants get the semibold one.
  const { fontSize, lineHeight } = typescale[variant];
  return (
    <SkiaText
      text={text}
      fontFamily={variant === 'Caption1-Reg' ? FONTS.ProximaNovaRegular : FONTS.PrximaNovaSemiBold}
      fontSize={fontSize}
      lineHeight={lineHeight}
      fontColor={colors[color]}
      style={{ justifyContent: 'center', flexShrink: 1 }}
      testID={testID}
    />
  );
}
