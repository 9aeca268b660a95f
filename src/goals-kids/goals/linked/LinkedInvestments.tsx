/*
 * Shows the investments tab of a goal in one of several states: loading, failed, nothing held,
 * nothing linked, or the list of linked holdings. The outer component picks the state from the
 * store, and the list component adds the filter by exchange and the card for recurring buys.
 * Linking and unlinking are left to the parent through the two callbacks. Presses on the tab are
 * logged before they act, and they lead to other screens or back to the parent.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { MetaFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { AllFilterEnum, type ExchangeEnum } from '@/constants/trade';
import { LINKED_INVESTMENTS_TAB_EVENTS as EVENTS } from '@/goals-kids/goals/goalEvents';
import { useGoalWays } from '@/goals-kids/goals/useGoalWays';
import {
  selectGoalLinkedHoldingsData,
  selectrecurringOrdersForGoalLinkedInvestment,
} from '@/goals-kids/store/goalSelectors';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import {
  selectHoldings,
  selectHoldingsFailure,
  selectIsHoldingsLoaded,
} from '@/store/trade-account/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { HoldingsCard } from '@/trade/holdings-watch/holdings/HoldingsCard';
import { HoldingsHeading } from '@/trade/holdings-watch/holdings/HoldingsHeading';
import { useOpenHolding } from '@/trade/holdings-watch/holdings/useOpenHolding';
import { RecurringBuyCard } from '@/trade/orders/card/RecurringBuyCard';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LinkedInvestmentsEmptyView } from './LinkedInvestmentsEmptyView';

const testIDs = {
  CONTAINER: 'linked-investments-container',
  UNLINK_BUTTON: 'linked-investments-unlink-button',
  EMPTY_VIEW: 'linked-investments-empty-view',
  RECURRING_ORDERS_CARD: 'linked-investments-recurring-orders-card',
  FILTER_BUTTON_GROUP: 'linked-investments-filter-button-group',
  HOLDING_CARD: 'linked-investments-holding-card',
};

/**
 * One of the exchanges, or the value that stands for no filter.
 */
type Exchange = ExchangeEnum | AllFilterEnum;

interface LinkedInvestmentsProps {
  onLink: () => void;
  onUnlink: () => void;
}

/** The holdings that count towards the goal. */
export function LinkedInvestments({ onLink, onUnlink }: LinkedInvestmentsProps) {
  const styles = useStyles();
  const texts = useActTranslations().goals_screen;
  // Supplies the way to the baskets, used when the customer holds nothing at all.
  const { openBaskets } = useGoalWays();
  const dispatch = useAppDispatch();
  const holdings = useAppSelector(selectHoldings);
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const hasFailed = useAppSelector(selectHoldingsFailure);
  const linked = useAppSelector(selectGoalLinkedHoldingsData);

  // Has to come before the lists are looked at: until the holdings are loaded, an empty list says
  // nothing about what the customer holds. A failure matters only here, so holdings that were
  // loaded once stay visible when a later request fails. The hooks stand above this return because
  // React needs the same ones at each render.
  if (!isLoaded) {
    return hasFailed ? (
      <LoadFailed compact onRetry={() => dispatch(fetchHoldings())} />
    ) : (
      <Loader theme="at" style={styles.loader} />
    );
  }
  // From here on the order narrows down the case: something is linked, then something is held but
  // not linked, and at last nothing is held.
  if (linked.length > 0) return <LinkedHoldings onUnlink={onUnlink} />;
  if (holdings.length > 0) {
    return (
      <View testID={testIDs.CONTAINER} style={styles.container}>
        <LinkedInvestmentsEmptyView
          testID={testIDs.EMPTY_VIEW}
          onCtaPress={() => {
            logAnalytics(EVENTS.emptyViewLinkAssetsClick());
            onLink();
          }}
        />
      </View>
    );
  }
  return (
    <SecondaryEmptyView
      icon={EmptyDrawing}
      iconSize={200}
      title={texts.nothing_held_text}
      description={texts.nothing_held_description}
      buttonText={texts.explore_cta}
      testID={testIDs.CONTAINER}
      style={styles.container}
      onButtonPress={() => {
        // With nothing to link, the button leads to the baskets instead of calling onLink.
        logAnalytics(EVENTS.exploreCtaClick());
        openBaskets();
      }}
    />
  );
}

