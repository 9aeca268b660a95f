import { Fragment } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { HOME_EVENTS } from '@/home/brokerage/tradeHomeAnalytics';
import { ViewAllCta } from '@/home/brokerage/ViewAllCta';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import {
  selectHoldings,
  selectHoldingsFailure,
  selectIsHoldingsLoaded,
  selectOptionHoldings,
  selectPortfolioId,
} from '@/store/trade-account/selectors';
import type { Holding } from '@/store/trade-account/slice';
import { selectIsAccountKnown } from '@/store/user/selectors';
import { HoldingOptionCard } from '@/trade/holdings-watch/holdings/HoldingOptionCard';
import { HoldingsCard } from '@/trade/holdings-watch/holdings/HoldingsCard';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { EmptyList } from './EmptyList';
import { joinLabels, ListHeading } from './ListHeading';
import { RowsSkeleton } from './RowsSkeleton';
import { useOpenHoldings } from './useOpenHoldings';

/** How many of each kind the home shows. */
const SHOWN = 3;

/** The first of the customer's holdings, and of their options. */
export function Holdings() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations();
  const isAccountKnown = useAppSelector(selectIsAccountKnown);
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const hasFailed = useAppSelector(selectHoldingsFailure);
  const hasStocks = useAppSelector(selectHoldings).length > 0;
  const hasOptions = useAppSelector(selectOptionHoldings).length > 0;

  if (hasStocks || hasOptions)
    return (
      <>
        {hasStocks && <Stocks />}
        {hasOptions && <Options isFirst={!hasStocks} />}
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
  const navigation = useAppNavigation();
  const openHoldings = useOpenHoldings();
  const texts = useActTranslations().holdings_screen;
  const all = useAppSelector(selectHoldings);
  const openHolding = (holding: Holding) => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.navigate(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(holding),
      sourceScreen: ActRoutes.TAB_HOME,
    });
  };
  return (
    <>
      <ListHeading
        left={joinLabels(texts.asset_text, texts.price_text, texts.day_change_text)}
        right={joinLabels(texts.value_text, texts.unrealised_pnl_text, texts.qty_text)}
      />
      {all.slice(0, SHOWN).map((holding, index) => (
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

function Options({ isFirst }: { isFirst: boolean }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().holdings_screen;
  const all = useAppSelector(selectOptionHoldings);
  return (
    <View style={!isFirst && styles.below}>
      <ZUITextView role="heading" variant="Sub3-Semi" style={styles.title}>
        {texts.options_header_text}
      </ZUITextView>
      <ListHeading
        left={joinLabels(texts.type_text, texts.status_text, texts.expiry_text)}
        right={joinLabels(texts.unrealised_pnl_text, texts.price_text, texts.qty_text)}
      />
      {all.slice(0, SHOWN).map((option, index) => {
        const { optionSecurityMeta: meta } = option;
        return (
          meta && (
            <Fragment key={option.ticker}>
              {index > 0 && <ZUIDivider color="B05" />}
              <HoldingOptionCard
                ticker={option.ticker}
                country={option.country}
                currency={option.currency}
                cost={option.cost}
                currentPrice={option.currentPrice}
                lastClosingPrice={option.lastClosingPrice}
                units={option.units}
                unitsTillYesterday={option.unitsTillYesterday}
                expiryDate={meta.expirationDate}
                multiplier={Number(meta.multiplier)}
                status={meta.state}
                strikePrice={meta.strikePrice}
                type={meta.type}
                underlyingTicker={meta.underlyingTicker}
                onPress={() => navigation.navigate(ActRoutes.CONTRACT_DETAILS, { option })}
              />
            </Fragment>
          )
        );
      })}
      {all.length > SHOWN && (
        <ViewAllCta onPress={() => navigation.navigate(ActRoutes.OPTION_HOLDINGS)} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  below: {
    marginTop: spacing.s4,
    paddingTop: spacing.s4,
    borderTopWidth: 1,
    borderTopColor: colors.B05,
  },
  title: { marginTop: spacing.s2 },
}));
