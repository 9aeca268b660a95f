import { ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import { splitStockId } from '@/constants/security';
import { DERIVATIVE } from '@/constants/trade';
import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT, DATE_FORMAT_INPUT_WITH_TIME, getUtcDate } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { useStopText } from '@/trade/orders/entry/help/helpSections';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';
import { hasLimitPrice, hasTimeInForce } from '@/trade/orders/rules/orderTypeGroups';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { type SummaryRow, SummaryRows } from '@/ui/surfaces/SummaryRows';
import { type Numeric, toDecimal } from '@/utils/decimal';

/** The terms of an order for one security or contract, or of an exercise. */
export function OrderSummary({ order }: { order: TradeSuccessParams }) {
  const strings = useActTranslations();
  const { trade_success_screen: texts, contract_details_screen: contract } = strings;
  const review = strings.trade_screen.order_confirm_modal;
  const stopText = useStopText(order.side);
  const { getGeoDateString } = useBrokerageDateFormatters();
  const { type, currency, expiryDateTime, executionDateTime } = order;
  const exchange = order.country ?? splitStockId(order.stockId).exchange;
  const isOption = order.assetClass === DERIVATIVE;
  const isExercise = type === ParsedOrderTypeEnum.EXERCISE_DERIVATIVE;
  const waitsForPrice = hasTimeInForce(type);

  const price = (value: Numeric) => renderPriceValue(value, currency, exchange);
  const money = (value: Numeric) =>
    toDecimal(value)?.gt(0) ? formatCurrencyAmount(value, currency) : '';

  const rows: SummaryRow[] = [];
  const add = (id: string, label: string, value: string | undefined, note?: string) =>
    rows.push({ id, label, value, note });
  add('order_type', texts.order_type_text, type && strings.general.order_type_value_text[type]);
  if (type === ParsedOrderTypeEnum.MARKET_VALUE)
    add('quantity', review.estimated_quantity_text, renderQuantity(order.estQuantity));
  else
    add(
      'quantity',
      isOption ? contract.contracts_text : texts.quantity_text,
      renderQuantity(order.quantity),
    );

  if (hasLimitPrice(type)) add('limit_price', texts.limit_price_text, price(order.limitPrice));
  else if (waitsForPrice)
    add('trigger_price', texts.trigger_price_text, price(order.triggerPrice), stopText);
  else if (!isExercise) add('market_price', review.market_price_text, price(order.currentPrice));

  add('strike_price', contract.strike_price_text, price(order.contractMetaData?.strikePrice));
  // A contract expires on a day of the calendar, an order at a moment.
  if (expiryDateTime && isOption) add('expiry', contract.expiry_text, getUtcDate(expiryDateTime));
  else if (expiryDateTime && waitsForPrice)
    add('expiry', texts.expiry_text, getGeoDateString(expiryDateTime, DATE_FORMAT));
  if (executionDateTime)
    add(
      'execution_time',
      review.execution_time_text,
      getGeoDateString(executionDateTime, DATE_FORMAT_INPUT_WITH_TIME),
    );

  add('fee', strings.exercise_derivative_screen.fee_text, money(order.platformFees));
  add(
    'total',
    review.transaction_value_text,
    money(isExercise ? order.value : order.estimatedTxnValue),
  );

  return (
    <>
      <SummaryRows rows={rows} />
      {waitsForPrice && order.timeInForce === TimeInForceEnum.GTC && (
        <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.gtc_banner_text} />
      )}
      {!waitsForPrice && !isExercise && (
        <ZUIBanner
          showInfoIcon
          type="warning"
          textVariant="Caption1-Reg"
          text={texts.estimate_warning_text}
        />
      )}
    </>
  );
}
