import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DailyPulseSentimentEnum as Sentiment } from '@/constants/trade';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';

const badges: Partial<Record<string, { label: string; color: string }>> = {
  [Sentiment.POSITIVE]: { label: 'POSITIVE', color: 'G.6' },
  [Sentiment.NEGATIVE]: { label: 'NEGATIVE', color: 'R.5' },
  [Sentiment.NEUTRAL]: { label: 'NEUTRAL', color: 'N.14' },
};

interface SentimentBadgeProps {
  sentiment?: Sentiment;
  style?: StyleProp<ViewStyle>;
}

/** The tone of a card. One that the app doesn't know gets no badge. */
export function SentimentBadge({ sentiment, style }: SentimentBadgeProps) {
  const badge = sentiment && badges[sentiment];
  if (!badge) return null;
  return (
    <View style={[styles.badge, { backgroundColor: getColor(badge.color) }, style]}>
      <AppText variant="subtitle4" color="N.2" style={styles.label}>
        {badge.label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { minHeight: 22, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 12 },
  label: { lineHeight: 18 },
});
