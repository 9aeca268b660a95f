import { Fragment } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import {
  selectFxRates,
  selectHoldings,
  selectHoldingsFailure,
  selectIsHoldingsLoaded,
  selectOptionHoldings,
  selectPortfolioId,
} from '@/store/trade-account/selectors';
import { selectIsAccountKnown } from '@/store/user/selectors';
import { HoldingsCard } from '@/trade/holdings-watch/holdings/HoldingsCard';
import { HoldingsHeading } from '@/trade/holdings-watch/holdings/HoldingsHeading';
import { OptionsPreview } from '@/trade/holdings-watch/holdings/options/OptionsPreview';
import { useOpenHolding } from '@/trade/holdings-watch/holdings/useOpenHolding';
import { useOpenHoldings } from '@/trade/holdings-watch/holdings/useOpenHoldings';
import { getPositions } from '@/trade/holdings-watch/portfolio/list/positions';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { RowsSkeleton } from '@/ui/feedback/RowsSkeleton';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

import { EmptyList } from './EmptyList';

/** How many the home shows. */
const SHOWN = 3;

/** The largest of the customer's holdings, and the first of their options. */
export function Holdings() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations();
  const isAccountKnown = useAppSelector(selectIsAccountKnown);
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const hasFailed = useAppSelector(selectHoldingsFailure);
  const hasStocks = useAppSelector(selectHoldings).length > 0;
  const options = useAppSelector(selectOptionHoldings);
  const hasOptions = options.length > 0;

  if (hasStocks || hasOptions)
    return (
      <>
        {hasStocks && <Stocks />}
        {hasOptions && <OptionsPreview options={options} isFirst={!hasStocks} />}
      </>
    );
  if (hasFailed) return <LoadFailed compact onRetry={() => dispatch(fetchHoldings())} />;
  if (hasAccount ? !isLoaded : !isAccountKnown) return <RowsSkeleton />;
  return (
    <EmptyList
      text={texts.holdings_screen.homepage_empty_view_text}
      ctaText={texts.holdings_screen.explore_cta}
      onPress={() => {
        logAnalytics(HOME_EVENTS.holdingsExploreClick());
        navigation.navigate(ActRoutes.DISCOVER);
      }}
    />
  );
}

function Stocks() {
  const openHoldings = useOpenHoldings();
  const all = useAppSelector(selectHoldings);
  const currency = useReportingCurrency();
  const rates = useAppSelector(selectFxRates);
  const largest = getPositions(all, [], currency, rates).flatMap(({ holding }) => holding ?? []);
  const openHolding = useOpenHolding('Homepage');
  return (
    <>
      <HoldingsHeading />
      {largest.slice(0, SHOWN).map((holding, index) => (
        <Fragment key={getStockId(holding)}>
          {index > 0 && <ZUIDivider color="B05" />}
          <HoldingsCard {...holding} onPress={() => openHolding(holding)} />
        </Fragment>
      ))}
      {all.length > SHOWN && (
        <ViewAllCta
          onPress={() => {
            logAnalytics(HOME_EVENTS.holdingsViewAllClick());
            openHoldings();
          }}
        />
      )}
    </>
  );
}
