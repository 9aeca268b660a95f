import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface AutoInvestHeaderProps {
  headerText: string;
  titleText: string;
}

export function AutoInvestHeader({ headerText, titleText }: AutoInvestHeaderProps) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1 }}>
      <TextView upperCase variant="Label4-Wide" color="materialOnSurfaceVariant">
        {headerText}
      </TextView>
      <TextView role="heading" variant="Headline-Bolder-Md">
        {titleText}
      </TextView>
    </View>
  );
}
