import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface BasketDisclaimerProps {
  disclaimerText: string;
  divYieldText?: string;
}

/** The small print under a basket or a list of them. */
export function BasketDisclaimer({ disclaimerText, divYieldText }: BasketDisclaimerProps) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1, marginHorizontal: spacing.s4, marginVertical: spacing.s6 }}>
      {[disclaimerText, divYieldText].filter(Boolean).map((text) => (
        <TextView key={text} variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
          {text}
        </TextView>
      ))}
    </View>
  );
}
