import { useState } from 'react';

import { MAX_TRADE_VALUE } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { toDecimal } from '@/utils/decimal';

import { MaxTradeValueErrorModal } from './MaxTradeValueErrorModal';

/** Offers an explanation while an amount is above the market's limit for one order. */
export function TradeLimitCta({ amount, country }: { amount: string; country: ExchangeEnum }) {
  const { open_cta } = useActTranslations().trade_screen.max_trade_value_error_modal;
  const [isOpen, setOpen] = useState(false);
  if (!toDecimal(amount)?.gt(MAX_TRADE_VALUE[country])) return null;
  return (
    <>
      <ZUITextButton size="small" onPress={() => setOpen(true)}>
        {open_cta}
      </ZUITextButton>
      <MaxTradeValueErrorModal isVisible={isOpen} onDismiss={() => setOpen(false)} />
    </>
  );
}
