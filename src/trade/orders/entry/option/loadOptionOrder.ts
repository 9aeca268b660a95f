import { follow } from '@/app/request/follow';
import { OrderSideEnum, type ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE, OptionTypeEnum, SecurityTypeEnum } from '@/constants/trade';
import { captureMessage } from '@/services/crashReporting';
import {
  type CommissionData,
  fetchCommissionData,
  fetchMarketHours,
} from '@/store/trade-account/accountDataThunks';
import { fetchBuyingPower } from '@/store/trade-account/cashThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectIsHoldingsLoaded, selectMarketHours } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { getInitialOrderValues, type OrderFormValues } from '@/trade/orders/entry/form/orderForm';
import { getDefaultLimitPrice } from '@/trade/orders/entry/stock/orderDefaults';
import { OPTION_CURRENCY } from '@/trade/orders/options/useLivePrices';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import type { TradableSecurity } from '@/trade/security/store/records';
import { fetchMinimalTickerDetails } from '@/trade/security/store/thunks';

import { getInitialOptionOrderType, getQuotedPrice, type OptionOrderParams } from './optionOrder';

export interface OptionOrderStart {
  details: TradableSecurity;
  /** Without them the brokerage alone says whether the money covers the fees too. */
  fees: NonNullable<CommissionData['US']>['optionFees'];
  /** Worked out once: the form would start anew with every price that moved them. */
  values: OrderFormValues;
}

/** The cash that a put can be sold against. */
export const fetchCover = (country: string) =>
  fetchBuyingPower(country, OPTION_CURRENCY, SecurityTypeEnum.INDIVIDUAL, DERIVATIVE);

/** Loads what an option order rests on, and says how its form begins. */
export const loadOptionOrder =
  (
    order: OptionOrderParams,
    rememberedType: ParsedOrderTypeEnum | undefined,
    onSuccess: (start: OptionOrderStart) => void,
    onFailure: (message?: string) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    const { orderSide, contract } = order;
    const { ticker, country } = contract;
    const isSale = orderSide === OrderSideEnum.SELL;
    const got: Partial<OptionOrderStart> & { message?: string } = {};

    const takeDetails = ([details]: TradableSecurity[]) => {
      got.details = details;
      if (!details)
        captureMessage(`Trade Execution Screen: failed to fetch stock details - ${ticker}`);
    };
    const fetchAll: AppThunk = (send) => {
      send(fetchMarketHours(country));
      send(fetchHoldings());
      send(
        fetchMinimalTickerDetails(
          [{ symbol: ticker, country }],
          takeDetails,
          (_, text) => (got.message = text),
        ),
      );
      if (!isSale)
        send(fetchCommissionData((pricing) => (got.fees = pricing[country]?.optionFees)));
      else if (contract.type === OptionTypeEnum.PUT) send(fetchCover(country));
    };
    const finish = () => {
      const { details, fees } = got;
      // Holdings that didn't load would read as nothing to sell.
      if (!details || (isSale && !selectIsHoldingsLoaded(getState())))
        return onFailure(got.message);
      const type = getInitialOptionOrderType(
        order,
        rememberedType,
        selectMarketHours(getState(), country),
      );
      const price = getQuotedPrice(order) ?? details.currentPrice;
      const limitPrice = hasLimitPrice(type)
        ? getDefaultLimitPrice({ stock: { country }, orderSide, price })
        : '';
      onSuccess({ details, fees, values: getInitialOrderValues(type, { limitPrice }) });
    };
    dispatch(follow(fetchAll, finish, finish));
  };
