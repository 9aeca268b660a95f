import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { type Verdict, VERDICT_COLORS, VERDICTS } from './ratings';

interface AnalystRecommendationCardProps extends Record<Verdict, number> {
  total: number;
}

/** How the analysts are divided today. Its colours are the legend of the graph below. */
export function AnalystRecommendationCard({ total, ...counts }: AnalystRecommendationCardProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useActTranslations().stock_details_screen.analyst_ratings_card_component;
  const rated = counts.buy + counts.hold + counts.sell;
  const shares = VERDICTS.map((verdict) => ({
    label: texts[`${verdict}_text`],
    count: counts[verdict],
    backgroundColor: colors[VERDICT_COLORS[verdict]],
  }));
  return (
    <View style={styles.card}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {interpolate(texts.analysts_text, { count: total || rated })}
      </ZUITextView>
      <View style={styles.bar}>
        {shares.map(
          ({ label, count, backgroundColor }) =>
            count > 0 && <View key={label} style={{ flex: count, backgroundColor }} />,
        )}
      </View>
      <View style={styles.legend}>
        {shares.map(({ label, count, backgroundColor }) => (
          <View key={label} accessible style={styles.entry}>
            <View style={[styles.dot, { backgroundColor }]} />
            <ZUITextView variant="Caption1-Reg" color="B03">
              {label}
            </ZUITextView>
            <ZUITextView variant="Sub3-Semi">{count}</ZUITextView>
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing, radius }) => ({
  card: { gap: spacing.s3 },
  bar: {
    flexDirection: 'row',
    gap: spacing.xxxxs,
    height: spacing.s3,
    overflow: 'hidden',
    borderRadius: radius.s,
  },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: spacing.s2, height: spacing.s2, borderRadius: radius.max },
}));
