import type { StyleProp, TextStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';

interface RenderBreakWordProps {
  str?: string;
  textVariant?: TypescaleKey;
  color?: ColorName;
  style?: StyleProp<TextStyle>;
}

/** A sentence word by word, so that in a wrapping row something drawn can stand among its words. */
export function RenderBreakWord({
  str,
  textVariant = 'Caption1-Reg',
  color = 'B02',
  style,
}: RenderBreakWordProps) {
  return str?.split(' ').map((word, index, words) => (
    <ZUITextView key={index} variant={textVariant} color={color} style={style}>
      {index < words.length - 1 ? `${word} ` : word}
    </ZUITextView>
  ));
}
