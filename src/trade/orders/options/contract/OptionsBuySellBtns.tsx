import { OrderSideEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { useTradeGuards } from '@/trade/orders/entry/gates/useTradeGuards';
import { useOptionTrade } from '@/trade/orders/options/useOptionTrade';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

import { type DerivativeHolding, getUnderlyingId } from './position';

interface OptionsBuySellBtnsProps {
  contract: DerivativeHolding;
  askPrice: number | null;
  bidPrice: number | null;
}

const half = { flex: 1, minWidth: 0 };

export function OptionsBuySellBtns({ contract, askPrice, bidPrice }: OptionsBuySellBtnsProps) {
  const texts = useActTranslations().contract_details_screen;
  const { ticker, country, name } = contract;
  const { type, strikePrice, expirationDate, multiplier } = contract.optionSecurityMeta;
  const { passes, sheets } = useTradeGuards({ exchange: country });
  const { trade, sheet } = useOptionTrade(getUnderlyingId(contract), {
    ticker,
    country,
    name,
    type,
    strikePrice,
    expirationDate,
    multiplier,
    askPrice: askPrice ?? undefined,
    bidPrice: bidPrice ?? undefined,
  });
  const start = (side: OrderSideEnum) => {
    // What covers a sold contract pays for buying it back.
    if (passes({ isBuy: side === OrderSideEnum.BUY && contract.units >= 0 })) trade(side);
  };
  return (
    <>
      <ActionBar>
        <ZUIButton
          size="large"
          variant="outlined"
          containerStyle={half}
          onPress={() => start(OrderSideEnum.SELL)}
        >
          {texts.sell_cta}
        </ZUIButton>
        <ZUIButton size="large" containerStyle={half} onPress={() => start(OrderSideEnum.BUY)}>
          {texts.buy_cta}
        </ZUIButton>
      </ActionBar>
      {sheets}
      {sheet}
    </>
  );
}
