import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { MetaFlags } from '@/constants/flags';
import { MAX_TRADE_VALUE, OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { SecurityTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { selectAccountConfigFeature, selectHasUserAddedFunds } from '@/store/user/selectors';
import { getInitialOrderValues, type OrderForm } from '@/trade/orders/entry/form/orderForm';
import { TradeContainer } from '@/trade/orders/entry/form/TradeContainer';
import { useBuyingPower } from '@/trade/orders/entry/form/useBuyingPower';
import { LearnMoreCta } from '@/trade/orders/entry/help/LearnMoreCta';
import type { OrderBasket, OrderCustomBasket } from '@/trade/orders/entry/routeParams';
import { OrderHeader } from '@/trade/orders/entry/stock/OrderHeader';
import { useClosedMarketText } from '@/trade/orders/entry/useClosedMarketText';
import { getBasketOrderFormValidationSchema } from '@/trade/orders/rules/basketFormSchema';
import { cutAmount } from '@/trade/orders/rules/fieldRules';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketAmountField } from './BasketAmountField';
import { toBasketOrder } from './basketOrder';
import { useBasketOrder } from './useBasketOrder';

/** The order form of a basket: one amount, once or every month. */
export function BasketOrderContainer(props: { basket: OrderBasket | OrderCustomBasket }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().trade_screen;
  const basket = toBasketOrder(props.basket);
  const { security, orderType } = basket;
  const { country, currency } = security;

  const [formInitialValues] = useState(() => getInitialOrderValues(orderType));
  const [isMonthly, setMonthly] = useState(false);
  const hasRecurringBuys = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY)),
  );
  // The brokerage keeps no custom basket that it could buy again.
  const canRepeat = hasRecurringBuys && !security.isCustom;
  const isRecurring = isMonthly && canRepeat;
  const { handleSubmit, handleOrderConfirmation, skipsReview } = useBasketOrder(
    basket,
    isRecurring,
  );

  useEffect(() => dispatch(fetchMarketHours(country)), [dispatch, country]);
  const closedMarketText = useClosedMarketText({ country });
  const tradableBalance = useBuyingPower(country, currency, SecurityTypeEnum.BASKET)?.buyingPower;
  const hasUserAddedFunds = useAppSelector(selectHasUserAddedFunds);
  const maxTradeValue = cutAmount(
    Math.min(Number(tradableBalance ?? Infinity), MAX_TRADE_VALUE[country]),
  );
  const validationSchema = getBasketOrderFormValidationSchema({
    strings: texts.trade_form_validations,
    country,
    currency,
    tradableBalance,
    hasUserAddedFunds,
    minTradeValue: basket.minTradeValue,
    stepSize: basket.valueIncrement,
  });

  const { frequency_label, once_text, monthly_text } = texts.basket_order_container;
  const renderFields = (form: OrderForm) => (
    <>
      <View style={styles.kind}>
        {canRepeat && (
          <ToggleButton
            aria-label={frequency_label}
            value={isMonthly}
            options={[
              { label: once_text, value: false },
              { label: monthly_text, value: true },
            ]}
            containerStyle={styles.toggle}
            onChange={setMonthly}
          />
        )}
        <LearnMoreCta
          orderSide={OrderSideEnum.BUY}
          securityType={SecurityTypeEnum.BASKET}
          orderType={isRecurring ? ParsedOrderTypeEnum.RECURRING_MARKET_VALUE : orderType}
        />
      </View>
      <View style={styles.amount}>
        <BasketAmountField
          basket={basket}
          form={form}
          isRecurring={isRecurring}
          maxTradeValue={maxTradeValue}
        />
      </View>
    </>
  );

  return (
    <TradeContainer
      HeaderComponent={
        <OrderHeader title={interpolate(texts.buy_title, { ticker: security.name })} />
      }
      security={security}
      orderSide={OrderSideEnum.BUY}
      isRecurringBuy={isRecurring}
      ctaLabel={skipsReview ? texts.slide_to_buy_cta : undefined}
      // The others read it in the review.
      warningMessage={skipsReview && !isRecurring ? closedMarketText : undefined}
      formConfig={{ formInitialValues, validationSchema, renderFields, handleSubmit }}
      handleOrderConfirmation={handleOrderConfirmation}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  kind: { alignItems: 'center', gap: spacing.s1 },
  amount: { flexGrow: 1, justifyContent: 'center', gap: spacing.s4 },
  toggle: { backgroundColor: colors.B06 },
}));
