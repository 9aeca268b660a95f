import Big from 'big.js';
import { object } from 'yup';

import {
  LIMIT_TRIGGER_PRICE_MARGIN,
  MAX_TRADE_VALUE,
  MIN_TRADE_VALUE,
  NO_OF_DECIMAL,
  OrderSideEnum,
  ParsedOrderTypeEnum,
  PRICE_DP_COUNT,
  SG_GENERAL_LOT_SIZE,
} from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import {
  convertExpToDpString,
  formatNumberWithCommas,
  getCurrencySymbol,
  renderPriceValue,
  renderQuantity,
  truncateDecimals,
} from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import { getOriginalOrderType } from '@/trade/orders/store/orderTypes';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

import {
  decimalPlaces,
  type Money,
  noBalanceMessage,
  numberField,
  type OtherValues,
  overBuyMaximumMessage,
  overLimitMessage,
  type Rule,
  withAmount,
} from './fieldRules';
import { getMaxTradableUnits, getSteps, getThresholdValue, type Market } from './orderLimits';
import { hasLimitPrice, hasQuantity } from './orderTypeGroups';
import {
  decrementIfInvalid,
  incrementIfInvalid,
  PRICE_DECIMALS,
  validateBidPrice,
} from './priceSteps';
import {
  getIncExamples,
  getMinCryptoTradeValue,
  getNextMultiple,
  getSellableUnits,
  isSellingAll,
} from './quantities';

const { MARKET_SHARE, MARKET_VALUE, ODD_LOT_LIMIT, RECURRING_MARKET_VALUE, STOP } =
  ParsedOrderTypeEnum;

export interface OrderRulesInput extends Market, Money {
  ticker: string;
  isRecurring?: boolean;
  /** Takes the place of `tradableBalance` for the types that it lists. */
  buyingPowerByOrderType?: Partial<Record<string, string>>;
  /** In contracts for an option. */
  sellableUnits?: Numeric;
  minTradableUnitsInc?: Numeric;
  minTradableUnitsSize?: Numeric;
  /** Lets a market order below one lot pass, so that an odd lot can be offered for it. */
  offersOddLots?: boolean;
  /** Of a coin. */
  minTradableValueBuffer?: Numeric;
  roundingMultiple?: Numeric;
  /** Comes on top of the buying power: what is kept for the contracts that the order buys back. */
  releasedCash?: Numeric;
  /** Shares in one contract. Only an option order has it. */
  optionLotSize?: Numeric;
  orderTypeToIndividualOrderBaseOvraFees?: Partial<Record<string, number>>;
  individualOrderMinimumOvraFees?: number;
}

/** The rules of an order for one security. Only the fields of the form's `parsedOrderType` count. */
export const getOrderFormValidationSchema = (input: OrderRulesInput) =>
  object({
    amount: amountField(input),
    quantity: quantityField(input),
    limitPrice: limitPriceField(input),
    triggerPrice: triggerPriceField(input),
  });

const CENT = 0.01;

const shown = (value: Numeric, decimals: number) =>
  formatNumberWithCommas(convertExpToDpString(truncateDecimals(value, decimals)));

const moneyFor = (input: OrderRulesInput, { parsedOrderType = MARKET_VALUE }: OtherValues) => ({
  ...input,
  tradableBalance: input.buyingPowerByOrderType?.[parsedOrderType] ?? input.tradableBalance,
});

function amountField(input: OrderRulesInput) {
  const { strings, country, currency, stockPrice } = input;
  const limit = MAX_TRADE_VALUE[country];
  const smallestWorth = product(input.minTradableUnitsSize, stockPrice);
  const buyMinimum = Math.max(
    MIN_TRADE_VALUE[country],
    country === ExchangeEnum.CRYPTO
      ? getMinCryptoTradeValue(input)
      : getNextMultiple(smallestWorth, CENT),
  );
  const sellMinimum = Math.max(MIN_TRADE_VALUE[country], smallestWorth.toNumber());
  const sellMaximum = Math.min(limit, product(input.sellableUnits, stockPrice).toNumber());
  const repeats = (form: OtherValues) =>
    input.isRecurring === true || form.parsedOrderType === RECURRING_MARKET_VALUE;
  const decimals = decimalPlaces(strings, PRICE_DP_COUNT[country]);

  const buying: Record<string, Rule> = {
    // The money for a recurring buy can still come.
    tradable_balance_available: (_, form) =>
      !repeats(form) && noBalanceMessage(moneyFor(input, form)),
    'decimal-places': decimals,
    min: (amount) =>
      amount.lt(buyMinimum) && withAmount(strings.amount_min_trade_error, currency, buyMinimum),
    max: (amount, form) =>
      repeats(form)
        ? overLimitMessage(input, amount, limit)
        : overBuyMaximumMessage(moneyFor(input, form), amount, limit),
  };
  const selling: Record<string, Rule> = {
    'decimal-places': decimals,
    holding: () => nothingToSellMessage(input),
    min: (amount) =>
      amount.lte(sellMinimum) &&
      withAmount(
        strings.amount_more_than_sell_error,
        currency,
        shown(sellMinimum, NO_OF_DECIMAL.CRYPTO_TRADE_VALUE),
      ),
    max: (amount) =>
      amount.gt(sellMaximum) &&
      withAmount(
        strings.max_trade_value_error,
        currency,
        renderPriceValue(truncateDecimals(sellMaximum, PRICE_DP_COUNT[country])),
      ),
  };
  return numberField({
    appliesTo: (type) => type === MARKET_VALUE || type === RECURRING_MARKET_VALUE,
    required: strings.amount_required_error,
    notANumber: strings.amount_generic_error,
    rules: input.orderSide === OrderSideEnum.BUY ? buying : selling,
  });
}

