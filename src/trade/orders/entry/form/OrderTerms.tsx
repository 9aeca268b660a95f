import { ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE } from '@/constants/trade';
import { renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { hasLimitPrice, hasQuantity } from '@/trade/orders/rules/orderTypeGroups';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import type { Numeric } from '@/utils/decimal';

import { ObligationBanner } from './ObligationBanner';
import type { OrderSheetProps, SingleSecurity } from './orderForm';

/** An order as it was entered, without an estimate: its type, its size and its price. */
export function OrderTerms({
  security,
  values,
}: Pick<OrderSheetProps<SingleSecurity>, 'security' | 'values'>) {
  const { trade_screen, general } = useActTranslations();
  const labels = trade_screen.order_confirm_modal;
  const { parsedOrderType: type } = values;
  const money = (value: Numeric) => renderPriceValue(value, security.currency, security.country);
  const unitsLabel =
    security.assetClass === DERIVATIVE ? trade_screen.contracts_field_label : labels.quantity_text;

  const size = hasQuantity(type)
    ? { label: unitsLabel, value: renderQuantity(values.quantity) }
    : { label: labels.amount_text, value: money(values.amount) };
  let price = { label: labels.market_price_text, value: money(security.currentPrice) };
  if (hasLimitPrice(type))
    price = { label: labels.limit_price_text, value: money(values.limitPrice) };
  else if (type === ParsedOrderTypeEnum.STOP)
    price = { label: labels.trigger_price_text, value: money(values.triggerPrice) };

  const kind = { label: labels.order_type_text, value: general.order_type_value_text[type] };
  return (
    <>
      <SummaryRows rows={[kind, size, price]} />
      <ObligationBanner security={security} values={values} />
    </>
  );
}
