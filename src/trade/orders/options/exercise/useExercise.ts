import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { useLoad } from '@/app/request/useLoad';
import {
  OrderSideEnum,
  OrderTypeEnum,
  ParsedOrderTypeEnum,
  TimeInForceEnum,
} from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { DERIVATIVE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import {
  getOrderEstimates,
  type OrderEstimate,
  type OrderRequest,
  placeOrder,
} from '@/store/trade-account/orderThunks';
import type { Holding, Order } from '@/store/trade-account/slice';
import { showActErrorBanner } from '@/store/ui/slice';
import { type DerivativeHolding, getUnderlyingId } from '@/trade/orders/options/contract/position';
import { useDropScreenBeneath } from '@/trade/orders/options/useDropScreenBeneath';

/** To the brokerage it is a sale of all the contracts, for a call too. */
const getExerciseOrder = (contract: DerivativeHolding): OrderRequest => ({
  orderType: OrderTypeEnum.EXERCISE_DERIVATIVE,
  side: OrderSideEnum.SELL,
  ticker: contract.ticker,
  country: contract.country,
  units: contract.sellableUnits,
  price: contract.optionSecurityMeta.strikePrice,
  timeInForce: TimeInForceEnum.GTD,
});

/** What the exercise would come to, and the sending of it. `stockHoldings` is the holding of the underlying. */
export function useExercise(contract: DerivativeHolding, stockHoldings: Holding | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const dropScreenBeneath = useDropScreenBeneath();
  const { general, trade_success_screen } = useActTranslations();
  const { submit, isSubmitting } = useSubmit();
  const { name, ticker, currentPrice, currency, country, sellableUnits } = contract;
  const { type, strikePrice, multiplier, expirationDate } = contract.optionSecurityMeta;
  const order = getExerciseOrder(contract);
  const estimate = useLoad<OrderEstimate>(
    (done, failed) => dispatch(getOrderEstimates(order, done, failed)),
    {
      key: [ticker, sellableUnits],
      isEnabled: sellableUnits > 0,
    },
  );

  const showSuccess = ({ id: orderId }: Order) => {
    dropScreenBeneath();
    navigation.replace(ActRoutes.TRADE_SUCCESS, {
      name,
      ticker,
      contractMetaData: { type, strikePrice, multiplier },
      stockId: getUnderlyingId(contract),
      currentPrice,
      assetClass: DERIVATIVE,
      currency,
      country,
      side: OrderSideEnum.SELL,
      type: ParsedOrderTypeEnum.EXERCISE_DERIVATIVE,
      platformFees: estimate.data?.platformFees,
      value: estimate.data?.estimatedTxnValue,
      quantity: sellableUnits,
      estQuantity: sellableUnits,
      isRecurring: false,
      expiryDateTime: expirationDate,
      stockHoldings,
      isPeerPickSuggested: false,
      title: trade_success_screen.exercise_success_caption,
      orderId,
    });
  };
  const exercise = () =>
    submit<Order>((done, failed) => dispatch(placeOrder(order, done, failed)), {
      lookAt: 'orders',
      staysBusy: true,
      onDone: showSuccess,
      onRefused: (message) => dispatch(showActErrorBanner({ title: general.error_text, message })),
      onUnknown: () => {
        dropScreenBeneath();
        navigation.replace(ActRoutes.ORDERS);
      },
    });

  return { estimate, exercise, isSubmitting };
}
