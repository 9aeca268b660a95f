import { useRef, useState } from 'react';

import { ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import { convertExpToDpString } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRADE_EVENTS } from '@/services/analytics/tradeOrders';
import {
  type OrderForm,
  type OrderFormValues,
  touchAll,
} from '@/trade/orders/entry/form/orderForm';
import type { OrderFormChange } from '@/trade/orders/entry/form/OrderFormObserver';
import { useProposals } from '@/trade/orders/entry/form/useProposals';
import { useTouchQuantity } from '@/trade/orders/entry/form/useTouchQuantity';
import { getBoardLot } from '@/trade/orders/rules/oddLots';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import { getSellableUnits } from '@/trade/orders/rules/quantities';
import { showToast } from '@/ui/feedback/showToast';

import { getDefaultLimitPrice, getDefaultQuantity, getDefaultTriggerPrice } from './orderDefaults';
import type { StockOrder } from './stockOrder';

const { LIMIT, MARKET_SHARE, MARKET_VALUE, ODD_LOT_LIMIT, RECURRING_MARKET_VALUE, STOP } =
  ParsedOrderTypeEnum;

/** What the form does when the order's type changes, and the shortcuts that change it. */
export function useStockForm(order: StockOrder) {
  const { stock, holding } = order;
  const { sell_all_market_text } = useActTranslations().trade_screen;
  const formRef = useRef<OrderForm>(null);
  /** Nothing until the form leaves the type that it began with. */
  const [chosenType, setChosenType] = useState<ParsedOrderTypeEnum>();
  /** Holds for the next change of the type. */
  const keepsQuantity = useRef(false);
  /** What the customer chose while there was a choice. */
  const timeInForce = useRef<TimeInForceEnum>(TimeInForceEnum.GTD);
  const { follow, isTyped, propose, fillIn, withoutProposals } = useProposals();
  const touchQuantitySoon = useTouchQuantity();

  function startType(form: OrderForm, type: ParsedOrderTypeEnum, former: ParsedOrderTypeEnum) {
    form.setValues({
      orderType: type === RECURRING_MARKET_VALUE ? MARKET_VALUE : type,
      amount: '',
      // No other number takes the place of one that was typed.
      ...(!keepsQuantity.current && {
        quantity: isTyped('quantity') ? '' : getDefaultQuantity(order),
      }),
      ...propose(form, {
        ...(hasLimitPrice(type) && { limitPrice: getDefaultLimitPrice(order) }),
        ...(type === STOP && { triggerPrice: getDefaultTriggerPrice(order) }),
      }),
      ...(type === ODD_LOT_LIMIT && { timeInForce: TimeInForceEnum.GTC }),
      // Only an odd lot has to wait for so long.
      ...(former === ODD_LOT_LIMIT && { timeInForce: timeInForce.current }),
    });
    touchAll(form, false);
    keepsQuantity.current = false;
    setChosenType(type);
    logAnalytics(TRADE_EVENTS.orderTypeSelectionClick(type, stock.ticker));
  }

  function handleFormStateChange(change: OrderFormChange) {
    const { fieldName, value, prevValue, form } = change;
    follow(change);
    if (fieldName === 'parsedOrderType') startType(form, value, prevValue);
    if (fieldName !== 'timeInForce') return;
    if (form.values.parsedOrderType !== ODD_LOT_LIMIT) timeInForce.current = value;
    logAnalytics(TRADE_EVENTS.timeInForceToggle(form.values.orderType, value));
  }

  function carryOver(form: OrderForm, type: ParsedOrderTypeEnum, quantity: string) {
    keepsQuantity.current = form.values.parsedOrderType !== type;
    form.setValues({ orderType: type, parsedOrderType: type, quantity });
  }

  /** Between odd and full lots: an odd lot keeps the quantity, a limit order gets one lot. */
  function switchOrderTypes(type: ParsedOrderTypeEnum) {
    const form = formRef.current;
    if (!form) return;
    carryOver(form, type, type === LIMIT ? String(getBoardLot(stock)) : form.values.quantity);
  }

  function handleSellAll(form: OrderForm) {
    const { parsedOrderType: type } = form.values;
    if (hasLimitPrice(type) || type === STOP) showToast(sell_all_market_text);
    carryOver(form, MARKET_SHARE, convertExpToDpString(getSellableUnits(holding?.sellableUnits)));
    touchQuantitySoon(form);
    logAnalytics(TRADE_EVENTS.sellAllButtonClick(stock.ticker));
  }

  function handleBuyMax(form: OrderForm, amount: string) {
    form.setTouched({ amount: true });
    form.setValues(fillIn({ amount }));
  }

  /** What tells this order from others, after a lost answer too. */
  const getAsked = (values: OrderFormValues) => ({
    ...withoutProposals(values),
    // Less than a lot is proposed only where no more is left to sell.
    quantity: isTyped('quantity')
      ? values.quantity
      : getDefaultQuantity({ ...order, holding: undefined }),
  });

  return {
    formRef,
    chosenType,
    handleFormStateChange,
    switchOrderTypes,
    handleSellAll,
    handleBuyMax,
    getAsked,
  };
}
