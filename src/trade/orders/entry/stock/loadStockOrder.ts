import { follow } from '@/app/request/follow';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { splitStockId, toTicker } from '@/constants/security';
import { captureMessage } from '@/services/crashReporting';
import { selectTickerPrice } from '@/store/prices/selectors';
import type { RootState } from '@/store/rootReducer';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import {
  selectHoldingsDictionary,
  selectIsHoldingsLoaded,
  selectMarketHours,
} from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { toFrequency } from '@/trade/orders/entry/form/frequency';
import { getInitialOrderValues, type OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import { selectOddLotsEnabled } from '@/trade/orders/rules/useOddsLotsEnabled';
import type { TradableSecurity } from '@/trade/security/store/records';
import { selectStockMetaData } from '@/trade/security/store/selectors';
import { fetchMinimalTickerDetails, fetchSecurityMetaData } from '@/trade/security/store/thunks';

import {
  getDefaultLimitPrice,
  getDefaultQuantity,
  getDefaultTriggerPrice,
  getInitialOrderType,
} from './orderDefaults';
import type { StockOrderParams } from './stockOrder';

interface Opening extends StockOrderParams {
  /** What the customer chose last for this side. */
  rememberedType?: ParsedOrderTypeEnum;
}

export interface StockOrderStart {
  stock: TradableSecurity;
  /** Worked out once: the form would start anew with every price that moved them. */
  values: OrderFormValues;
}

/** Loads what an order rests on, and says how its form begins. */
export const loadStockOrder =
  (
    params: Opening,
    onSuccess: (start: StockOrderStart) => void,
    onFailure: (message?: string) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    const { stockId, orderSide } = params;
    const { ticker, exchange } = splitStockId(stockId);
    let stock: TradableSecurity | undefined;
    let message: string | undefined;

    const fetchAll: AppThunk = (send) => {
      send(fetchMarketHours(exchange));
      // An order is filled some seconds after the holdings were last loaded.
      send(fetchHoldings());
      send(fetchSecurityMetaData(stockId));
      send(
        fetchMinimalTickerDetails(
          [toTicker(stockId)],
          ([first]) => {
            stock = first;
            if (!first)
              captureMessage(`Trade Execution Screen: failed to fetch stock details - ${ticker}`);
          },
          (_, text) => (message = text),
        ),
      );
    };
    const finish = () => {
      // Holdings that didn't load would read as nothing to sell.
      const lacksHoldings = orderSide === OrderSideEnum.SELL && !selectIsHoldingsLoaded(getState());
      if (!stock || lacksHoldings) onFailure(message);
      else onSuccess({ stock, values: getStartValues(getState(), params, stock) });
    };
    dispatch(follow(fetchAll, finish, finish));
  };

function getStartValues(state: RootState, params: Opening, stock: TradableSecurity) {
  const order = {
    ...params,
    stock,
    price: selectTickerPrice(state, stock.ticker, stock.country) ?? stock.currentPrice,
    holding: selectHoldingsDictionary(state)[params.stockId],
  };
  const type = getInitialOrderType({
    ...order,
    marketHours: selectMarketHours(state, stock.country),
    isFractionable:
      selectStockMetaData(state, params.stockId)?.isFractionable ??
      Number(stock.minTradableUnitsIncr) < 1,
    hasOddLots: selectOddLotsEnabled(state),
  });
  return getInitialOrderValues(type, {
    quantity: getDefaultQuantity(order),
    limitPrice: hasLimitPrice(type) ? getDefaultLimitPrice(order) : '',
    triggerPrice: type === ParsedOrderTypeEnum.STOP ? getDefaultTriggerPrice(order) : '',
    frequency: toFrequency(params.defaultOrderType),
  });
}
