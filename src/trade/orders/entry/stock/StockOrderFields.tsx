import { useState } from 'react';

import { ParsedOrderTypeEnum } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import type { OrderForm } from '@/trade/orders/entry/form/orderForm';
import { useStoredOrderType } from '@/trade/orders/entry/gates/useStoredOrderType';
import { UCITSInfoBanner } from '@/trade/orders/entry/ucits/UCITSInfoBanner';
import { hasQuantity } from '@/trade/orders/rules/orderTypeGroups';

import { AmountFields } from './AmountFields';
import { hasSeenOddLotsIntro, OddLotsIntroModal } from './OddLotsIntroModal';
import { OrderTypeSelect } from './OrderTypeSelect';
import { QuantityFields } from './QuantityFields';
import { RecurringFields } from './RecurringFields';
import type { StockOrder } from './stockOrder';

const { MARKET_VALUE, ODD_LOT_LIMIT, RECURRING_MARKET_VALUE } = ParsedOrderTypeEnum;

interface StockOrderFieldsProps {
  order: StockOrder;
  form: OrderForm;
  switchOrderTypes: (type: ParsedOrderTypeEnum) => void;
  onSellAll: () => void;
  onBuyMax: (amount: string) => void;
}

/** The order's type, and under it the fields that this type has. */
export function StockOrderFields({
  order,
  form,
  switchOrderTypes,
  onSellAll,
  onBuyMax,
}: StockOrderFieldsProps) {
  const { storeOrderType } = useStoredOrderType('securities');
  const { stockId, assetClass, orderSide } = order;
  const type = form.values.parsedOrderType;
  const [isIntroShown, setIntroShown] = useState(
    () =>
      order.offersOddLots && hasQuantity(type) && type !== ODD_LOT_LIMIT && !hasSeenOddLotsIntro(),
  );

  const chooseType = (chosen: ParsedOrderTypeEnum) => {
    form.setValues({ parsedOrderType: chosen });
    // The next order starts with it, but never repeats by itself.
    storeOrderType(orderSide, chosen === RECURRING_MARKET_VALUE ? MARKET_VALUE : chosen);
  };

  return (
    <>
      <OrderTypeSelect
        stockId={stockId}
        assetClass={assetClass}
        orderSide={orderSide}
        value={type}
        onChange={chooseType}
      />
      {hasQuantity(type) && (
        <QuantityFields
          key={type}
          order={order}
          values={form.values}
          switchOrderTypes={switchOrderTypes}
        />
      )}
      {type === MARKET_VALUE && (
        <AmountFields order={order} form={form} onSellAll={onSellAll} onBuyMax={onBuyMax} />
      )}
      {type === RECURRING_MARKET_VALUE && <RecurringFields order={order} values={form.values} />}
      {order.stock.country === ExchangeEnum.UCITS && type !== RECURRING_MARKET_VALUE && (
        <UCITSInfoBanner />
      )}
      <OddLotsIntroModal
        isVisible={isIntroShown}
        onDismiss={() => setIntroShown(false)}
        onConfirm={() => {
          setIntroShown(false);
          switchOrderTypes(ODD_LOT_LIMIT);
        }}
      />
    </>
  );
}
