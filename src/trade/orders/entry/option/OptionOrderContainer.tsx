import { View } from 'react-native';

import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { splitStockId } from '@/constants/security';
import { DERIVATIVE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { getInitialOrderValues, type OrderForm } from '@/trade/orders/entry/form/orderForm';
import { TradeContainer } from '@/trade/orders/entry/form/TradeContainer';
import { HeaderPrice, OrderHeader } from '@/trade/orders/entry/stock/OrderHeader';
import { SellAllRow } from '@/trade/orders/entry/stock/SellAllRow';
import { useClosedMarketText } from '@/trade/orders/entry/useClosedMarketText';
import { getShortContractName, TYPE_WORDS } from '@/trade/orders/options/contractNames';
import { getObligationText } from '@/trade/orders/options/obligation';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { type Numeric, product } from '@/utils/decimal';

import { getMultiplier, type OptionOrderParams } from './optionOrder';
import { OptionOrderFields } from './OptionOrderFields';
import { useOptionForm } from './useOptionForm';
import { useOptionOrder } from './useOptionOrder';
import { useOptionSubmit } from './useOptionSubmit';

/** An order for one option contract. */
export function OptionOrderContainer(params: OptionOrderParams) {
  const styles = useStyles();
  const { trade_screen, option_order_screen, contract_details_screen } = useActTranslations();
  const order = useOptionOrder(params);
  const { chosenType, handleFormStateChange, handleSellAll, withoutProposals } =
    useOptionForm(order);
  const { handleSubmit, handleOrderConfirmation, skipsReview } = useOptionSubmit(
    order,
    withoutProposals,
  );
  const { contract, orderSide, start, currency, sellable } = order;
  const closedMarketText = useClosedMarketText(
    { country: contract.country, assetClass: DERIVATIVE },
    chosenType ?? start?.values.parsedOrderType,
  );
  const isSale = orderSide === OrderSideEnum.SELL;
  const { ticker: share } = splitStockId(order.stockId);
  const ticker = `${share} ${TYPE_WORDS[contract.type]}`;
  const getObligation = (contracts: Numeric) =>
    getObligationText(contract_details_screen, {
      ...contract,
      ticker: share,
      shares: product(contracts, getMultiplier(contract)),
      currency,
    });

  const header = (
    <View>
      <OrderHeader
        title={interpolate(isSale ? trade_screen.sell_title : trade_screen.buy_title, { ticker })}
      >
        {start && <HeaderPrice live={order.live} currency={currency} />}
      </OrderHeader>
      <ZUITextView variant="Sub3-Semi" color="B02" style={styles.contract}>
        {getShortContractName(contract)}
      </ZUITextView>
    </View>
  );
  const renderSellable = (form: OrderForm) => (
    <SellAllRow
      name={contract.name}
      sellableUnits={sellable.count}
      heldUnits={order.position?.units}
      text={
        sellable.source === 'held' ? undefined : option_order_screen.covered_text[sellable.source]
      }
      onSellAll={() => handleSellAll(form)}
    />
  );

  return (
    <TradeContainer
      HeaderComponent={header}
      security={{
        name: contract.name,
        ticker: contract.ticker,
        country: contract.country,
        currency,
        assetClass: DERIVATIVE,
        currentPrice: order.tradePrice,
        sellableUnits: sellable.count,
        getObligation: isSale && sellable.source !== 'held' ? getObligation : undefined,
      }}
      orderSide={orderSide}
      releasedCash={order.releasedCash}
      // The others read it in the review.
      warningMessage={skipsReview ? closedMarketText : undefined}
      formConfig={{
        formInitialValues: start?.values ?? getInitialOrderValues(ParsedOrderTypeEnum.LIMIT),
        validationSchema: order.validationSchema,
        renderFields: (form) => <OptionOrderFields order={order} form={form} />,
        handleFormStateChange,
        handleSubmit,
      }}
      fetchInitialData={order.fetchInitialData}
      initialDataLoaded={start !== undefined}
      handleOrderConfirmation={handleOrderConfirmation}
      renderKeypadHeader={isSale ? renderSellable : undefined}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  contract: { paddingHorizontal: spacing.s6, paddingBottom: spacing.s1, textAlign: 'center' },
}));