const nothingToSellMessage = ({ strings, sellableUnits, ticker }: OrderRulesInput) =>
  getSellableUnits(sellableUnits) === 0 && interpolate(strings.nothing_to_sell_error, { ticker });

function quantityField(input: OrderRulesInput) {
  const { strings, sellableUnits, optionLotSize, country } = input;
  const isBuying = input.orderSide === OrderSideEnum.BUY;
  const sellable = getSellableUnits(sellableUnits);
  const withinHolding: Rule = (quantity) =>
    nothingToSellMessage(input) ||
    (quantity.gt(sellable) &&
      interpolate(strings.max_sell_shares_error, { shares: renderQuantity(sellable) }));
  const withinLimit: Rule = (quantity, form) => {
    const unitPrice = product(priceOf(input, form), optionLotSize ?? 1);
    if (quantity.times(unitPrice).lte(MAX_TRADE_VALUE[country])) return false;
    const units = wholeSteps(new Big(MAX_TRADE_VALUE[country]).div(unitPrice), input, form);
    return interpolate(strings.max_trade_value_error, {
      currencySign: '',
      value: renderQuantity(units),
    });
  };
  return numberField({
    appliesTo: hasQuantity,
    required: strings.quantity_required_error,
    notANumber: strings.quantity_generic_error,
    rules: {
      'min-quantity-test': tradableQuantity(input),
      'max-value-limit': isBuying ? affordableQuantity(input) : withinHolding,
      'max-trade-value': withinLimit,
    },
  });
}

/** What one unit is expected to cost; nothing while the order's own price is missing. */
function priceOf({ stockPrice }: OrderRulesInput, form: OtherValues) {
  if (hasLimitPrice(form.parsedOrderType)) return toDecimal(form.limitPrice);
  return toDecimal(form.parsedOrderType === STOP ? form.triggerPrice : stockPrice);
}

const incrementOf = (input: OrderRulesInput) => new Big(Number(input.minTradableUnitsInc) || 1);

function wholeSteps(units: Big, input: OrderRulesInput, { parsedOrderType }: OtherValues) {
  return units.minus(units.mod(parsedOrderType === ODD_LOT_LIMIT ? 1 : incrementOf(input)));
}

function tradableQuantity(input: OrderRulesInput): Rule {
  const { strings, isEtf, offersOddLots, orderSide, sellableUnits } = input;
  const increment = incrementOf(input);
  const minimum = toDecimal(input.minTradableUnitsSize);
  const lot = minimum ?? new Big(SG_GENERAL_LOT_SIZE);
  const atLeast = (value: Numeric) => ({ value: convertExpToDpString(value) });

  return (quantity, { parsedOrderType: type }) => {
    if (type === ODD_LOT_LIMIT || (type === MARKET_SHARE && offersOddLots && quantity.lt(lot))) {
      if (!quantity.mod(1).eq(0)) return strings.quanity_whole_number_error;
      if (quantity.lt(1)) return interpolate(strings.quantity_larger_than_error, atLeast(1));
      const shares = renderQuantity(lot.minus(1));
      return quantity.gte(lot) && interpolate(strings.odd_lot_max_error, { shares });
    }
    // Fractions of any size can come into a holding, so they must be able to leave it; as must what a basket has
    // bought of a lot, where no other order type takes it.
    const isClosing = orderSide === OrderSideEnum.SELL && isSellingAll(quantity, sellableUnits);
    if (isClosing && (increment.lte(1) || !offersOddLots)) return false;
    if (!quantity.mod(increment).eq(0)) {
      if (increment.lt(1))
        return interpolate(strings.quantity_step_error, { value: increment.toFixed() });
      return increment.eq(1) || (isEtf && !quantity.mod(1).eq(0))
        ? strings.quanity_whole_number_error
        : interpolate(strings.quantity_lot_size_error, { examples: getIncExamples(increment) });
    }
    if (minimum?.gt(quantity))
      return interpolate(strings.stock_quantity_must_be_at_least, atLeast(minimum));
    return quantity.lte(0) && interpolate(strings.quantity_larger_than_error, atLeast(increment));
  };
}

