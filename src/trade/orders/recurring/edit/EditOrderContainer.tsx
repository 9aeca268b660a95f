import { useEffect, useState } from 'react';

import { setInlineLoader } from '@/app/init/inlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { ParsedOrderTypeEnum } from '@/constants/money';
import { LOADER_TAG, SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { SecurityTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { EDIT_ORDER_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { showActErrorBanner } from '@/store/ui/slice';
import { BuyingPowerSection } from '@/trade/orders/entry/form/BuyingPowerSection';
import { toFrequency } from '@/trade/orders/entry/form/frequency';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import {
  getInitialOrderValues,
  type OrderFormValues,
  type OrderSecurity,
} from '@/trade/orders/entry/form/orderForm';
import { TradeContainer } from '@/trade/orders/entry/form/TradeContainer';
import { OrderHeader } from '@/trade/orders/entry/stock/OrderHeader';
import { frequencyOf } from '@/trade/orders/recurring/frequencies';
import { isAllowedAmount, withoutTrailingPoint } from '@/trade/orders/recurring/setup/amountRules';
import { describeSchedule } from '@/trade/orders/recurring/setup/describeSchedule';
import { getRecurrenceRule } from '@/trade/orders/store/RRuleWrapper';
import { updateRecurringBuy } from '@/trade/orders/store/thunks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { RecurringBuyEditParams } from './routeParams';
import { useAmountRules } from './useAmountRules';

/** Changes the amount and the schedule of a recurring buy; what it buys stays. */
export function EditOrderContainer({
  orderSide,
  stockId,
  parentSecurityType,
  values: order,
}: RecurringBuyEditParams) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { general, recurring_buy_screen: texts, trade_screen } = useActTranslations();
  const { submit } = useSubmit();
  const { recurringOrderId, name, ticker, country, currency } = order;
  const isBasket = parentSecurityType === SecurityTypeEnum.BASKET;
  const rules = useAmountRules(order, isBasket);
  const [formInitialValues] = useState(() =>
    getInitialOrderValues(ParsedOrderTypeEnum.RECURRING_MARKET_VALUE, {
      amount: order.value,
      frequency: toFrequency(frequencyOf(order), order.selected),
    }),
  );
  const security: OrderSecurity = isBasket
    ? { name, country, currency, securityType: SecurityTypeEnum.BASKET, isCustom: false }
    : { name, country, currency, ticker };

  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.TRADE_EDIT_RECURRING_BUY);
    logAnalytics(EDIT_ORDER_EVENTS.screenLoad());
    return () => dispatch(setInlineLoader(LOADER_TAG.EDIT_RECURRING_BUY, false));
  }, [dispatch]);

  /** The form calls it only with an amount that passes the rules. */
  const save = ({ amount, frequency, orderType }: OrderFormValues, finish: () => void) => {
    const value = withoutTrailingPoint(amount);
    const recurrenceRule = getRecurrenceRule(frequency).toString();
    const stopWaiting = () => {
      dispatch(setInlineLoader(LOADER_TAG.EDIT_RECURRING_BUY, false));
      finish();
    };
    logAnalytics(EDIT_ORDER_EVENTS.onUpdateClick());
    dispatch(setInlineLoader(LOADER_TAG.EDIT_RECURRING_BUY, true));
    submit<unknown>(
      (done, failed) =>
        dispatch(updateRecurringBuy({ recurringOrderId, recurrenceRule, value }, done, failed)),
      {
        lookAt: 'recurringBuys',
        onDone: () => {
          stopWaiting();
          navigation.replace(ActRoutes.TRADE_SUCCESS, {
            name,
            ticker,
            currency,
            stockId,
            side: orderSide,
            type: orderType,
            value,
            title: trade_screen.update_success_caption,
            ...describeSchedule(frequency),
            ...(isBasket && { securityType: SecurityTypeEnum.BASKET, basketName: name }),
          });
        },
        onRefused: (message) => {
          stopWaiting();
          dispatch(showActErrorBanner({ title: general.error_text, message }));
        },
        onUnknown: stopWaiting,
      },
    );
  };

  return (
    <TradeContainer
      isRecurringBuy
      HeaderComponent={<OrderHeader title={texts.edit_title} />}
      security={security}
      orderSide={orderSide}
      fetchInitialData={rules.load}
      initialDataLoaded={rules.isLoaded}
      showSliderSubmitBtn={false}
      ctaLabel={texts.save_cta}
      visibilityConfig={{ buyingPower: false }}
      renderKeypadHeader={() => (
        <BuyingPowerSection
          isEditingRecurringBuy
          currency={currency}
          stockCountry={country}
          securityType={security.securityType}
        />
      )}
      handleOrderConfirmation={save}
      formConfig={{
        formInitialValues,
        validationSchema: rules.schema,
        handleSubmit: (values, { finishSubmit }) => save(values, finishSubmit),
        handleFormStateChange: (change) => {
          if (change.fieldName !== 'frequency') return;
          logAnalytics(EDIT_ORDER_EVENTS.onFrequencyRadioChange(change.value.selectedType, ticker));
        },
        renderFields: () => (
          <>
            <ZUITextView variant="Sub3-Semi" style={styles.name}>
              {name}
            </ZUITextView>
            <OrderField
              autoFocus
              name="amount"
              aria-label={trade_screen.auto_invest_amount_label}
              label={trade_screen.auto_invest_amount_label}
              helpText={rules.buysWhole && trade_screen.whole_units_text}
              tradeCurrency={currency}
              validateOnChange={isAllowedAmount}
              onPress={() => logAnalytics(EDIT_ORDER_EVENTS.onTextFocus(ticker))}
            />
          </>
        ),
      }}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  name: { marginTop: spacing.s2, textAlign: 'center' },
}));
