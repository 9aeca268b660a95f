/*
 * Lists the holdings under a summary, a market filter and column titles, with the options in the
 * footer. Holdings and their load state come from useHoldings, options and cash from the store;
 * the chosen market is the only state kept here, and it narrows both the list and the options.
 * With neither a holding nor an option the header gives way to an empty view, which shows a failed
 * load, a skeleton or a way to start.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { AllFilterEnum, type ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { selectOptionHoldings, selectTotalCashBalanceData } from '@/store/trade-account/selectors';
import type { Holding } from '@/store/trade-account/slice';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { RowsSkeleton } from '@/ui/feedback/RowsSkeleton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { useTheme } from '@/ui/theme/useTheme';

import { AppBarList } from './AppBarList';
import { HoldingsCard } from './HoldingsCard';
import { HOLDINGS_EVENTS } from './holdingsEvents';
import { HoldingsHeading } from './HoldingsHeading';
import { HoldingsSummary } from './HoldingsSummary';
import { NoHoldings } from './NoHoldings';
import { OptionsPreview } from './options/OptionsPreview';
import { testIDs } from './testIds';
import { useHoldings } from './useHoldings';
import { useOpenHolding } from './useOpenHolding';

type Market = ExchangeEnum | AllFilterEnum;

/** All holdings, for accounts without the portfolio page. */
export function HoldingsScreen() {
  // The container is a component of its own so that its hooks run below the product context;
  // called here, they would run outside it.
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <HoldingsContainer />
    </ProductContextWrapper>
  );
}

function HoldingsContainer() {
  const { title_text } = useActTranslations().holdings_screen;
  const openHolding = useOpenHolding(ActRoutes.HOLDINGS);
  const { holdings, markets, isLoaded, load } = useHoldings();
  const options = useAppSelector(selectOptionHoldings);
  // The exchange rates come with the cash.
  const hasCash = useAppSelector((state) => selectTotalCashBalanceData(state) !== undefined);
  // The cash has a load of its own, apart from that of the holdings. hasCash looks at the store
  // and not at this load, so cash that is already there counts while a new fetch is under way.
  const cash = useAccountLoad(fetchTotalCashBalance(), { refreshOnFocus: true });
  // Not reset when its market disappears, as the screen goes by market below. If that market comes
  // back while the screen is mounted, the choice applies again.
  const [chosen, setChosen] = useState<Market>(AllFilterEnum.ALL);
  useEffect(() => {
    logAnalytics(HOLDINGS_EVENTS.screenLoad());
  }, []);

  // The last holding of the chosen market may have been sold since.
  const market = markets.find((one) => one === chosen) ?? AllFilterEnum.ALL;
  const isShown = ({ country }: Holding) => market === AllFilterEnum.ALL || country === market;
  const shownOptions = options.filter(isShown);
  // Counts what is held before the filter, so a filter that hides every card doesn't bring up the
  // empty view. With 0 holdings and 2 options the sum is 2: the list has no cards, but the options
  // still show in the footer.
  const isEmpty = holdings.length + options.length === 0;

  const open = (holding: Holding) => {
    logAnalytics(HOLDINGS_EVENTS.holdingsCardClick());
    logAnalytics(HOLDINGS_EVENTS.viewSecurityClick(holding.ticker));
    openHolding(holding);
  };
  // The order of the tests matters. A failed load comes first, since without data the screen can't
  // say that nothing is held. NoHoldings then waits for the cash, because its button depends on
  // the balance; if the cash isn't loading and still isn't there, it shows anyway and offers the
  // markets.
  const renderEmpty = () => {
    if (!isLoaded && load.hasFailed) return <LoadFailed onRetry={load.retry} />;
    if (hasCash || !cash.isLoading) return <NoHoldings />;
    return (
      <View testID={testIDs.BODY_SKELETON}>
        <RowsSkeleton />
      </View>
    );
  };
  // The loader shows only until holdings have loaded once; a later load leaves the list in view.
  // The summary is left out when the cash is neither there nor on its way, since its total needs
  // the exchange rates. With a single market there is nothing to choose, so the filter is left out
  // too.
  return (
    <AppBarList
      title={title_text}
      cover={!isLoaded && load.isLoading ? <Loader theme="light" testID={testIDs.LOADER} /> : null}
      testID={testIDs.HOLDINGS_CONTAINER}
      data={holdings.filter(isShown)}
      keyExtractor={(holding) => getStockId(holding)}
      renderItem={({ item }) => (
        <HoldingsCard {...item} testID={testIDs.HOLDING_ITEM} onPress={() => open(item)} />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        isEmpty ? null : (
          <>
            {(hasCash || cash.isLoading) && <HoldingsSummary isLoading={!hasCash} />}
            {markets.length > 1 && (
              <MarketFilter markets={markets} market={market} onChange={setChosen} />
            )}
            {holdings.length > 0 && <HoldingsHeading testID={testIDs.LIST_HEADER} />}
          </>
        )
      }
      ListEmptyComponent={isEmpty ? renderEmpty() : null}
      ListFooterComponent={
        shownOptions.length > 0 ? <OptionsPreview options={shownOptions} isFirst={false} /> : null
      }
      refreshing={load.isRefreshing}
      onRefresh={() => {
        // One pull renews both loads, as the summary needs the cash as well as the holdings. The
        // refresh indicator follows the holdings alone.
        load.refresh();
        cash.retry();
      }}
    />
  );
}

/**
 * Defined outside the container so that it stays the same component between renders; one made
 * inline would be mounted anew each time.
 */
const Separator = () => <ZUIDivider color="B05" />;

interface MarketFilterProps {
  markets: readonly ExchangeEnum[];
  market: Market;
  onChange: (market: Market) => void;
}

function MarketFilter({ markets, market, onChange }: MarketFilterProps) {
  const { spacing } = useTheme();
  const { all_filter_label } = useActTranslations().general;
  // The button for all markets comes first, so buttons run one ahead of markets: the market at
  // index 0 has button 1. Searching buttons, not markets, keeps selectedIndex right for both kinds
  // of choice.
  const buttons = [
    { label: all_filter_label, value: AllFilterEnum.ALL },
    ...markets.map((value) => ({ label: value, value })),
  ];
  return (
    <View testID={testIDs.EXCHANGE_FILTERS} style={{ marginTop: spacing.s4 }}>
      <ChipButtonGroup<Market>
        buttons={buttons}
        selectedIndex={buttons.findIndex(({ value }) => value === market)}
        onPress={(_, { value }) => {
          logAnalytics(HOLDINGS_EVENTS.marketFilterSelect(value));
          onChange(value);
        }}
      />
    </View>
  );
}
