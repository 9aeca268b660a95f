/*
 * Shows a two-line notice with a date in its caption and a duration in its description. The date
 * comes from the portfolio's funding data and the duration from the store, by portfolio type.
 * Unless both are there and the deposit is realised, nothing is shown.
 */
import { View } from 'react-native';

import { selectPortfolioSettlementDuration } from '@/app/init/store/selectors';
import { SRSFundingStatus } from '@/constants/portfolios';
import { Clock } from '@/forms-charts/icons/Clock';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { settlementDurationBannerTestIDs as ids } from './testIds';

interface PortfolioSettlementDurationBannerProps {
  portfolio: Portfolio;
  testID?: string;
}

/** Says how long money from the retirement scheme takes to be invested, once the bank has released it. */
export function PortfolioSettlementDurationBanner({
  portfolio,
  testID = ids.CONTAINER,
}: PortfolioSettlementDurationBannerProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio.settlement_banner;
  const duration = useAppSelector((state) =>
    selectPortfolioSettlementDuration(state, portfolio.type),
  );
  // These data may be missing, hence the optional access from here on; a portfolio without them
  // simply gets no banner.
  const funding = portfolio.additionalDataForFundSource;
  const date = getDate(funding?.fundingRealisationDate);
  // A date alone is not enough: with any other funding status the banner stays away, even if a
  // realisation date is present. A missing or zero duration hides it too, so neither text is
  // filled in with a gap.
  if (!date || !duration || funding?.srsFundingStatus !== SRSFundingStatus.DEPOSIT_REALISED)
    return null;
  // The caller's testID replaces only that of the container; the two texts keep theirs.
  return (
    <View style={styles.banner} testID={testID}>
      <ZUIIcon source={Clock} size={16} color="G04" />
      <View style={styles.texts}>
        <ZUITextView variant="Label3-Wide" color="G04" upperCase testID={ids.CAPTION_TEXT}>
          {interpolate(texts.caption_text, { date })}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" testID={ids.DESCRIPTION_TEXT}>
          {interpolate(texts.description_text, { duration })}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    gap: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
