import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import {
  TextInputAdapter,
  type TextInputAdapterProps,
} from '@/forms-charts/form/adapters/TextInputAdapter';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

interface TextInputWithLabelProps extends TextInputAdapterProps {
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Another input in place of the text field. */
  render?: ComponentType<TextInputAdapterProps>;
}

/** A text field of the older forms under its question. */
export function TextInputWithLabel({
  title,
  containerStyle,
  value = '',
  render,
  ...input
}: TextInputWithLabelProps) {
  const { colors } = useTheme();
  const Input = render ?? TextInputAdapter;
  return (
    <View style={[{ gap: spacing.xxs }, containerStyle]}>
      <AppText variant="body2" type="semiBold" color={colors.B01}>
        {title}
      </AppText>
      <Input
        aria-label={title}
        value={value}
        showAnimation={false}
        infoProps={{ variant: 'caption1', color: colors.B03 }}
        {...input}
      />
    </View>
  );
}
