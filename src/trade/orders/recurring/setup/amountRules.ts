import Big from 'big.js';
import { mixed, object } from 'yup';

import {
  MAX_TRADE_VALUE,
  MIN_TRADE_VALUE,
  OrderSideEnum,
  ParsedOrderTypeEnum,
  PRICE_DP_COUNT,
  RECURRING_PRICE_BUFFER,
} from '@/constants/money';
import { MORE_THAN_NINE_DP, MORE_THAN_ONE_ZERO_PREFIX, NUMERIC_REGEX } from '@/constants/patterns';
import { ExchangeEnum } from '@/constants/trade';
import { validateDecimalPlaces } from '@/forms-charts/form/validators';
import { formatNumberWithCommas, truncateDecimals } from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import { type ValidationTexts, withAmount } from '@/trade/orders/rules/fieldRules';
import { adjustStockPrice } from '@/trade/orders/rules/priceSteps';
import type { TradableSecurity } from '@/trade/security/store/records';
import { type Numeric, product } from '@/utils/decimal';

interface Texts {
  trade_form_validations: ValidationTexts;
}

/** What the rules know of the thing that is bought. A basket has neither a price nor steps. */
export type RecurringAsset = { country: ExchangeEnum; currency: string } & Partial<
  Pick<TradableSecurity, 'currentPrice' | 'minTradableValueIncr' | 'minTradableUnitsIncr'>
>;

const LARGEST_TYPED = 20_000_010;

/** Whether the result of a keystroke may stand in the amount field. */
export function isAllowedAmount(text: string): boolean {
  if (text === '' || text === '.') return true;
  const isWellFormed =
    NUMERIC_REGEX.test(text) &&
    !MORE_THAN_ONE_ZERO_PREFIX.test(text) &&
    !MORE_THAN_NINE_DP.test(text);
  return isWellFormed && Number(text) <= LARGEST_TYPED;
}

/**
 * Mind the name: true means that the amount passes. Otherwise `setError` has been given the reason, if there is one
 * to give. Too little buying power is no error, since the money can still come.
 */
export function hasRecurringBuyError(
  text: string,
  currency: string,
  { trade_form_validations: strings }: Texts,
  setError: (message: string) => void,
  buyingPowerData: { buyingPower: Numeric } | null | undefined,
  setSufficientFunds: ((isSufficient: boolean) => void) | null,
  currentPrice: number,
  minTradableValueIncr: number,
  minTradableUnitsIncr: number,
  priceBuffer: number,
  exchange: ExchangeEnum = ExchangeEnum.US,
  orderType?: ParsedOrderTypeEnum,
): boolean {
  const count = PRICE_DP_COUNT[exchange];
  const refuse = (message: string) => {
    setError(message);
    return false;
  };
  const refuseNaming = (message: string, limit: Numeric) =>
    refuse(withAmount(message, currency, formatNumberWithCommas(limit)));

  if (text === '') return refuseNaming(strings.amount_required_error, MIN_TRADE_VALUE.US);
  if (!NUMERIC_REGEX.test(text)) return false;
  if (text === '.' || MORE_THAN_ONE_ZERO_PREFIX.test(text))
    return refuse(interpolate(strings.amount_generic_error, { count }));

  const amount = new Big(text);
  if (amount.lt(MIN_TRADE_VALUE.US))
    return refuseNaming(strings.amount_min_trade_error, MIN_TRADE_VALUE.US);

  const price = adjustStockPrice(
    currentPrice,
    priceBuffer,
    exchange,
    OrderSideEnum.BUY,
    minTradableValueIncr,
  );
  const stepValue = product(price, minTradableUnitsIncr);
  const floor = stepValue.gt(MIN_TRADE_VALUE[exchange])
    ? stepValue
    : new Big(MIN_TRADE_VALUE[exchange]);
  if (orderType === ParsedOrderTypeEnum.ODD_LOT_MARKET) {
    if (amount.gte(floor)) return refuseNaming(strings.max_trade_value_error, floor);
  } else if (amount.lt(floor)) {
    // Rounded up, so that the amount in the message can be typed and passes.
    return refuseNaming(strings.amount_min_trade_error, floor.round(count, Big.roundUp));
  }

  if (!validateDecimalPlaces(text, count))
    return refuse(interpolate(strings.decimal_error, { count }));
  const max = MAX_TRADE_VALUE[exchange];
  if (amount.gt(max))
    return refuseNaming(strings.max_trade_value_error, truncateDecimals(max, count));

  if (buyingPowerData && amount.lte(buyingPowerData.buyingPower ?? 0)) setSufficientFunds?.(true);
  return true;
}

/** The verdict on one amount, which owes nothing to those that were typed before it. */
export function checkRecurringAmount(
  amount: string,
  asset: RecurringAsset,
  texts: Texts,
  buyingPower?: { buyingPower: Numeric },
) {
  let reason = texts.trade_form_validations.amount_generic_error;
  let hasSufficientFunds = false;
  const passes = hasRecurringBuyError(
    amount,
    asset.currency,
    texts,
    (message) => (reason = message),
    buyingPower,
    (isSufficient) => (hasSufficientFunds = isSufficient),
    Number(asset.currentPrice ?? 0),
    Number(asset.minTradableValueIncr ?? 0),
    Number(asset.minTradableUnitsIncr ?? 0),
    RECURRING_PRICE_BUFFER,
    asset.country,
  );
  return { error: passes ? undefined : reason, hasSufficientFunds };
}

/** For an order form while it sets up or changes a recurring buy. */
export const getRecurringFormSchema = (asset: RecurringAsset, texts: Texts) =>
  object({
    amount: mixed<string>().test((amount = '', { createError }) => {
      const { error } = checkRecurringAmount(amount, asset, texts);
      return error === undefined || createError({ message: error });
    }),
  });

export const withoutTrailingPoint = (amount: string) => amount.replace(/\.$/, '');
