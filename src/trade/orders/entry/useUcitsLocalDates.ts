import { ExchangeEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { selectMarketHours } from '@/store/trade-account/selectors';

/** When the UCITS orders of the current cycle are scheduled and executed, by the clocks of the customer's region. */
export function useUcitsLocalDates() {
  const { getGeoDate } = useBrokerageDateFormatters();
  const cycle = useAppSelector(
    (state) => selectMarketHours(state, ExchangeEnum.UCITS)?.exchangeMetadata,
  );
  const toLocal = (time: string | undefined) => (time ? getGeoDate(time) : undefined);
  return {
    orderScheduledTime: toLocal(cycle?.orderScheduledTimeUTC),
    orderExecutionTime: toLocal(cycle?.orderExecutionTimeUTC),
  };
}
