import { ParsedOrderTypeEnum } from '@/constants/money';
import { ExchangeEnum, SecurityTypeEnum } from '@/constants/trade';
import type { BasketSecurity } from '@/trade/orders/entry/form/orderForm';
import type { OrderBasket, OrderCustomBasket } from '@/trade/orders/entry/routeParams';

/** A ready-made, saved or custom basket, as its order form needs it. */
export interface BasketOrder {
  security: BasketSecurity;
  isDiy: boolean;
  orderType: ParsedOrderTypeEnum;
  minTradeValue: string;
  valueIncrement: string | undefined;
}

export function toBasketOrder(basket: OrderBasket | OrderCustomBasket): BasketOrder {
  const { exchange, valueIncrement } = basket;
  const security = {
    securityType: SecurityTypeEnum.BASKET,
    name: basket.basketDisplayString,
    country: exchange,
    currency: basket.currency,
    composition: basket.parsedComposition,
  };
  // In Singapore an amount rarely comes to whole lots.
  const orderType =
    exchange === ExchangeEnum.SG
      ? ParsedOrderTypeEnum.ODD_LOT_MARKET
      : ParsedOrderTypeEnum.MARKET_VALUE;
  if ('basketIdentifier' in basket) {
    const { basketIdentifier: identifier, cashbackPercentage } = basket;
    return {
      security: { ...security, isCustom: false, identifier, cashbackPercentage },
      isDiy: basket.isDiy,
      orderType,
      minTradeValue: basket.minOrderValue,
      valueIncrement,
    };
  }
  const { collectionType, weighting } = basket;
  return {
    security: { ...security, isCustom: true, collectionType, weighting },
    isDiy: false,
    orderType,
    minTradeValue: basket.minimumOrderValue,
    valueIncrement,
  };
}

/** What the events call it: "bundle_Steady growth", "basket_theme_Cloud computing". */
export const getSecurityLabel = ({ collectionType, name }: BasketSecurity, isSG: boolean) =>
  [isSG ? 'bundle' : 'basket', collectionType?.toLowerCase(), name].filter(Boolean).join('_');
