/*
 * Lists the translated terms for non-professional subscribers as evenly spaced bullet points.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useTheme } from '@/ui/theme/useTheme';

import { BulletPoint } from './BulletPoint';

/** Who counts as a non-professional subscriber of market data. */
export function SubscriberTerms() {
  // A list of strings. Each one is also its React key, so no two terms may be equal.
  const { non_professional_tooltip } = useTranslations().sign_contract_screen;
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s3 }}>
      {non_professional_tooltip.map((term) => (
        <BulletPoint key={term} label={term} />
      ))}
    </View>
  );
}
