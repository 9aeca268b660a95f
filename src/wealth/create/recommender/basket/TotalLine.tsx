/*
 * Shows the sum of the shares and, if it is not exactly WHOLE, how much is missing or too much. It
 * stands inside Announced, so a changed total can be read out as well.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { Announced } from '@/ui/feedback/Announced';
import { spacing } from '@/ui/theme/tokens';
import { WHOLE } from '@/wealth/catalogue/store/basketEntries';
import { RecText } from '@/wealth/create/recommender/RecText';

/** Says what keeps the main button switched off. */
export function TotalLine({ total }: { total: number }) {
  const texts = useTranslations().recommender_result.basket;
  // If WHOLE is 100, a total of 85 gives the missing text with 15, and 110 the excess text with
  // 10. An exact total also picks the excess text, but the check below keeps it off the screen.
  const advice = total < WHOLE ? texts.missing_text : texts.excess_text;
  return (
    <Announced onlyChanges>
      <View style={styles.line}>
        <RecText variant="subtitle3">{interpolate(texts.total_text, { total })}</RecText>
        {total !== WHOLE && (
          <RecText variant="caption1-medium" tone="R02" style={styles.advice}>
            {interpolate(advice, { share: Math.abs(WHOLE - total) })}
          </RecText>
        )}
      </View>
    </Announced>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  advice: { flex: 1, textAlign: 'right' },
});
