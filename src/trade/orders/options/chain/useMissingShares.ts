import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { EQUITY, OPTION_CONTRACT_SIZE, OptionTypeEnum } from '@/constants/trade';
import { getStore } from '@/store/access';
import { useAppSelector } from '@/store/hooks';
import { selectTickerPrice } from '@/store/prices/selectors';
import type { RootState } from '@/store/rootReducer';
import {
  selectHoldingsDictionary,
  selectIsHoldingsLoaded,
  selectMarketHours,
  selectOptionHoldings,
} from '@/store/trade-account/selectors';
import { isOrderAllowed } from '@/trade/orders/rules/marketHours';
import type { OptionContract } from '@/trade/security/store/records';
import { product, sum } from '@/utils/decimal';

/** Of the market's price. */
const LIMIT_SHARE = 0.98;

function selectMissingShares(state: RootState, stockId: string, { ticker }: OptionContract) {
  // Who holds the call sells that one, and needs no shares for it.
  const isHeld = selectOptionHoldings(state).some(
    (held) => held.ticker === ticker && held.units > 0,
  );
  if (isHeld || !selectIsHoldingsLoaded(state)) return 0;
  const shares = selectHoldingsDictionary(state)[stockId]?.sellableUnits ?? 0;
  return Math.max(0, sum([OPTION_CONTRACT_SIZE, -shares]).toNumber());
}

/** A call that is sold must be covered by shares. Tells how many are lacking, and leads to their purchase. */
export function useMissingShares(
  stockId: string,
  contract: OptionContract | undefined,
  side: OrderSideEnum,
) {
  const navigation = useAppNavigation();
  const sellsCall = side === OrderSideEnum.SELL && contract?.type === OptionTypeEnum.CALL;
  const missingShares = useAppSelector((state) =>
    sellsCall ? selectMissingShares(state, stockId, contract) : 0,
  );

  const buyMissingShares = () => {
    // Read at the press: the whole screen would else be drawn again with every price.
    const state = getStore().getState();
    const { ticker, exchange } = splitStockId(stockId);
    const price = selectTickerPrice(state, ticker, exchange);
    const isMarketAllowed = isOrderAllowed({
      marketHours: selectMarketHours(state, exchange),
      orderSide: OrderSideEnum.BUY,
      orderType: ParsedOrderTypeEnum.MARKET_SHARE,
      assetCountry: exchange,
      assetClass: EQUITY,
    });
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      orderSide: OrderSideEnum.BUY,
      assetClass: EQUITY,
      stockId,
      initialQuantity: missingShares,
      initialOrderType: isMarketAllowed
        ? ParsedOrderTypeEnum.MARKET_SHARE
        : ParsedOrderTypeEnum.LIMIT,
      initialLimitPrice: price && product(price, LIMIT_SHARE).toNumber(),
    });
  };
  return { missingShares, buyMissingShares };
}
