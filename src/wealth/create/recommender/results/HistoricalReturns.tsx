/*
 * Shows what a principal would have become: a heading with the return, the end value next to a
 * coloured chip with the gain or loss, and a footnote that compares it with a traditional return.
 * The figures arrive ready in `data`; the component formats them and puts them into translated
 * sentences. The asterisk after the chip's amount points to the footnote at the bottom. One look,
 * light or dark, is handed to the styles, the surrounding scope and the tooltip, so the three have
 * to agree.
 */
import { View } from 'react-native';

import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import type { RecommendedBasket } from '@/wealth/catalogue/store/records';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';
import { RecTooltip } from '@/wealth/create/recommender/RecTooltip';
import { resultTestIds } from '@/wealth/create/recommender/testIds';

interface HistoricalReturnsProps {
  /** In Singapore dollars. Its `annualizedReturn` is the whole gain as an amount. */
  data: Omit<RecommendedBasket['data'], 'topFiveCountriesData'>;
  /**
   * Only 'dark' changes the look; any other value, or none, gives the styles no theme of their own
   * and the scope a false `isDark`.
   */
  componentTheme?: Look;
}

/**
 * The currency sign goes first, which is why the gain below is passed in as an absolute value and
 * gets its plus or minus outside this helper.
 */
const inDollars = (amount: number) => currencySign.SGD + formatNumberWithCommas(amount);

/** What the mix would have made of some money, beside a savings account. */
export function HistoricalReturns({ data, componentTheme }: HistoricalReturnsProps) {
  const isDark = componentTheme === 'dark';
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  const texts = useTranslations().recommender_result.historical_returns;
  const principalAmount = formatNumberWithCommas(data.principalAmount);
  // Picks the sign, the text tone and the chip colour together. With -120 the chip reads '-', the
  // currency sign, the formatted 120 and '*'; a gain of exactly 0 isn't a loss, so it gets '+' and
  // the green tone.
  const isLoss = data.annualizedReturn < 0;
  return (
    <ThemeScope isDark={isDark}>
      <View testID={resultTestIds.HIST_RETURN_CONTAINER} style={styles.block}>
        <View style={styles.row}>
          <RecText variant="caption2" style={styles.header}>
            {interpolate(texts.header_title, { annualisedReturn: data.returns })}
          </RecText>
          <RecTooltip
            screenTheme={componentTheme}
            caption={texts.tooltip_header}
            description={interpolate(texts.tooltip_desc, { principalAmount })}
            onTooltipClick={() => logAnalytics(RECOMMENDER_EVENTS.HISTORICAL_TOOLTIP_CLICK())}
          />
        </View>
        <View style={styles.row}>
          <RecText variant="headline5">{inDollars(data.nav)}</RecText>
          <View style={[styles.chip, isLoss && styles.loss]}>
            <RecText variant="button3" tone={isLoss ? 'R02' : 'GR02'}>
              {`${isLoss ? '-' : '+'}${inDollars(Math.abs(data.annualizedReturn))}*`}
            </RecText>
          </View>
        </View>
        <RecText variant="caption1">{interpolate(texts.desc, { principalAmount })}</RecText>
        <RecText variant="caption3" tone="B03">
          {'* '}
          {interpolate(texts.footer, {
            traditionalTotal: formatNumberWithCommas(data.traditionReturn),
            traditionalReturn: data.traditionReturnPercentage,
          })}
        </RecText>
      </View>
    </ThemeScope>
  );
}

/**
 * `loss` sets nothing but the background, and it comes after `chip` in the style array, so it
 * overrides the green while padding and corners stay.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  header: { flexShrink: 1 },
  chip: {
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderRadius: radius.s,
    backgroundColor: colors.GR01,
  },
  loss: { backgroundColor: colors.R01 },
}));
