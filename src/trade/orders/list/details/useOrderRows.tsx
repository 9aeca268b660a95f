import { OrderStatusEnum, ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import { OrderGroupingTypeEnum } from '@/constants/trade';
import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { Order } from '@/store/trade-account/slice';
import {
  checkIfMarketValueOrder,
  getOrderStatusInfo,
  isRunning,
} from '@/trade/orders/card/statusInfo';

import type { DetailsRow } from './OrderDetailsTable';
import { getOrderAmounts } from './orderFigures';
import { ExecutedPriceTooltip, OrderStatusTooltip } from './orderTooltips';
import type { AmountRow } from './OrderValueTable';

/**
 * The rows of an order's two tables. What the order doesn't have is left out. The details stand in two columns, two of
 * them in a line, so a new one moves all that follow it to the other side.
 */
export function useOrderRows(order: Order): { details: DetailsRow[]; amounts: AmountRow[] } {
  const {
    order_details_screen: texts,
    trade_screen,
    contract_details_screen,
  } = useActTranslations();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const { currency, orderType, status } = order;
  const time = (moment?: string) =>
    moment ? getGeoDateString(moment, DATE_FORMAT_INPUT_WITH_TIME) : '';
  const price = (value?: string) => renderPriceValue(value, currency, order.ticker.country);
  const figures = getOrderAmounts(order);
  const needsExplaining =
    getOrderStatusInfo(order).isPartiallyFilled || status === OrderStatusEnum.PENDING_CANCELLATION;
  // The units of a basket's different securities make no sum.
  const hasFilledUnits = figures && order.groupingType !== OrderGroupingTypeEnum.BASKET;
  const timesInForce: Partial<Record<string, string>> = {
    [TimeInForceEnum.GTD]: trade_screen.gtd_label,
    [TimeInForceEnum.GTC]: trade_screen.gtc_label,
  };
  const priceLabels: Partial<Record<string, string>> = {
    [ParsedOrderTypeEnum.STOP]: texts.trigger_price_text,
    [ParsedOrderTypeEnum.EXERCISE_DERIVATIVE]: contract_details_screen.strike_price_text,
  };

  const details: DetailsRow[] = [
    {
      key: texts.status_text,
      value: status,
      isStatus: true,
      valueTooltipComponent: needsExplaining && <OrderStatusTooltip order={order} />,
    },
    { key: texts.placed_text, value: time(order.orderPlacedAt) },
    { key: texts.executed_text, value: time(order.executedAt) },
    checkIfMarketValueOrder(orderType) || !order.units
      ? { key: texts.amount_text, value: formatCurrencyAmount(order.value, currency) }
      : { key: texts.quantity_text, value: renderQuantity(order.units) },
    { key: priceLabels[orderType] ?? texts.limit_price_text, value: price(order.price) },
    {
      key: texts.filled_quantity_text,
      value: hasFilledUnits ? renderQuantity(order.unitsAllocated) : '',
    },
    {
      key: texts.executed_price_text,
      value: price(order.executedPrice),
      toolTipComponent: <ExecutedPriceTooltip order={order} />,
    },
    { key: texts.time_in_force_text, value: timesInForce[order.timeInForce ?? ''] ?? '' },
    { key: texts.expires_text, value: isRunning(order) ? time(order.expiryDateTime) : '' },
    {
      key: texts.expected_text,
      value: isRunning(order) ? time(order.tentativeExecutionDateTime) : '',
    },
    { key: texts.order_id_text, value: order.id },
  ];
  const amounts = figures
    ? [
        { key: texts.executed_value_text, amount: figures.value },
        { key: texts.trading_fee_text, amount: figures.tradingFee },
        ...(figures.otherFees.gt(0)
          ? [{ key: texts.other_fees_text, amount: figures.otherFees }]
          : []),
        { key: texts.total_text, amount: figures.total, isTotal: true },
      ]
    : [];
  return {
    details: details.filter(({ value }) => value),
    amounts: amounts.map(({ amount, ...row }) => ({
      ...row,
      value: formatCurrencyAmount(amount, currency),
    })),
  };
}