/**
 * Mounted only while something is linked, so the chosen exchange is forgotten once the last
 * holding has been unlinked.
 */
function LinkedHoldings({ onUnlink }: { onUnlink: () => void }) {
  const styles = useStyles();
  const { goals_screen: texts, general } = useActTranslations();
  const openHolding = useOpenHolding(ActRoutes.GOALS_SCREEN);
  const linked = useAppSelector(selectGoalLinkedHoldingsData);
  // What the customer pressed last, which may no longer be on offer. The code below works with
  // exchange, which is derived from it at each render.
  const [chosen, setChosen] = useState<Exchange>(AllFilterEnum.ALL);
  // The distinct exchanges in the order of their first holding: US, AU, AU becomes US, AU. With
  // fewer than two of them the filter isn't shown.
  const exchanges = [...new Set(linked.map(({ country }) => country))];
  // The last holding of the chosen exchange may have been unlinked since.
  const exchange = exchanges.find((one) => one === chosen) ?? AllFilterEnum.ALL;
  // The choice without a filter comes first, so US and AU make three buttons. As exchange is
  // either that choice or one of the exchanges, the index looked up below is never -1.
  const buttons = [
    { label: general.all_filter_label, value: AllFilterEnum.ALL },
    ...exchanges.map((value) => ({ label: value, value })),
  ];
  // If US was chosen and the only US holding is then unlinked, exchange falls back to all and the
  // full list appears instead of an empty one. The choice itself stays in the state, so it applies
  // again if a US holding is linked while the list is still mounted.
  const shown = linked.filter(
    ({ country }) => exchange === AllFilterEnum.ALL || country === exchange,
  );
  return (
    <View testID={testIDs.CONTAINER} style={styles.container}>
      <View style={styles.title}>
        <ZUITextView role="heading" upperCase variant="Label2-Wide" style={styles.caption}>
          {texts.linked_investments_caption}
        </ZUITextView>
        <ZUITextButton
          testID={testIDs.UNLINK_BUTTON}
          hitSlop={10}
          onPress={() => {
            logAnalytics(EVENTS.unlinkCtaClick());
            onUnlink();
          }}
        >
          {texts.unlink_cta}
        </ZUITextButton>
      </View>
      <RecurringOrders />
      {exchanges.length > 1 && (
        <View testID={testIDs.FILTER_BUTTON_GROUP}>
          <ChipButtonGroup<Exchange>
            buttons={buttons}
            selectedIndex={buttons.findIndex(({ value }) => value === exchange)}
            onPress={(_, { value }) => {
              logAnalytics(EVENTS.exchangeClick(value));
              setChosen(value);
            }}
          />
        </View>
      )}
      <View>
        <HoldingsHeading />
        {shown.map((holding, index) => (
          <Fragment key={getStockId(holding)}>
            {index > 0 && <ZUIDivider color="B05" />}
            <HoldingsCard
              {...holding}
              testID={testIDs.HOLDING_CARD}
              onPress={() => {
                // The whole holding is passed on, not its place in the list, so the filter can't
                // lead to the wrong one.
                logAnalytics(EVENTS.linkedInvestmentClick());
                openHolding(holding);
              }}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/** Leads to the recurring buys, where there are some of what is linked. */
function RecurringOrders() {
  const navigation = useAppNavigation();
  const orders = useAppSelector(selectrecurringOrdersForGoalLinkedInvestment);
  const isOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY),
  );
  // Needs both the feature and at least one order. The orders are those of linked holdings, so the
  // count on the card leaves out the others. The check follows the hooks, which must run even when
  // nothing is shown.
  if (!isOn || orders.length === 0) return null;
  const sourceScreen = ActRoutes.GOALS_SCREEN;
  return (
    <RecurringBuyCard
      bypassOnPressCheck
      buysCount={orders.length}
      sourceScreen={sourceScreen}
      testID={testIDs.RECURRING_ORDERS_CARD}
      onPress={() => {
        logAnalytics(EVENTS.recurringBuyCardClick());
        // Begun before navigating, so that the measured time includes the opening of the screen.
        startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
        navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen });
      }}
    />
  );
}

/**
 * The caption takes the free width of its row, which pushes the unlink button to the far edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  container: { gap: spacing.s4, paddingTop: spacing.s4, paddingHorizontal: spacing.s4 },
  loader: { minHeight: 200 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  caption: { flex: 1 },
}));
