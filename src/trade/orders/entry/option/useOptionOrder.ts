import { useState } from 'react';

import { useLookOut } from '@/app/product/useFreshMoney';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { OptionTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLiveData } from '@/store/prices/useLiveData';
import {
  selectHoldingsDictionary,
  selectMarketHours,
  selectOptionHoldings,
} from '@/store/trade-account/selectors';
import { showActErrorBanner } from '@/store/ui/slice';
import { selectHasUserAddedFunds } from '@/store/user/selectors';
import { useBuyingPower } from '@/trade/orders/entry/form/useBuyingPower';
import { useStoredOrderType } from '@/trade/orders/entry/gates/useStoredOrderType';
import { OPTION_CURRENCY } from '@/trade/orders/options/useLivePrices';
import { getOrderFormValidationSchema } from '@/trade/orders/rules/orderFormSchema';

import { fetchCover, loadOptionOrder, type OptionOrderStart } from './loadOptionOrder';
import {
  getMultiplier,
  getReleasedCash,
  getSellableContracts,
  getTradePrice,
  type OptionOrderParams,
} from './optionOrder';

export type OptionOrder = ReturnType<typeof useOptionOrder>;

/** The contract of an order with its price, the means and the rules of this moment. There is no form before `start`. */
export function useOptionOrder(params: OptionOrderParams) {
  const { stockId, contract, orderSide } = params;
  const { ticker, country } = contract;
  const dispatch = useAppDispatch();
  const { general, trade_screen, option_order_screen: texts } = useActTranslations();
  const rememberedType = useStoredOrderType('options').storedOrderType[orderSide];
  const [start, setStart] = useState<OptionOrderStart>();
  const currency = start?.details.currency ?? OPTION_CURRENCY;

  const live = useLiveData({
    ticker,
    country,
    currency,
    initialPrice: start?.details.currentPrice,
    lastClosingPrice: start?.details.lastClosingPrice,
  });
  const price = live.currentPriceNumber || 0;
  const position = useAppSelector((state) =>
    selectOptionHoldings(state).find((held) => held.ticker === ticker),
  );
  const underlying = useAppSelector((state) => selectHoldingsDictionary(state)[stockId]);
  const marketHours = useAppSelector((state) => selectMarketHours(state, country));
  const hasUserAddedFunds = useAppSelector(selectHasUserAddedFunds);
  const power = useBuyingPower(country, currency);
  const sellable = getSellableContracts(contract, {
    position,
    shares: underlying?.sellableUnits,
    cash: power?.buyingPowerByOrderType?.[ParsedOrderTypeEnum.LIMIT] ?? power?.buyingPower,
  });
  // Money may arrive while the form is open. A purchase shows the buying power, which looks out for itself.
  const needsCover = orderSide === OrderSideEnum.SELL && sellable.source === OptionTypeEnum.PUT;
  useLookOut(needsCover, () => dispatch(fetchCover(country)));

  const releasedCash = getReleasedCash(params, position);
  const validationSchema = getOrderFormValidationSchema({
    ...start?.fees,
    strings: {
      ...trade_screen.trade_form_validations,
      max_sell_shares_error: texts.max_sell_error,
      nothing_to_sell_error: texts.nothing_to_sell_error[sellable.source],
    },
    ticker: texts.this_option_text,
    country,
    currency,
    orderSide,
    marketHours,
    hasUserAddedFunds,
    stockPrice: price,
    optionLotSize: getMultiplier(contract),
    sellableUnits: sellable.count,
    tradableBalance: power?.buyingPower,
    buyingPowerByOrderType: power?.buyingPowerByOrderType,
    releasedCash,
  });

  function fetchInitialData(done: () => void) {
    const end = (loaded?: OptionOrderStart, message?: string) => {
      if (loaded) setStart(loaded);
      else dispatch(showActErrorBanner({ title: general.error_text, message }));
      done();
    };
    dispatch(loadOptionOrder(params, rememberedType, end, (message) => end(undefined, message)));
    return true;
  }

  return {
    ...params,
    start,
    currency,
    live,
    price,
    tradePrice: getTradePrice(params, price),
    position,
    underlying,
    sellable,
    releasedCash,
    marketHours,
    validationSchema,
    fetchInitialData,
  };
}