function affordableQuantity(input: OrderRulesInput): Rule {
  const { strings, ticker, optionLotSize } = input;
  return (quantity, form) => {
    const price = priceOf(input, form);
    const available = toDecimal(moneyFor(input, form).tradableBalance)?.plus(
      toDecimal(input.releasedCash) ?? 0,
    );
    if (!available || !price?.gt(0)) return false;
    const units = optionLotSize
      ? new Big(
          getMaxTradableUnits(price, {
            available,
            optionLotSize,
            baseFee: baseFeeOf(input, form),
            minimumFee: input.individualOrderMinimumOvraFees,
          }),
        )
      : available.div(price);
    if (quantity.lte(units)) return false;
    if (!input.hasUserAddedFunds) return strings.first_time_user_no_funds_error;
    const most = wholeSteps(units, input, form);
    const text = optionLotSize
      ? strings.derivative_max_buy_shares_error
      : strings.max_buy_shares_error;
    const values = { shares: renderQuantity(most), ticker };
    return interpolate(most.gt(0) ? text : strings.max_buy_shares_zero_error, values);
  };
}

function baseFeeOf(input: OrderRulesInput, { parsedOrderType = MARKET_SHARE }: OtherValues) {
  const fees = input.orderTypeToIndividualOrderBaseOvraFees;
  return fees?.[parsedOrderType] ?? fees?.[getOriginalOrderType(parsedOrderType) ?? ''];
}

function limitPriceField(input: OrderRulesInput) {
  const { strings, country, currency, stockPrice, orderSide, isEtf } = input;
  const decimals = PRICE_DECIMALS[country];
  const withinBand: Rule = (price) => {
    if (!(stockPrice > 0)) return false;
    const { lowerLimit, upperLimit } = getThresholdValue(input);
    // Around a few cents the band would shut out the price that the form itself proposes.
    const margin = country === ExchangeEnum.US ? LIMIT_TRIGGER_PRICE_MARGIN + CENT : 0;
    // An order that waits for a better price may wait for a much better one: only a slip of the finger is refused.
    const isBuy = orderSide === OrderSideEnum.BUY;
    const half = isBuy ? incrementIfInvalid(stockPrice / 2, country, undefined, isEtf) : Infinity;
    const double = isBuy ? 0 : decrementIfInvalid(stockPrice * 2, country, undefined, isEtf);
    const lowest = Math.min(Number(lowerLimit), stockPrice - margin, half);
    const highest = Math.max(Number(upperLimit), stockPrice + margin, double);
    if (price.gte(lowest) && price.lte(highest)) return false;
    const places = stockPrice < 1 ? decimals : NO_OF_DECIMAL.TICKER_PRICE[country];
    const tick = new Big(10).pow(-places);
    return interpolate(strings.limit_range_error, {
      currencySign: getCurrencySymbol(currency),
      min: renderPriceValue(getNextMultiple(Math.max(lowest, tick.toNumber()), tick), '', country),
      max: renderPriceValue(truncateDecimals(highest, places), '', country),
    });
  };
  return numberField({
    appliesTo: hasLimitPrice,
    required: strings.limit_required_error,
    notANumber: strings.limit_generic_error,
    rules: {
      positive: (price) => price.lte(0) && strings.limit_generic_error,
      'decimal-places': decimalPlaces(strings, decimals),
      'price-band': withinBand,
      'price-step': (price) => {
        const step = getSteps(price.toNumber(), input);
        return (
          !validateBidPrice(price, country, step, input.isEtf) &&
          withAmount(strings.limit_step_error, currency, step)
        );
      },
    },
  });
}

function triggerPriceField({ strings, country, currency, stockPrice, orderSide }: OrderRulesInput) {
  const decimals = PRICE_DECIMALS[country];
  return numberField({
    appliesTo: (type) => type === STOP,
    required: strings.stop_required_error,
    notANumber: strings.stop_generic_error,
    rules: {
      positive: (price) => price.lte(0) && strings.stop_generic_error,
      'decimal-places': decimalPlaces(strings, decimals),
      'market-price-limit': (price) =>
        (orderSide === OrderSideEnum.BUY ? price.lte(stockPrice) : price.gte(stockPrice)) &&
        interpolate(strings.market_price_limit_error.STOP[orderSide], {
          currencySign: getCurrencySymbol(currency),
          price: shown(stockPrice, decimals),
        }),
    },
  });
}
