import type { OrderSideEnum } from '@/constants/money';
import type { AssetClass } from '@/constants/trade';
import type { BuyingPower, Holding } from '@/store/trade-account/slice';
import type { TradeExecutionParams } from '@/trade/orders/entry/routeParams';
import type { TradableSecurity } from '@/trade/security/store/records';

export interface StockOrderParams extends TradeExecutionParams {
  stockId: string;
  orderSide: OrderSideEnum;
  assetClass: AssetClass;
}

/** What an order is about, as it stands at this moment. */
export interface StockOrder extends StockOrderParams {
  stock: TradableSecurity;
  /** Follows the market. */
  price: number;
  holding?: Holding;
  buyingPower?: BuyingPower;
  /** The account, the exchange and the security all have them. */
  offersOddLots: boolean;
}

export const atCurrentPrice = ({ stock, price }: StockOrder) => ({ ...stock, currentPrice: price });
