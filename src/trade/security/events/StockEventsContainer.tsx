/*
 * Loads the events of one security and shows them in a refreshable list under an app bar. The load
 * state drives the whole page: its data fills the list, and its loading and failure flags choose
 * what stands there while the list is empty. The app bar supplies its initial height, which pads
 * the list and places the refresh spinner, and its scroll handler, which the list calls.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { isStockId } from '@/constants/security';
import { Calendar } from '@/forms-charts/icons/Calendar';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_EVENTS_ANALYTICS } from '@/services/analytics/tradeSecurity';
import { useAppDispatch } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { StockEvent } from '@/trade/security/store/slice';
import { fetchStockEvents } from '@/trade/security/store/thunks';
import { StockEventsContainerTestIds as testIds } from '@/trade/security/testIds';
import { useStockEventsEnabled } from '@/trade/security/useStockEventsEnabled';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { EventCard } from './EventCard';

/**
 * One array for all renders, so that the list's `data` keeps its identity while nothing has been
 * loaded. A literal in the component would be a new array each time.
 */
const NO_EVENTS: StockEvent[] = [];

/** All events of a security in the server's order, with a heading wherever the year changes. */
export function StockEventsContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_events_screen;
  const { getGeoDate } = useBrokerageDateFormatters();
  const enter = useEnterAnimation();
  // The id is the key of the load, and nothing is requested unless the feature is enabled and the
  // id is a stock's. `useStockEventsEnabled()` has to stay to the left of `&&`: behind `isStockId`
  // it would be called on some renders and not on others, which React forbids for hooks.
  const load = useLoad<StockEvent[]>(
    (done, failed) => dispatch(fetchStockEvents(stockId, undefined, done, failed)),
    { key: stockId, isEnabled: useStockEventsEnabled() && isStockId(stockId) },
  );
  // The empty dependency list logs one view per mount. A new `stockId` in a mounted container does
  // not count as another.
  useEffect(() => {
    logAnalytics(STOCK_EVENTS_ANALYTICS.screenLoad());
  }, []);

  const events = load.data ?? NO_EVENTS;
  // Gives undefined for a missing event. At index 0 the neighbour is `events[-1]`, so the first
  // event differs from it and gets a heading. With years 2025, 2025, 2024 the headings stand at
  // indexes 0 and 2.
  const yearOf = (event?: StockEvent) => event && getGeoDate(event.eventDate).year();
  // The heading belongs to the item below it, which keeps the list flat and lets `index` count
  // events alone.
  const renderEvent = ({ item, index }: { item: StockEvent; index: number }) => (
    <View>
      {yearOf(item) !== yearOf(events[index - 1]) && (
        <ZUITextView
          role="heading"
          variant="Label1-Wide"
          testID={testIds.SECTION_TITLE}
          style={index > 0 ? styles.laterYear : styles.firstYear}
        >
          {yearOf(item)}
        </ZUITextView>
      )}
      <EventCard event={item} showBorder={index < events.length - 1} testID={testIds.EVENT_CARD} />
    </View>
  );
  // Later assignments win: failure over loading, loading over the empty text. The list shows this
  // only without events, so a refresh that fails leaves events already loaded on screen.
  let withoutEvents = <SecondaryEmptyView icon={Calendar} title={texts.empty_text} />;
  if (load.isLoading) withoutEvents = <Loader theme="light" />;
  if (load.hasFailed) withoutEvents = <LoadFailed onRetry={load.retry} />;

  return (
    <ZUIAppBarContainer
      title={texts.title_text}
      showBackButton
      testID={testIds.CONTAINER}
      onBackPress={navigation.goBack}
      onInitialAppBarHeighSet={enter.start}
    >
      {({ scrollHandler, initialAppBarHeight }) => (
        <Animated.View style={[styles.page, enter.style]}>
          <RefreshableList<StockEvent>
            animated
            // The arrow keys scroll it.
            tabIndex={0}
            data={events}
            keyExtractor={({ id }) => id}
            renderItem={renderEvent}
            initialNumToRender={20}
            ListEmptyComponent={withoutEvents}
            refreshing={load.isRefreshing}
            progressViewOffset={initialAppBarHeight}
            scrollEventThrottle={16}
            contentContainerStyle={[styles.content, { paddingTop: initialAppBarHeight }]}
            onRefresh={load.refresh}
            onScroll={scrollHandler}
          />
        </Animated.View>
      )}
    </ZUIAppBarContainer>
  );
}

/**
 * `flexGrow` stretches short content to the height of the list, which gives the loader and the
 * empty view the full page to stand in.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.s4, paddingBottom: spacing.s10 },
  firstYear: { marginTop: spacing.s4 },
  laterYear: { marginTop: spacing.s8 },
}));
