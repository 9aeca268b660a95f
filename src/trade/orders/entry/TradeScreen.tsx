import { useParams } from '@/app/navigation/useParams';
import { OrderSideEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { DERIVATIVE } from '@/constants/trade';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { BasketOrderContainer } from './basket/BasketOrderContainer';
import { OptionOrderContainer } from './option/OptionOrderContainer';
import { StockOrderContainer } from './stock/StockOrderContainer';

/** Where every order is entered. */
export function TradeScreen() {
  const params = useParams(ActRoutes.TRADE_EXECUTION);
  const {
    assetClass,
    contract,
    stockId = '',
    orderSide = OrderSideEnum.BUY,
    initialOrderType,
  } = params;
  if (assetClass === DERIVATIVE && contract)
    return (
      <OptionOrderContainer
        key={`${orderSide} ${contract.ticker}`}
        {...{ stockId, contract, orderSide, initialOrderType }}
      />
    );
  const basket = params.basket ?? params.customBasket;
  return (
    <ScreenWrapper showStatusBar>
      {basket ? (
        <BasketOrderContainer key={JSON.stringify(basket)} basket={basket} />
      ) : (
        <StockOrderContainer />
      )}
    </ScreenWrapper>
  );
}
