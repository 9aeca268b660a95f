/*
 * Previews the day's movers as short sorted lists, with a button to the full screen. Given an
 * exchange, it shows that market's lists through useMovers; without one, it shows two tabs that
 * read the market's movers and the customer's holdings straight from the store. Both market paths
 * meet in CategoryMovers, and rows are drawn by Movers, which sorts before it cuts. The chosen
 * category is local state of the branch that shows it, and travels to the full screen when that is
 * opened.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import {
  type ExchangeEnum,
  MoverCategories,
  moverCategorySortOrder,
  SortOrderEnum,
} from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DAILY_TOP_MOVERS_EVENTS as EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useIsMoverCategoriesEnabled } from '@/shared/account/featureGates';
import { useAppSelector } from '@/store/hooks';
import { selectHoldings } from '@/store/trade-account/selectors';
import {
  selectTopMoversByCategory,
  selectTopMoversMetaError,
  selectTopMoversMetaLoading,
} from '@/store/trade-home/selectors';
import { SortedStocksList } from '@/trade/security/components/SortedStocksList';
import { Loader } from '@/ui/feedback/Loader';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { SectionTabs } from '@/ui/tabs/SectionTabs';
import { TopMoversTabBar } from '@/ui/tabs/TopMoversTabBar';
import { addPackage } from '@/ui/testIds';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type Mover, MoverCard } from './MoverCard';
import { MoverCategory } from './MoverCategory';
import { NoMovers } from './NoMovers';
import { useMovers } from './useMovers';

const testIDs = addPackage({
  DAILY_TOP_MOVERS_CAPTION: 'daily_top_movers_caption',
  VIEW_MORE_CTA: 'view_more_cta',
});

/**
 * Used for the previews of all markets and, as the default limit of Movers, for the holdings.
 */
const SHOWN = 3;
const SHOWN_OF_ONE_MARKET = 5;
/**
 * One shared array, so the fallback keeps its identity from render to render, where a literal in
 * place would be new each time.
 */
const NO_STOCKS: readonly Mover[] = [];

interface TopMoversOverviewProps extends SceneProps {
  /** Only this market. */
  exchange?: ExchangeEnum;
  /** Without it, that market's lists are shown as they are held. */
  fetchOnMount?: boolean;
}

/** What moved most today. */
export function TopMoversOverview({ exchange, ...props }: TopMoversOverviewProps) {
  // Two components and not a branch inside one, since each calls hooks of its own. Changing from
  // one to the other remounts and forgets the chosen category. Everywhere reads only
  // `sourceScreen`, so `fetchOnMount` matters only together with an exchange.
  return exchange ? <OneMarket {...props} exchange={exchange} /> : <Everywhere {...props} />;
}

function OneMarket({
  exchange,
  fetchOnMount = false,
  sourceScreen,
}: TopMoversOverviewProps & { exchange: ExchangeEnum }) {
  const styles = useStyles();
  const { top_movers_caption } = useActTranslations().discover_screen;
  const [category, setCategory] = useState<MoverCategories>(MoverCategories.GAINERS);
  // The category picks the list read from the store and is part of the load's key, so a press on a
  // chip changes both together. While `fetchOnMount` is false, a new category is only read and not
  // asked for.
  const { movers, load } = useMovers(category, exchange, fetchOnMount);
  // The choice below rests on useMovers giving undefined where there is no list. An empty array
  // would count as a list and draw the button without rows.
  return (
    <>
      <SectionTitle variant="Label2-Wide" testID={testIDs.DAILY_TOP_MOVERS_CAPTION}>
        {top_movers_caption}
      </SectionTitle>
      <MoverCategory
        selectedCategory={category}
        containerStyle={styles.marketChips}
        onCategoryChange={setCategory}
      />
      <View style={styles.list}>
        {movers ? (
          <CategoryMovers
            stocks={movers}
            category={category}
            exchange={exchange}
            sourceScreen={sourceScreen}
          />
        ) : (
          <NoMovers load={load} />
        )}
      </View>
    </>
  );
}

