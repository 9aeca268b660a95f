import type {
  OrderBuyOptionEnum,
  OrderSideEnum,
  ParsedOrderTypeEnum,
  RecurringBuyTypeEnum,
  TimeInForceEnum,
} from '@/constants/money';
import type { AssetClass, ExchangeEnum, OptionTypeEnum, SecurityTypeEnum } from '@/constants/trade';
import type { Holding } from '@/store/trade-account/slice';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';

/** As the customer typed it, or as a number. */
type Amount = number | string;

/** What an order needs to know of an option, whether it comes from the chain or is held. */
export interface OrderContract {
  ticker: string;
  country: ExchangeEnum;
  name: string;
  type: OptionTypeEnum;
  strikePrice: number;
  expirationDate: string;
  /** Shares in one contract. */
  multiplier?: Amount;
  bidPrice?: Amount;
  askPrice?: Amount;
}

export interface BasketConstituent {
  ticker: string;
  exchange: ExchangeEnum;
  /** Its weight in the basket. */
  percentage: number;
  name?: string;
  currency?: string;
  currentPrice?: number;
}

/** A ready-made basket, or one that the customer saved. */
export interface OrderBasket extends SmartBasket {
  parsedComposition: readonly BasketConstituent[];
  cashbackPercentage?: Amount;
  feesForExchangeHavingFlatFeesForSmallOrderValue?: Amount | null;
}

/** A basket that is made of a collection for one order. */
export interface OrderCustomBasket {
  basketDisplayString: string;
  collectionType: string;
  /** The title of the collection's composition that was chosen. */
  weighting: string;
  currency: string;
  exchange: ExchangeEnum;
  parsedComposition: readonly BasketConstituent[];
  valueIncrement?: string;
  minimumOrderValue: string;
}

export interface TradeExecutionParams {
  /** A custom basket comes without one, and is bought. */
  orderSide?: OrderSideEnum;
  /** Of the underlying security in an option order. Baskets have none. */
  stockId?: string;
  assetClass?: AssetClass;
  initialOrderType?: ParsedOrderTypeEnum;
  orderBuyOption?: OrderBuyOptionEnum;
  initialLimitPrice?: number;
  initialQuantity?: number;
  /** The frequency that a recurring buy starts with. */
  defaultOrderType?: RecurringBuyTypeEnum;
  contract?: OrderContract;
  basket?: OrderBasket;
  customBasket?: OrderCustomBasket;
}

export interface TradeSuccessParams {
  side: OrderSideEnum;
  /** Empty for a basket. */
  stockId: string;
  /** The frequency of a recurring buy; a basket only says whether it repeats. */
  isRecurring: boolean | RecurringBuyTypeEnum;
  /** In place of the variant's own headline. */
  title?: string;
  /** A recurring buy has no order yet. */
  orderId?: string;

  name?: string;
  ticker?: string;
  type?: ParsedOrderTypeEnum;
  currency?: string;
  country?: ExchangeEnum;
  assetClass?: AssetClass;
  currentPrice?: Amount;
  value?: Amount;
  estimatedTxnValue?: Amount;
  limitPrice?: Amount;
  triggerPrice?: Amount;
  quantity?: Amount;
  estQuantity?: Amount;
  expiryDateTime?: string;
  executionDateTime?: string;
  timeInForce?: TimeInForceEnum;
  /** Before the order. */
  stockHoldings?: Holding;
  isPeerPickSuggested?: boolean;

  contractMetaData?: Pick<OrderContract, 'type' | 'strikePrice' | 'multiplier'>;
  platformFees?: Amount;

  securityType?: SecurityTypeEnum;
  basketName?: string;

  /** "trading day", "Monday" or "15th" */
  timeLine?: string;
  /** Stands right before `timeLine`: "other " for every other week, else empty. */
  interval?: string;
}
