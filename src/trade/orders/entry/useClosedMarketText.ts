import { ParsedOrderTypeEnum } from '@/constants/money';
import { type AssetClass, DERIVATIVE, ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useIsMarketOpen } from '@/trade/security/chart/useIsMarketOpen';

import { useMarketTimes } from './useMarketTimes';

interface Traded {
  country: ExchangeEnum;
  /** A basket has none. */
  assetClass?: AssetClass;
}

/**
 * Says that an order waits while its market is closed; one for an option at the market's price doesn't. Funds have an
 * hour of their own, which the terms name.
 */
export function useClosedMarketText(
  { country: exchange, assetClass }: Traded,
  orderType?: ParsedOrderTypeEnum,
): string | undefined {
  const { order_confirm_modal: texts, market_hours_error } = useActTranslations().trade_screen;
  const isClosed = useIsMarketOpen(exchange) === false && exchange !== ExchangeEnum.UCITS;
  const times = useMarketTimes(exchange);
  if (!isClosed) return undefined;
  if (assetClass === DERIVATIVE && orderType === ParsedOrderTypeEnum.MARKET_SHARE)
    return market_hours_error;
  return times
    ? interpolate(texts.market_opens_text, { time: times.opening })
    : texts.market_closed_text;
}
