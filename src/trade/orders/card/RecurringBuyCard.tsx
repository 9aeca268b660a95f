/*
 * Offers a way to the recurring buys in one of two layouts, the auto-invest card on a security's
 * page and a plain row elsewhere. Both use the same press handler, which logs first and then
 * either hands over to the caller or navigates. The layout follows the sourceScreen property,
 * while logging follows the name of the current route, so the two can differ.
 */
import { useRoute } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/repeat';
import { useActTranslations } from '@/localisation/context';
import type { EventTable } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectIsRecurringBalanceInsufficient } from '@/trade/orders/store/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Repeat = createIcon(regular, phosphor);

/**
 * Functions, so that a fresh tuple is made for each press; the check against EventTable keeps the
 * keys exact.
 */
const EVENTS = {
  recurringClickHoldings: () => [
    'recurring_buy_clicks',
    'tr_holdings_recurring_buy_click',
    [],
    'Recurring Buy card click on holdings',
  ],
  recurringClickOrders: () => [
    'recurring_buy_clicks',
    'tr_orders_recurring_buy_click',
    [],
    'Recurring Buy card click on orders',
  ],
} satisfies EventTable;

interface RecurringBuyCardProps {
  /** Takes the press in place of the list of recurring buys, with either of the two flags below. */
  onPress?: () => void;
  /**
   * Has no effect without onPress, and neither has the next flag.
   */
  notRecurringStock?: boolean;
  bypassOnPressCheck?: boolean;
  /**
   * Chooses the layout and is also passed on to the list as a route parameter.
   */
  sourceScreen?: string;
  /** Recurring orders to come; shown on a security's page. */
  buysCount?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Leads to the recurring buys. */
export function RecurringBuyCard({
  onPress,
  notRecurringStock = false,
  bypassOnPressCheck = false,
  sourceScreen,
  buysCount = 0,
  style,
  testID,
}: RecurringBuyCardProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const route = useRoute();
  const texts = useActTranslations().recurring_buy_card;
  // Used by the auto-invest card alone, as is the count of buys; the plain row shows neither.
  const isBalanceInsufficient = useAppSelector(selectIsRecurringBalanceInsufficient);
  const press = () => {
    // Logged before the handler can return early, so a press that the caller takes over is counted
    // too. On routes other than these two nothing is logged.
    if (route.name === ActRoutes.HOLDINGS) logAnalytics(EVENTS.recurringClickHoldings());
    if (route.name === ActRoutes.ORDERS) logAnalytics(EVENTS.recurringClickOrders());
    // The callback alone isn't enough: with both flags false the card ignores it and opens the
    // list.
    if (onPress && (notRecurringStock || bypassOnPressCheck)) return onPress();
    // Started just before navigating, and only on this path; a press handed to the caller starts
    // no transaction.
    startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen });
  };

  // Comes after the hooks, which have to run in the same order whichever layout is drawn.
  if (sourceScreen === ActRoutes.STOCK_DETAILS) {
    return (
      <AutoInvestCard
        auto_invest_for_success_text={texts.new_title}
        auto_invest_description_text={texts.manage_auto_invest_text}
        upcomingOrderCount={buysCount}
        showWarningIcon={isBalanceInsufficient}
        testID={testID}
        style={style}
        onCardPress={press}
      />
    );
  }
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={[styles.row, style]}
      onPress={press}
    >
      <View style={styles.tile}>
        <ZUIIcon source={Repeat} size={20} color="primaryOnContainer" />
      </View>
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label3-Wide" color="B02">
          {texts.new_title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B02">
          {texts.manage_auto_invest_text}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

/**
 * The texts take the width left between the tile and the caret, which pushes the caret to the far
 * edge.
 */
const useStyles = makeStyles(({ card, colors, spacing }) => ({
  row: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
  },
  tile: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s2,
    backgroundColor: colors.primaryContainer,
  },
  texts: { flex: 1, gap: 2 },
}));
