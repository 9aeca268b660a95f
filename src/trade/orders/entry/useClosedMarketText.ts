import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useIsMarketOpen } from '@/trade/security/chart/useIsMarketOpen';

import { useMarketTimes } from './useMarketTimes';

/** Says that an order waits while its market is closed. Funds have an hour of their own, which the terms name. */
export function useClosedMarketText(exchange: ExchangeEnum): string | undefined {
  const texts = useActTranslations().trade_screen.order_confirm_modal;
  const isClosed = useIsMarketOpen(exchange) === false && exchange !== ExchangeEnum.UCITS;
  const times = useMarketTimes(exchange);
  if (!isClosed) return undefined;
  return times
    ? interpolate(texts.market_opens_text, { time: times.opening })
    : texts.market_closed_text;
}
