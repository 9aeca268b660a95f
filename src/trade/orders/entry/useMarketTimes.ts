import type { ExchangeEnum } from '@/constants/trade';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { useSession } from '@/trade/security/chart/useSession';

const TIME_FORMAT = 'D MMM, HH:mm z';

/** When an order is carried out and when it ends, by the clocks of the customer's region, as on the order's own page. */
export function useMarketTimes(exchange: ExchangeEnum) {
  const { getGeoDateString } = useBrokerageDateFormatters();
  const session = useSession(exchange);
  return (
    session && {
      opening: getGeoDateString(session.startTimeUTC, TIME_FORMAT),
      closing: getGeoDateString(session.endTimeUTC, TIME_FORMAT),
    }
  );
}
