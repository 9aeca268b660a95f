import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import type { KitTextProps } from '@/ui/text/useTextProps';
import { useTheme } from '@/ui/theme/useTheme';

interface DataFieldProps {
  label: string;
  value?: string | null;
  valueProps?: KitTextProps;
  style?: StyleProp<ViewStyle>;
  /** Marks the value. */
  testID?: string;
}

/** What can be read but not changed. */
export function DataField({ label, value, valueProps, style, testID }: DataFieldProps) {
  const { spacing } = useTheme();
  return (
    <View style={[{ gap: spacing.s1 }, style]}>
      <TextView variant="Body-Regular-Sm">{label}</TextView>
      <TextView variant="Body-Bolder-Sm" testID={testID} {...valueProps}>
        {value || '-'}
      </TextView>
    </View>
  );
}
