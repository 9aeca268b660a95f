import { useLoad } from '@/app/request/useLoad';
import type { ExchangeEnum } from '@/constants/trade';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { areMarketHoursOver } from '@/store/trade-account/accountDataThunks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import type { MarketHours } from '@/store/trade-account/slice';
import { fetchSessionAfter } from '@/trade/security/store/sessionThunks';

const TIME_FORMAT = 'D MMM, HH:mm z';

/**
 * When the market's session begins and ends, the one that is on or else the next, by the clocks of the customer's
 * region. Nothing until it is known.
 */
export function useMarketTimes(exchange: ExchangeEnum) {
  const dispatch = useAppDispatch();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const hours = useAppSelector((state) =>
    areMarketHoursOver(state, exchange) ? undefined : selectMarketHours(state, exchange),
  );
  const next = useLoad<MarketHours>(
    (done, failed) => hours && dispatch(fetchSessionAfter(exchange, hours, done, failed)),
    { key: [exchange, hours?.startTimeUTC], isEnabled: hours?.isHoliday === true },
  );
  const session = hours?.isHoliday ? next.data : hours;
  return (
    session && {
      opening: getGeoDateString(session.startTimeUTC, TIME_FORMAT),
      closing: getGeoDateString(session.endTimeUTC, TIME_FORMAT),
    }
  );
}
