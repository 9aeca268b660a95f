import { useState } from 'react';
import { object } from 'yup';

import { MIN_TRADE_VALUE } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import { getRecurringFormSchema } from '@/trade/orders/recurring/setup/amountRules';
import { getBasketOrderFormValidationSchema } from '@/trade/orders/rules/basketFormSchema';
import { buysWholeUnits } from '@/trade/orders/rules/quantities';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';
import type { TradableSecurity } from '@/trade/security/store/records';
import { fetchMinimalTickerDetails } from '@/trade/security/store/thunks';

/** The rules for a new amount of a recurring buy, and the loading of what they depend on. */
export function useAmountRules({ ticker, country, currency }: RecurringOrder, isBasket: boolean) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().trade_screen;
  const [security, setSecurity] = useState<TradableSecurity>();
  const basket = useAppSelector((state) =>
    selectSmartBasketsData(state)?.find(({ basketIdentifier }) => basketIdentifier === ticker),
  );

  if (isBasket) {
    // A basket has no security record. If it is no longer listed either, the brokerage decides.
    const { fields } = getBasketOrderFormValidationSchema({
      strings: texts.trade_form_validations,
      country,
      currency,
      minTradeValue: basket?.minOrderValue ?? MIN_TRADE_VALUE[country],
      stepSize: basket?.valueIncrement,
      tradableBalance: undefined,
      hasUserAddedFunds: undefined,
    });
    return {
      schema: object({ amount: fields.value }),
      buysWhole: buysWholeUnits({ country }),
      isLoaded: true,
      load: (done: () => void) => dispatch(fetchSmartOrderBasketsV3(done, done)),
    };
  }
  return {
    schema: getRecurringFormSchema({ ...security, country, currency }, texts),
    buysWhole: security !== undefined && buysWholeUnits(security),
    isLoaded: security !== undefined,
    load: (done: () => void) => {
      const keep = ([found]: TradableSecurity[]) => {
        setSecurity(found);
        done();
      };
      dispatch(fetchMinimalTickerDetails([{ symbol: ticker, country }], keep, done));
    },
  };
}
