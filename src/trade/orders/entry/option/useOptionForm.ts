import { useRef, useState } from 'react';

import type { ParsedOrderTypeEnum } from '@/constants/money';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import { type OrderForm, touchAll } from '@/trade/orders/entry/form/orderForm';
import type { OrderFormChange } from '@/trade/orders/entry/form/OrderFormObserver';
import { useProposals } from '@/trade/orders/entry/form/useProposals';
import { useTouchQuantity } from '@/trade/orders/entry/form/useTouchQuantity';
import { getDefaultLimitPrice } from '@/trade/orders/entry/stock/orderDefaults';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';

import type { OptionOrder } from './useOptionOrder';

/** What the form does when the order's type changes, and when everything is to be sold. */
export function useOptionForm({ contract, orderSide, price, sellable }: OptionOrder) {
  const { ticker, country } = contract;
  /** Nothing until the form leaves the type that it began with. */
  const [chosenType, setChosenType] = useState<ParsedOrderTypeEnum>();
  /** Holds for the next change of the type. */
  const keepsQuantity = useRef(false);
  const { follow, propose, withoutProposals } = useProposals();
  const touchQuantitySoon = useTouchQuantity();

  function handleFormStateChange(change: OrderFormChange) {
    const { fieldName, value, form } = change;
    follow(change);
    if (fieldName === 'timeInForce')
      logAnalytics(TRADE_EVENTS.timeInForceToggle(form.values.orderType, value));
    if (fieldName !== 'parsedOrderType') return;
    const quantity = keepsQuantity.current ? form.values.quantity : '';
    keepsQuantity.current = false;
    const proposal = hasLimitPrice(value) && {
      limitPrice: getDefaultLimitPrice({ stock: { country }, orderSide, price }),
    };
    form.setValues({ orderType: value, quantity, ...propose(form, { ...proposal }) });
    touchAll(form, false);
    setChosenType(value);
    logAnalytics(TRADE_EVENTS.orderTypeSelectionClick(value, ticker));
  }

  function handleSellAll(form: OrderForm) {
    keepsQuantity.current = true;
    form.setValues({ quantity: String(sellable.count) });
    touchQuantitySoon(form);
    logAnalytics(TRADE_EVENTS.sellAllButtonClick(ticker));
  }

  return { chosenType, handleFormStateChange, handleSellAll, withoutProposals };
}
