/*
 * Shows a note on the currency and, once the figures are fetched, a calculator. The hook fetches
 * the figures, the store tells whether that failed, and both together give the loading state that
 * is handed up through `showLoader`. The form uses it to cover the page and disable its button.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { CURRENCIES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { makeStyles } from '@/ui/theme/useTheme';
import { fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { getTypeRecordsError } from '@/wealth/catalogue/store/selectors';
import { UsdPotCalc } from '@/wealth/information/popup/cards/UsdPotCalc';
import { useFetchPortfolioData } from '@/wealth/information/useFetchPortfolioData';

const { PLOVA_USD } = PORTFOLIO_TYPES;

/** Says that the portfolio is in US dollars, and what they would earn in it. */
export function PlovaUsdSection({ showLoader }: { showLoader: (isShown: boolean) => void }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useTranslations().withdraw_funds_screen.conversion_section;
  // The retry below passes these same arguments, and the two have to stay alike for it to fetch
  // the same figures.
  const isFetched = useFetchPortfolioData(PLOVA_USD, '', false);
  const hasFailed = useAppSelector((state) => getTypeRecordsError(state, PLOVA_USD) !== null);
  // A failure ends the loading too. Otherwise the form would stay covered, with neither the retry
  // nor the submit button within reach.
  const isLoading = !isFetched && !hasFailed;
  // Reported from an effect because it sets the parent's state, which mustn't happen during
  // render. `showLoader` should keep its identity between renders, as a state setter does, or the
  // effect runs again each time.
  useEffect(() => showLoader(isLoading), [showLoader, isLoading]);
  // Fetched figures win over an error: the retry appears only while there is nothing to show.
  return (
    <View style={styles.section}>
      <ZUIBanner
        showInfoIcon
        textVariant="Caption1-Reg"
        text={interpolate(texts.portfolio_text, { currency: CURRENCIES.USD })}
      />
      {isFetched && (
        <View style={styles.fullWidth}>
          <UsdPotCalc />
        </View>
      )}
      {!isFetched && hasFailed && (
        <LoadFailed compact onRetry={() => dispatch(fetchPortfoliosData(PLOVA_USD, '', false))} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s3 },
  // The calculator brings its own margins.
  fullWidth: { marginHorizontal: -spacing.s4 },
}));
