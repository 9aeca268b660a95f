/*
 * Chooses between two sources: the hours held in the store or, when those are a holiday's, the
 * session that `fetchSessionAfter` loads. Hours that are over count as unknown, which also leaves
 * the load disabled.
 */
import { useLoad } from '@/app/request/useLoad';
import type { ExchangeEnum } from '@/constants/trade';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { areMarketHoursOver } from '@/store/trade-account/accountDataThunks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import type { MarketHours } from '@/store/trade-account/slice';
import { fetchSessionAfter } from '@/trade/security/store/sessionThunks';

/** The hours of the market's session that is on, or else of the next. Nothing until they are known. */
export function useSession(exchange: ExchangeEnum): MarketHours | undefined {
  const dispatch = useAppDispatch();
  const hours = useAppSelector((state) =>
    areMarketHoursOver(state, exchange) ? undefined : selectMarketHours(state, exchange),
  );
  // The key ties the loaded session to the exchange and to the start of the holiday it follows.
  const next = useLoad<MarketHours>(
    (done, failed) => hours && dispatch(fetchSessionAfter(exchange, hours, done, failed)),
    { key: [exchange, hours?.startTimeUTC], isEnabled: hours?.isHoliday === true },
  );
  // On a holiday only the loaded session counts, never the holiday's own hours.
  return hours?.isHoliday ? next.data : hours;
}
