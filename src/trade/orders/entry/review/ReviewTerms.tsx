import { OrderSideEnum, ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import { DERIVATIVE, ExchangeEnum, SecurityTypeEnum } from '@/constants/trade';
import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { OrderEstimate } from '@/store/trade-account/orderThunks';
import { getFrequencyText } from '@/trade/orders/entry/form/frequency';
import { useStopText } from '@/trade/orders/entry/help/helpSections';
import { useMarketTimes } from '@/trade/orders/entry/useMarketTimes';
import { useUcitsLocalDates } from '@/trade/orders/entry/useUcitsLocalDates';
import { hasLimitPrice, hasQuantity, hasTimeInForce } from '@/trade/orders/rules/orderTypeGroups';
import { buysWholeUnits } from '@/trade/orders/rules/quantities';
import { type SummaryRow, SummaryRows } from '@/ui/surfaces/SummaryRows';
import type { Numeric } from '@/utils/decimal';

import { useExplanation } from './useExplanation';
import type { ReviewedOrder } from './useOrderEstimate';

/** What is ordered, and on which terms. */
export function ReviewTerms({
  security,
  values,
  orderSide,
  isRecurringBuy,
  estimate,
}: ReviewedOrder & { estimate?: OrderEstimate }) {
  const { trade_screen, general } = useActTranslations();
  const texts = trade_screen.order_confirm_modal;
  const { orderExecutionTime } = useUcitsLocalDates();
  const times = useMarketTimes(security.country);
  const aboutPrice = useExplanation(texts.market_price_tooltip);
  const stopText = useStopText(orderSide);
  const type = isRecurringBuy ? ParsedOrderTypeEnum.RECURRING_MARKET_VALUE : values.parsedOrderType;
  const amount = (value: Numeric) => formatCurrencyAmount(value, security.currency);
  const price = (value: Numeric) => renderPriceValue(value, security.currency, security.country);

  const rows: SummaryRow[] = [];
  const add = (id: string, label: string, value: string | undefined, more?: Partial<SummaryRow>) =>
    rows.push({ id, label, value, ...more });

  const isCut = orderSide === OrderSideEnum.BUY && buysWholeUnits(security);
  const aboutAmount = { note: isCut && trade_screen.whole_units_text };

  add('order_type', texts.order_type_text, general.order_type_value_text[type]);
  if (security.securityType === SecurityTypeEnum.BASKET) {
    const { selectedType, recurringTimeLine } = values.frequency;
    add('amount', texts.amount_text, amount(values.value), aboutAmount);
    if (isRecurringBuy)
      add('frequency', texts.frequency_text, getFrequencyText(selectedType, recurringTimeLine));
  } else {
    if (hasQuantity(type)) {
      const label =
        security.assetClass === DERIVATIVE
          ? trade_screen.contracts_field_label
          : texts.quantity_text;
      add('quantity', label, renderQuantity(values.quantity));
    } else {
      add('amount', texts.amount_text, amount(values.amount), aboutAmount);
      add('quantity', texts.estimated_quantity_text, renderQuantity(estimate?.estimatedUnits));
    }
    if (hasLimitPrice(type)) add('limit_price', texts.limit_price_text, price(values.limitPrice));
    else if (type === ParsedOrderTypeEnum.STOP)
      add('trigger_price', texts.trigger_price_text, price(values.triggerPrice), {
        note: stopText,
      });
    else add('market_price', texts.market_price_text, price(estimate?.estimatedPrice), aboutPrice);
  }
  if (hasTimeInForce(type)) {
    const day = times
      ? interpolate(texts.gtd_text, { time: times.closing })
      : trade_screen.gtd_label;
    const isForDay = values.timeInForce === TimeInForceEnum.GTD;
    add('time_in_force', texts.time_in_force_text, isForDay ? day : texts.gtc_text);
  }
  if (security.country === ExchangeEnum.UCITS && !isRecurringBuy)
    add(
      'execution_time',
      texts.execution_time_text,
      orderExecutionTime?.format(DATE_FORMAT_INPUT_WITH_TIME),
    );

  return <SummaryRows rows={rows} />;
}
