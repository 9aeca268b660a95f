import { type OrderSideEnum, ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import type { AssetClass, ExchangeEnum, SecurityTypeEnum } from '@/constants/trade';
import type { FormErrors, FormSetters, FormTouched } from '@/forms-charts/form/useForm';
import type { BasketConstituent } from '@/trade/orders/entry/routeParams';
import type { RecurringFrequency } from '@/trade/orders/store/RRuleWrapper';
import type { Numeric } from '@/utils/decimal';

import { toFrequency } from './frequency';

/** The numbers are texts as they were typed, and empty where the order has none. */
export interface OrderFormValues {
  /** The customer's choice. */
  parsedOrderType: ParsedOrderTypeEnum;
  /** The same, but that a recurring buy is an order by value. */
  orderType: ParsedOrderTypeEnum;
  timeInForce: TimeInForceEnum;
  quantity: string;
  amount: string;
  limitPrice: string;
  triggerPrice: string;
  /** The amount of a basket order. */
  value: string;
  frequency: RecurringFrequency;
}

export interface OrderForm extends Omit<FormSetters<OrderFormValues>, 'setErrors'> {
  values: OrderFormValues;
  errors: FormErrors;
  touched: FormTouched;
}

/** Messages show only under fields that are touched. */
export const touchAll = ({ values, setTouched }: OrderForm, isTouched = true) =>
  setTouched(Object.fromEntries(Object.keys(values).map((name) => [name, isTouched])));

/** An empty order of a type, with what the screen fills in beforehand. */
export const getInitialOrderValues = (
  type: ParsedOrderTypeEnum,
  prefilled?: Partial<OrderFormValues>,
): OrderFormValues => ({
  parsedOrderType: type,
  orderType:
    type === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE ? ParsedOrderTypeEnum.MARKET_VALUE : type,
  timeInForce:
    type === ParsedOrderTypeEnum.ODD_LOT_LIMIT ? TimeInForceEnum.GTC : TimeInForceEnum.GTD,
  quantity: '',
  amount: '',
  limitPrice: '',
  triggerPrice: '',
  value: '',
  frequency: toFrequency(),
  ...prefilled,
});

/** An order that went through the review sheet carries its estimate. */
export interface ConfirmedOrderValues extends OrderFormValues {
  estimatedUnits?: string;
  estimatedPrice?: string;
  estimatedTxnValue?: string;
  executionDateTime?: string;
}

/**
 * What the customer has typed or chosen of an order: by that the same is known again after a lost answer, whatever the
 * form proposes by then.
 */
export type GetAsked = (values: OrderFormValues) => OrderFormValues;

interface Named {
  name: string;
  country: ExchangeEnum;
  currency: string;
  assetClass?: AssetClass;
}

export interface SingleSecurity extends Named {
  securityType?: typeof SecurityTypeEnum.INDIVIDUAL;
  ticker: string;
  currentPrice?: number;
  sellableUnits?: Numeric;
  /** The board lot. */
  minTradableUnitsSize?: Numeric;
  minTradableUnitsIncr?: Numeric;
  /** What selling so many contracts can lead to, where they aren't held. */
  getObligation?: (contracts: Numeric) => string;
}

export interface BasketSecurity extends Named {
  securityType: typeof SecurityTypeEnum.BASKET;
  /** A custom basket has none. */
  identifier?: string;
  isCustom: boolean;
  composition?: readonly BasketConstituent[];
  collectionType?: string;
  weighting?: string;
  cashbackPercentage?: Numeric;
}

export type OrderSecurity = SingleSecurity | BasketSecurity;

/** Where a slide can lead. */
interface SubmitSteps {
  /** Until then the form is covered and takes no other slide. */
  finishSubmit: () => void;
  openOrderConfirm: () => void;
  openPennyStockConfirm: () => void;
  openRecurringConfirm: () => void;
  openQuickConfirm: () => void;
  /** True offers an odd lot, false a board lot. */
  handleOddLotSwitcher: (toOddLot: boolean) => void;
  /** Missing when the customer has answered a question about odd lots and the same order is submitted again. */
  handleOddLotConfirmation?: () => void;
}

/**
 * What a screen makes of a slide with valid values. It calls `finishSubmit` exactly once: when it opens a sheet or
 * gives up, or as the `onFinish` of placing the order at once.
 */
export type HandleSubmit = (values: OrderFormValues, steps: SubmitSteps) => void;

/** Goes on with an order after the penny-stock sheet, under the terms of `HandleSubmit`. */
export type HandleOrderProceed = (
  values: OrderFormValues,
  steps: Pick<SubmitSteps, 'finishSubmit' | 'openOrderConfirm'>,
) => void;

/** Places the order, and calls `onFinish` whatever comes of it, also when that stays unknown. */
export type HandleOrderConfirmation = (values: ConfirmedOrderValues, onFinish: () => void) => void;

/** What the form gives each sheet that asks about an order. */
export interface OrderSheetProps<Security extends OrderSecurity = OrderSecurity> {
  isVisible: boolean;
  security: Security;
  values: OrderFormValues;
  orderSide: OrderSideEnum;
  isRecurringBuy: boolean;
  /** While the order is being placed. */
  showLoader: boolean;
  onConfirm: (values: ConfirmedOrderValues) => void;
  onDismiss: () => void;
}
