import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface SheetMessageProps {
  title: string;
  description: string;
  testID?: string;
}

/** What a `ChoiceSheet` says above its buttons. */
export function SheetMessage({ title, description, testID }: SheetMessageProps) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s2, marginBottom: spacing.s2 }}>
      <TextView role="heading" variant="Title-Bolder-Lg">
        {title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" testID={testID}>
        {description}
      </TextView>
    </View>
  );
}