/** In all markets, and among the customer's own holdings. */
function Everywhere({ sourceScreen }: SceneProps) {
  const styles = useStyles();
  const { home_screen } = useActTranslations();
  // Each route carries its own scene and analytics event, so neither the tab bar nor `renderScene`
  // has to branch on the key. A further tab needs only an entry here.
  const routes = [
    {
      key: 'market',
      title: home_screen.market_news_tab,
      Scene: MarketMovers,
      event: EVENTS.selectMarketTab(),
    },
    {
      key: 'holdings',
      title: home_screen.portfolio_news_tab,
      Scene: HoldingMovers,
      event: EVENTS.selectMySecuritiesTab(),
    },
  ];
  return (
    <View style={styles.section}>
      <SectionTitle testID={testIDs.DAILY_TOP_MOVERS_CAPTION}>
        {home_screen.top_movers_title}
      </SectionTitle>
      <SectionTabs
        routes={routes}
        renderTabBar={(bar) => (
          <TopMoversTabBar
            {...bar}
            containerBackground={styles.bar}
            onTabPress={({ route }) => logAnalytics(route.event)}
          />
        )}
        renderScene={({ Scene }) => (
          <View style={styles.list}>
            <Scene sourceScreen={sourceScreen} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The screen that hosts the cards, handed down unchanged until it reaches MoverCard.
 */
interface SceneProps {
  sourceScreen: string;
}

function MarketMovers({ sourceScreen }: SceneProps) {
  const styles = useStyles();
  const { general, top_movers_screen } = useActTranslations();
  const hasCategories = useIsMoverCategoriesEnabled();
  // Without the categories gate no chips are drawn, so this stays at GAINERS as long as the
  // component is mounted.
  const [category, setCategory] = useState<MoverCategories>(MoverCategories.GAINERS);
  // This component starts no load: it shows what the store holds, and a category without an entry
  // counts as empty.
  const movers = useAppSelector(selectTopMoversByCategory)[category] ?? NO_STOCKS;
  const isLoading = useAppSelector(selectTopMoversMetaLoading);
  // Only null means that there was no error; any other value counts as a failure.
  const hasFailed = useAppSelector(selectTopMoversMetaError) !== null;
  // Seen only when there are no movers and no load is running, so a failed refresh does not hide
  // rows that are already held.
  const emptyText = hasFailed ? general.error_text : top_movers_screen.empty_title;
  return (
    <>
      {hasCategories && (
        <MoverCategory
          selectedCategory={category}
          containerStyle={styles.chips}
          onCategoryChange={setCategory}
        />
      )}
      {movers.length > 0 && (
        <CategoryMovers stocks={movers} category={category} sourceScreen={sourceScreen} />
      )}
      {movers.length === 0 &&
        (isLoading ? (
          <Loader style={styles.loader} />
        ) : (
          <ZUITextView color="B03" style={styles.empty}>
            {emptyText}
          </ZUITextView>
        ))}
    </>
  );
}

interface CategoryMoversProps extends SceneProps {
  stocks: readonly Mover[];
  category: MoverCategories;
  exchange?: ExchangeEnum;
}

/**
 * The exchange does two things here: it raises the limit from 3 to 5, and it goes along to the
 * full screen as the market to open. When it is undefined, TopMoversContainer finds no match and
 * starts at its first tab, or unfiltered where there are no tabs.
 */
function CategoryMovers({ stocks, category, exchange, sourceScreen }: CategoryMoversProps) {
  const navigation = useAppNavigation();
  return (
    <>
      <Movers
        stocks={stocks}
        order={moverCategorySortOrder[category] ?? SortOrderEnum.None}
        limit={exchange ? SHOWN_OF_ONE_MARKET : SHOWN}
        sourceScreen={sourceScreen}
      />
      <ViewAllCta
        testID={testIDs.VIEW_MORE_CTA}
        onPress={() => {
          logAnalytics(EVENTS.marketViewMoreClick());
          // Passing the category on lets the opened tab start with the chip that was chosen here.
          navigation.navigate(ActRoutes.DAILY_TOP_MOVERS, { category, exchange });
        }}
      />
    </>
  );
}

function HoldingMovers({ sourceScreen }: SceneProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { home_screen, holdings_screen } = useActTranslations();
  const holdings = useAppSelector(selectHoldings);
  // The first holding answers two questions: without it there are no holdings at all, and its
  // country is the market that the holdings' own screen is opened for.
  const [first] = holdings;
  if (!first)
    return (
      <View style={styles.empty}>
        <ZUITextView color="B03">{holdings_screen.homepage_empty_view_text}</ZUITextView>
        <ZUITextButton
          onPress={() => {
            logAnalytics(EVENTS.createWatchListClick());
            navigation.navigate(ActRoutes.WATCHLIST);
          }}
        >
          {home_screen.create_watchlist_cta}
        </ZUITextButton>
      </View>
    );
  // Holdings have no category, so the order is fixed as descending. The button stands there even
  // when the preview already shows each holding.
  return (
    <>
      <Movers stocks={holdings} order={SortOrderEnum.DESC} sourceScreen={sourceScreen} />
      <ViewAllCta
        testID={testIDs.VIEW_MORE_CTA}
        onPress={() => {
          logAnalytics(EVENTS.mySecuritiesViewMoreClick());
          navigation.navigate(ActRoutes.HOLDING_TOP_MOVERS, { exchange: first.country });
        }}
      />
    </>
  );
}

interface MoversProps extends SceneProps {
  stocks: readonly Mover[];
  order: SortOrderEnum;
  limit?: number;
}

/**
 * Sorting the whole list before the cut is what makes these the top rows. With changes of 1, 5, 2
 * and 4 percent, descending order and a limit of 3, it shows 5, 4 and 2; cutting first would show
 * 5, 2 and 1 and lose the 4.
 */
const Movers = ({ stocks, order, limit = SHOWN, sourceScreen }: MoversProps) => (
  <SortedStocksList stocks={stocks} order={order}>
    {(sorted) =>
      sorted.slice(0, limit).map((stock, index) => (
        <Fragment key={getStockId(stock)}>
          {index > 0 && <ZUIDivider color="B05" />}
          <MoverCard
            stock={stock}
            sourceScreen={sourceScreen}
            onPress={() => logAnalytics(EVENTS.stockClick(stock.ticker))}
          />
        </Fragment>
      ))
    }
  </SortedStocksList>
);

/**
 * `empty` styles both a single text and a View around a text and a button: `textAlign` acts on the
 * text, `alignItems` and `gap` on the children of the View.
 */
const useStyles = makeStyles(({ spacing }) => ({
  section: { marginBottom: spacing.s6 },
  bar: { marginLeft: spacing.s2 },
  list: { paddingHorizontal: spacing.s4 },
  chips: { paddingTop: spacing.s3 },
  marketChips: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s1 },
  loader: { flex: 0, height: 192 },
  empty: {
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s6,
    textAlign: 'center',
  },
}));
