import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';

type TextProps = ComponentProps<typeof ZUITextView>;

interface ListTitlesProps {
  firstTitle: string;
  secondTitle: string;
  titleColor?: TextProps['color'];
  variant?: TextProps['variant'];
  style?: StyleProp<ViewStyle>;
}

/** Two short texts, one at each end of a row. */
export function ListTitles({
  firstTitle,
  secondTitle,
  titleColor = 'B03',
  variant = 'Caption1-Reg',
  style,
}: ListTitlesProps) {
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'space-between' }, style]}>
      <ZUITextView variant={variant} color={titleColor}>
        {firstTitle}
      </ZUITextView>
      <ZUITextView variant={variant} color={titleColor}>
        {secondTitle}
      </ZUITextView>
    </View>
  );
}
