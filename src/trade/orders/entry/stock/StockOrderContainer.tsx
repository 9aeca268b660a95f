import { useParams } from '@/app/navigation/useParams';
import { UserFlags } from '@/constants/flags';
import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { CRYPTO, EQUITY, ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';
import { getInitialOrderValues, type OrderForm } from '@/trade/orders/entry/form/orderForm';
import { TradeContainer } from '@/trade/orders/entry/form/TradeContainer';
import { useClosedMarketText } from '@/trade/orders/entry/useClosedMarketText';
import { hasQuantity } from '@/trade/orders/rules/orderTypeGroups';

import { HeaderPrice, OrderHeader } from './OrderHeader';
import { SellAllRow } from './SellAllRow';
import { atCurrentPrice, type StockOrderParams } from './stockOrder';
import { StockOrderFields } from './StockOrderFields';
import { useStockForm } from './useStockForm';
import { useStockOrder } from './useStockOrder';
import { useStockSchema } from './useStockSchema';
import { useStockSubmit } from './useStockSubmit';

/** An order for one stock, fund or coin. */
export function StockOrderContainer() {
  const route = useParams(ActRoutes.TRADE_EXECUTION);
  const { stockId = '', orderSide = OrderSideEnum.BUY } = route;
  const isCoin = splitStockId(stockId).exchange === ExchangeEnum.CRYPTO;
  const params = { ...route, stockId, orderSide, assetClass: isCoin ? CRYPTO : EQUITY } as const;
  // What was typed for one order must not stay when the screen is opened for another.
  return <StockOrderForm key={JSON.stringify(params)} params={params} />;
}

function StockOrderForm({ params }: { params: StockOrderParams }) {
  const texts = useActTranslations().trade_screen;
  const skipsReview = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_ORDER_REVIEW),
  );
  const { order, live, initialValues, fetchInitialData } = useStockOrder(params);
  const {
    formRef,
    chosenType,
    handleFormStateChange,
    switchOrderTypes,
    handleSellAll,
    handleBuyMax,
    getAsked,
  } = useStockForm(order);
  const { handleSubmit, handleOrderProceed, handleOrderConfirmation } = useStockSubmit(
    order,
    getAsked,
  );
  const type = chosenType ?? initialValues?.parsedOrderType;
  const isRecurring = type === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE;
  const validationSchema = useStockSchema(order, isRecurring);
  const closedMarketText = useClosedMarketText(order.stock);

  const { stock, orderSide } = order;
  const sellableUnits = order.holding?.sellableUnits;
  const isSale = orderSide === OrderSideEnum.SELL;
  const title = interpolate(isSale ? texts.sell_title : texts.buy_title, { ticker: stock.ticker });
  const placesAtOnce = isSale ? texts.slide_to_sell_cta : texts.slide_to_buy_cta;

  const renderFields = (form: OrderForm) => (
    <StockOrderFields
      order={order}
      form={form}
      switchOrderTypes={switchOrderTypes}
      onSellAll={() => handleSellAll(form)}
      onBuyMax={(amount) => handleBuyMax(form, amount)}
    />
  );
  const renderHolding = (form: OrderForm) => (
    <SellAllRow
      name={stock.name}
      sellableUnits={sellableUnits}
      heldUnits={order.holding?.units}
      soldUnits={hasQuantity(form.values.parsedOrderType) ? form.values.quantity : undefined}
      stockId={order.stockId}
      onSellAll={() => handleSellAll(form)}
    />
  );

  return (
    <TradeContainer
      HeaderComponent={
        <OrderHeader title={title}>
          {initialValues && <HeaderPrice live={live} currency={stock.currency} />}
        </OrderHeader>
      }
      security={{ ...atCurrentPrice(order), sellableUnits }}
      orderSide={orderSide}
      ctaLabel={skipsReview && !isRecurring ? placesAtOnce : undefined}
      // The others read it in the review.
      warningMessage={skipsReview && !isRecurring ? closedMarketText : undefined}
      formConfig={{
        formInitialValues: initialValues ?? getInitialOrderValues(ParsedOrderTypeEnum.LIMIT),
        validationSchema,
        renderFields,
        formRef,
        handleFormStateChange,
        handleSubmit,
      }}
      initialDataLoaded={initialValues !== undefined}
      fetchInitialData={fetchInitialData}
      handleOrderConfirmation={handleOrderConfirmation}
      handleOrderProceed={handleOrderProceed}
      switchOrderTypes={switchOrderTypes}
      renderKeypadHeader={isSale ? renderHolding : undefined}
    />
  );
}
