import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeOrders';
import { ReviewCosts } from '@/trade/orders/entry/review/ReviewCosts';
import { useOrderEstimate } from '@/trade/orders/entry/review/useOrderEstimate';
import { buysWholeUnits } from '@/trade/orders/rules/quantities';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { Announced } from '@/ui/feedback/Announced';
import { Loader } from '@/ui/feedback/Loader';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { testIds as rowTestIds, SummaryRows } from '@/ui/surfaces/SummaryRows';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getFrequencyText } from './frequency';
import type { OrderSheetProps, SingleSecurity } from './orderForm';

const testIds = {
  ...rowTestIds,
  ...addPackage({
    CONTAINER: 'modal_container',
    ROW_TOOL_TIP: 'row_tool_tip',
    MARKET_PRICE_MODAL: 'market_price_modal',
    SUBMIT_CTA: 'submit_cta',
  }),
};

/** The review of a recurring buy of one security. */
export function RecurringOrderConfirmModal({
  isVisible,
  ...order
}: OrderSheetProps<SingleSecurity>) {
  const { caption } = useActTranslations().trade_screen.recurring_confirm_modal;
  useEffect(() => {
    if (isVisible) logAnalytics(RECURRING_BUY_EVENTS.confirmModalLoad());
  }, [isVisible]);
  return (
    <ActBottomSheet
      isVisible={isVisible}
      title={caption}
      testID={testIds.CONTAINER}
      onDismiss={order.onDismiss}
    >
      <Review key={order.values.amount} {...order} />
    </ActBottomSheet>
  );
}

function Review({
  showLoader,
  onConfirm,
  onDismiss,
  ...order
}: Omit<OrderSheetProps<SingleSecurity>, 'isVisible'>) {
  const styles = useStyles();
  const {
    recurring_confirm_modal: texts,
    order_confirm_modal: labels,
    whole_units_text,
  } = useActTranslations().trade_screen;
  const [isPriceExplained, setPriceExplained] = useState(false);
  const { estimate, isAwaited } = useOrderEstimate({ ...order, showLoader, onDismiss });

  const { security, values, orderSide } = order;
  const { name, ticker, country, currency, currentPrice } = security;
  const { selectedType, recurringTimeLine } = values.frequency;
  const rows = [
    { label: labels.frequency_text, value: getFrequencyText(selectedType, recurringTimeLine) },
    {
      label: labels.market_price_text,
      value: renderPriceValue(currentPrice, currency, country),
      tooltip: (
        <ToolTipButton
          testID={testIds.ROW_TOOL_TIP}
          onPress={() => setPriceExplained(!isPriceExplained)}
        />
      ),
      note: isPriceExplained && (
        <Announced>
          <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.MARKET_PRICE_MODAL}>
            {texts.price_tooltip}
          </ZUITextView>
        </Announced>
      ),
    },
    {
      label: labels.estimated_quantity_text,
      value: renderQuantity(estimate?.estimatedUnits),
      note: buysWholeUnits(security) && whole_units_text,
    },
    {
      label: labels.transaction_value_text,
      value: estimate && formatCurrencyAmount(estimate.estimatedTxnValue, currency),
    },
  ];

  return (
    <View style={styles.content}>
      <View style={styles.security}>
        <TickerLogoView ticker={ticker} country={country} />
        <ZUITextView variant="Sub3-Semi" style={styles.name}>
          {name}
        </ZUITextView>
      </View>
      <View accessible style={styles.amount}>
        <ZUITextView variant="Price2-Reg">
          {formatCurrencyAmount(values.amount, currency)}
        </ZUITextView>
        <ZUITextView color="B03">{texts.amount_text[orderSide]}</ZUITextView>
      </View>
      <SummaryRows rows={rows} />
      {estimate ? <ReviewCosts security={security} estimate={estimate} /> : <Loader />}
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.fees_text}
      </ZUITextView>
      <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.description} />
      <ZUIButton
        size="large"
        disabled={isAwaited}
        showLoader={showLoader}
        testID={testIds.SUBMIT_CTA}
        onPress={() => onConfirm(values)}
      >
        {texts.confirm_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  content: { gap: spacing.s4 },
  security: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.B06,
  },
  name: { flex: 1 },
  amount: { alignItems: 'center' },
}));
