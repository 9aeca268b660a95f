import { useState } from 'react';

import { EXCHANGE_CURRENCY } from '@/constants/money';
import { splitStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLiveData } from '@/store/prices/useLiveData';
import { selectHoldingsDictionary } from '@/store/trade-account/selectors';
import { showActErrorBanner } from '@/store/ui/slice';
import { useBuyingPower } from '@/trade/orders/entry/form/useBuyingPower';
import { useStoredOrderType } from '@/trade/orders/entry/gates/useStoredOrderType';
import { useOddsLotsEnabled } from '@/trade/orders/rules/useOddsLotsEnabled';
import type { TradableSecurity } from '@/trade/security/store/records';

import { loadStockOrder, type StockOrderStart } from './loadStockOrder';
import { isOddLotOffered } from './orderDefaults';
import type { StockOrder, StockOrderParams } from './stockOrder';

/** The security of an order with its price, the holding and the money. There is no form before `initialValues`. */
export function useStockOrder(params: StockOrderParams) {
  const dispatch = useAppDispatch();
  const { error_text } = useActTranslations().general;
  const rememberedType = useStoredOrderType('securities').storedOrderType[params.orderSide];
  const [start, setStart] = useState<StockOrderStart>();
  const stock = start?.stock ?? outlineOf(params);
  const { ticker, country, currency } = stock;

  const live = useLiveData({
    ticker,
    country,
    currency,
    initialPrice: stock.currentPrice,
    lastClosingPrice: stock.lastClosingPrice,
  });
  const holding = useAppSelector((state) => selectHoldingsDictionary(state)[params.stockId]);
  const buyingPower = useBuyingPower(country, currency);
  const hasOddLots = useOddsLotsEnabled();
  const order: StockOrder = {
    ...params,
    stock,
    price: live.currentPriceNumber,
    holding,
    buyingPower,
    offersOddLots: isOddLotOffered({ ...params, stock }, hasOddLots),
  };

  function fetchInitialData(done: () => void) {
    const begin = (loaded: StockOrderStart) => {
      setStart(loaded);
      done();
    };
    const giveUp = (message?: string) => {
      dispatch(showActErrorBanner({ title: error_text, message }));
      done();
    };
    dispatch(loadStockOrder({ ...params, rememberedType }, begin, giveUp));
    return true;
  }

  return { order, live, initialValues: start?.values, fetchInitialData };
}

/** What the route says of the security, for the frame that waits for the rest. */
function outlineOf({ stockId, assetClass }: StockOrderParams): TradableSecurity {
  const { ticker, exchange } = splitStockId(stockId);
  return {
    ticker,
    name: ticker,
    country: exchange,
    currency: EXCHANGE_CURRENCY[exchange],
    assetClass,
    isEtf: false,
    currentPrice: 0,
    lastClosingPrice: 0,
    minTradableUnitsSize: '',
    minTradableUnitsIncr: '',
    minTradableValueIncr: '',
  };
}
