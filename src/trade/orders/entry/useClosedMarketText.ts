import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useIsMarketOpen } from '@/trade/security/chart/useIsMarketOpen';

/** Says that an order waits while its market is closed. Funds have an hour of their own, which the terms name. */
export function useClosedMarketText(exchange: ExchangeEnum): string | undefined {
  const { market_closed_text } = useActTranslations().trade_screen.order_confirm_modal;
  const isClosed = useIsMarketOpen(exchange) === false && exchange !== ExchangeEnum.UCITS;
  return isClosed ? market_closed_text : undefined;
}
