import type { AnyObjectSchema } from 'yup';

import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { selectHasUserAddedFunds } from '@/store/user/selectors';
import { getRecurringFormSchema } from '@/trade/orders/recurring/setup/amountRules';
import { getOrderFormValidationSchema } from '@/trade/orders/rules/orderFormSchema';

import { atCurrentPrice, type StockOrder } from './stockOrder';

/** The rules for the form's values at the price, the money and the holding of this moment. */
export function useStockSchema(order: StockOrder, isRecurring: boolean): AnyObjectSchema {
  const { stock, buyingPower } = order;
  const texts = useActTranslations().trade_screen;
  const marketHours = useAppSelector((state) => selectMarketHours(state, stock.country));
  const hasUserAddedFunds = useAppSelector(selectHasUserAddedFunds);
  if (isRecurring) return getRecurringFormSchema(atCurrentPrice(order), texts);
  return getOrderFormValidationSchema({
    ...stock,
    strings: texts.trade_form_validations,
    orderSide: order.orderSide,
    stockPrice: order.price,
    minTradableUnitsInc: stock.minTradableUnitsIncr,
    offersOddLots: order.offersOddLots,
    sellableUnits: order.holding?.sellableUnits,
    tradableBalance: buyingPower?.buyingPower,
    buyingPowerByOrderType: buyingPower?.buyingPowerByOrderType,
    marketHours,
    hasUserAddedFunds,
  });
}
