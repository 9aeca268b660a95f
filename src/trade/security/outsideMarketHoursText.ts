import { TimestampMarketStatusEnum } from '@/constants/trade';

/** What stands beside a price that was made while the market was closed. */
export function outsideMarketHoursText(
  preMarket: string,
  afterHours: string,
  status?: TimestampMarketStatusEnum | null,
) {
  if (status === TimestampMarketStatusEnum.PRE_MARKET_HOURS) return preMarket;
  return status === TimestampMarketStatusEnum.AFTER_HOURS ? afterHours : '';
}
