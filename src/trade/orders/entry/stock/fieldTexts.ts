import { OrderSideEnum, ParsedOrderTypeEnum, SG_GENERAL_LOT_SIZE } from '@/constants/money';
import { CRYPTO, ExchangeEnum } from '@/constants/trade';
import { getCurrencySymbol, renderQuantity } from '@/localisation/amounts';
import type { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { getBoardLot } from '@/trade/orders/rules/oddLots';
import { getIncExamples, getMinCryptoTradeValue } from '@/trade/orders/rules/quantities';

import type { StockOrder } from './stockOrder';

const { MARKET_SHARE, ODD_LOT_LIMIT } = ParsedOrderTypeEnum;

type Texts = ReturnType<typeof useActTranslations>['trade_screen'];

// The help texts keep their tags for `FieldText`, and are empty where there is nothing to say.

export function getValueFieldHelpText(order: StockOrder, texts: Texts): string {
  const { stock, orderSide, assetClass, price } = order;
  if (orderSide !== OrderSideEnum.BUY || assetClass !== CRYPTO) return '';
  return interpolate(texts.crypto_value_field_help_text, {
    currencySign: getCurrencySymbol(stock.currency),
    value: renderQuantity(getMinCryptoTradeValue({ ...stock, stockPrice: price })),
  });
}

export function getQuantityHelpText(order: StockOrder, type: ParsedOrderTypeEnum, texts: Texts) {
  const { stock, orderSide, assetClass, offersOddLots } = order;
  const { country, minTradableUnitsIncr: increment } = stock;
  if (type === ODD_LOT_LIMIT || (type === MARKET_SHARE && offersOddLots) || !increment) return '';
  const step = { value: renderQuantity(increment) };
  if (country === ExchangeEnum.HK || country === ExchangeEnum.SG)
    return interpolate(
      stock.isEtf ? texts.min_qty_help_text : texts.stock_qty_incr_help_text,
      step,
    );
  const buysCoins = assetClass === CRYPTO && orderSide === OrderSideEnum.BUY;
  return buysCoins && type === MARKET_SHARE
    ? interpolate(texts.crypto_quantity_field_help_text, step)
    : '';
}

export function getQuantityLabelText(order: StockOrder, type: ParsedOrderTypeEnum, texts: Texts) {
  const { stock, offersOddLots } = order;
  if (type === ODD_LOT_LIMIT)
    return interpolate(texts.odd_lots_quantity_label, {
      shares: renderQuantity(getBoardLot(stock) - 1),
    });
  if (type !== MARKET_SHARE) return texts.quantity_field_label;
  if (!offersOddLots) return '';
  const increment = stock.minTradableUnitsIncr || SG_GENERAL_LOT_SIZE;
  return interpolate(texts.stock_qty_incr_help_with_steps_text, {
    steps: getIncExamples(increment, 2),
    incrementValue: renderQuantity(increment),
  });
}
