/*
 * Shows a notice with an icon and the date of a recent rebalance. How long it counts as recent is
 * up to checkTimestampToShowCard. It can't be pressed, and unlike the history card it isn't
 * withheld from custom portfolios.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { checkTimestampToShowCard } from '@/localisation/dates';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { SectionProps } from '@/wealth/dashboard/portfolio-details/sections/sectionProps';
import { RebalancingCardTestIDs } from '@/wealth/dashboard/portfolio-details/sections/testIds';

import { ic_auto_rebalance } from './ic_auto_rebalance';

/** Tells of the latest rebalance while it is news. */
export function RebalancingCard({ portfolio }: SectionProps) {
  const texts = useTranslations().portfolio;
  const styles = useStyles();
  // Reads only the first entry, so the history has to arrive with the latest first. A missing or
  // empty history gives undefined and hides the card.
  const date = portfolio.rebalanceHistory?.[0]?.date;
  if (!date || !checkTimestampToShowCard(date)) return null;
  // As one accessible element, the heading and the date are read out together by a screen reader.
  return (
    <View accessible testID={RebalancingCardTestIDs.CONTAINER} style={styles.card}>
      <ZUIIcon source={ic_auto_rebalance} size={40} />
      <View style={styles.texts}>
        <ZUITextView variant="Label3-Wide" color="B07" upperCase>
          {texts.porfolioRebalanced}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg">{rawDateToRequiredDateWith(date)}</ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
