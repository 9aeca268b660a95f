import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { ExchangeEnum } from '@/constants/trade';
import type { MarketHours } from '@/store/trade-account/slice';
import type { AppThunk } from '@/store/types';

const DAY = 86_400_000;
/** Longer than any market rests. */
const MAX_DAYS = 14;

/** The hours of the first day with trade after a holiday or a weekend day, each of which the service only knows by itself. */
export const fetchSessionAfter =
  (
    exchange: ExchangeEnum,
    { startTimeUTC }: Pick<MarketHours, 'startTimeUTC'>,
    onSuccess: (hours: MarketHours) => void,
    onFailure: () => void,
    daysLeft = MAX_DAYS,
  ): AppThunk =>
  (dispatch) => {
    const nextDay = new Date(Date.parse(`${startTimeUTC.slice(0, 19)}Z`) + DAY);
    dispatch(
      apiAction<MarketHours>({
        url: ApiUrls.FETCH_MARKET_HOURS,
        service: 'tavrel',
        interpolateValues: { exchange, utcDateTime: `${nextDay.toISOString().slice(0, 19)}Z` },
        onSuccess: (hours) => {
          if (!hours.isHoliday) onSuccess(hours);
          else if (daysLeft === 1) onFailure();
          else dispatch(fetchSessionAfter(exchange, hours, onSuccess, onFailure, daysLeft - 1));
        },
        onFailure,
      }),
    );
  };
