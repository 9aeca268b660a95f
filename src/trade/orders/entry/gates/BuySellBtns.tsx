import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import {
  OrderBuyOptionEnum,
  OrderSideEnum,
  ParsedOrderTypeEnum,
  type RecurringBuyTypeEnum,
} from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import type { AssetClass } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { CarRestrictedModal } from '@/trade/security/details/CarRestrictedModal';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';

import { OrderTypeSheet } from './OrderTypeSheet';
import { TRADE_BUTTON_EVENTS } from './tradeButtonEvents';
import { useStoredOrderType } from './useStoredOrderType';
import { useTradeGuards } from './useTradeGuards';
import { whenHeld } from './whenHeld';

const testIds = addPackage({
  BUY: 'buy_button',
  SELL: 'sell_button',
  OPTIONS: 'options_button',
});

export interface BuySellBtnsProps {
  stockId: string;
  assetClass?: AssetClass;
  isBuyable?: boolean;
  isSellable?: boolean;
  isOptionsEnabled?: boolean;
  /** The security can be sold, but not bought before the account review is passed. */
  isCarRestricted?: boolean;
  btnStyles?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  defaultOrderType?: RecurringBuyTypeEnum;
  orderBuyOption?: OrderBuyOptionEnum;
  /** Asks for funds in the caller's own way. */
  showFundingCard?: () => void;
}

/** The buttons that start a trade. The caller lays them out in a row. */
export function BuySellBtns({
  stockId,
  assetClass,
  isBuyable = false,
  isSellable = false,
  isOptionsEnabled = false,
  isCarRestricted = false,
  btnStyles,
  labelStyle,
  defaultOrderType,
  orderBuyOption,
  showFundingCard,
}: BuySellBtnsProps) {
  const navigation = useAppNavigation();
  const route = useRoute();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().stock_details_screen;
  const { ticker, exchange } = splitStockId(stockId);
  const { passes, sheets } = useTradeGuards({ exchange, showFundingCard });
  const { storedOrderType, storeOrderType } = useStoredOrderType('securities');
  const [side, setSide] = useState<OrderSideEnum>(OrderSideEnum.BUY);
  const [shown, setShown] = useState<'orderTypes' | 'accountReview'>();
  const presses = useRef(0);

  const navigateToTradeScreen = (
    initialOrderType: ParsedOrderTypeEnum,
    orderSide: OrderSideEnum,
    isRecurring = false,
  ) =>
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      orderSide,
      initialOrderType,
      stockId,
      assetClass,
      defaultOrderType,
      orderBuyOption:
        orderBuyOption ??
        (isRecurring ? OrderBuyOptionEnum.RECURRING : OrderBuyOptionEnum.ONE_TIME),
    });
  const mayTrade = (orderSide: OrderSideEnum) => {
    const isBuy = orderSide === OrderSideEnum.BUY;
    if (!passes({ isBuy })) return false;
    if (isBuy && isCarRestricted) setShown('accountReview');
    return !(isBuy && isCarRestricted);
  };
  /** Nothing to sell is said here and now, not by an order form. */
  const whenTradable = (orderSide: OrderSideEnum, goOn: () => void) => {
    if (orderSide === OrderSideEnum.BUY) return goOn();
    const press = presses.current;
    dispatch(
      whenHeld(stockId, (isHeld) => {
        // Whoever has pressed something else in the meantime is no longer selling.
        if (press !== presses.current || !navigation.isFocused()) return;
        if (isHeld) goOn();
        else showToast(interpolate(texts.nothing_to_sell_text, { ticker }));
      }),
    );
  };
  const handleTradeNavigation = (orderSide: OrderSideEnum) => {
    const orderType = storedOrderType[orderSide];
    if (!orderType) return setShown('orderTypes');
    startTransaction(SENTRY_TRANSACTIONS.TRADE_STOCK);
    navigateToTradeScreen(orderType, orderSide);
  };
  const handleOptionNavigation = () => navigation.navigate(ActRoutes.OPTIONS_LIST, { stockId });
  const handleTradePress = (pressed: OrderSideEnum | 'option') => {
    presses.current += 1;
    if (pressed === 'option') {
      if (passes({ isBuy: false })) handleOptionNavigation();
      return;
    }
    const place = route.name === ActRoutes.HOLDINGS_STOCK ? 'holding' : 'security';
    logAnalytics(TRADE_BUTTON_EVENTS[place][pressed](ticker));
    setSide(pressed);
    if (mayTrade(pressed)) whenTradable(pressed, () => handleTradeNavigation(pressed));
  };
  const handleOrderTypeSelect = (chosen: ParsedOrderTypeEnum, orderSide: OrderSideEnum) => {
    // The sheet's other tab is no way around what stops that side's button.
    if (orderSide !== side && !mayTrade(orderSide)) return;
    const isRecurring = chosen === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE;
    const orderType = isRecurring ? ParsedOrderTypeEnum.MARKET_VALUE : chosen;
    whenTradable(orderSide, () => {
      storeOrderType(orderSide, orderType);
      navigateToTradeScreen(orderType, orderSide, isRecurring);
    });
  };
  const dismiss = () => setShown(undefined);

  const look = {
    size: 'medium',
    containerStyle: btnStyles,
    labelStyle,
    contentStyle: { paddingHorizontal: 0 },
  } as const;
  return (
    <>
      <ZUIButton
        {...look}
        variant="outlined"
        disabled={!isSellable}
        testID={testIds.SELL}
        onPress={() => handleTradePress(OrderSideEnum.SELL)}
      >
        {texts.sell_cta}
      </ZUIButton>
      {isOptionsEnabled && (
        <ZUIButton
          {...look}
          variant="outlined"
          testID={testIds.OPTIONS}
          onPress={() => handleTradePress('option')}
        >
          {texts.options_cta}
        </ZUIButton>
      )}
      <ZUIButton
        {...look}
        disabled={!isBuyable}
        testID={testIds.BUY}
        onPress={() => handleTradePress(OrderSideEnum.BUY)}
      >
        {texts.buy_cta}
      </ZUIButton>
      <OrderTypeSheet
        isVisible={shown === 'orderTypes'}
        stockId={stockId}
        assetClass={assetClass}
        orderSide={side}
        onlyAutoInvest={orderBuyOption === OrderBuyOptionEnum.RECURRING}
        isSideFixed={!isBuyable || !isSellable}
        onSelect={handleOrderTypeSelect}
        onDismiss={dismiss}
      />
      <CarRestrictedModal
        isVisible={shown === 'accountReview'}
        stockId={stockId}
        onDismiss={dismiss}
      />
      {sheets}
    </>
  );
}
