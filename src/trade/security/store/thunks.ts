import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { getStockId } from '@/constants/security';
import type { AppThunk } from '@/store/types';

import { GraphFilterDurationEnum } from './graphFilters';
import { setStockTicksData } from './slice';

export interface TicksRequest {
  tickersList: { symbol: string; country: string }[];
  durationsList: string[];
}
/** One entry a ticker, in the order asked; the oldest tick comes first. */
export type AggregatedTicks = {
  aggregatedTicksForDurations: {
    duration: GraphFilterDurationEnum;
    ticks: { price: string; timestampInMillis: number }[];
  }[];
}[];

export const fetchChart =
  (ticker: string, country: string, onFailure: (message?: string) => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<AggregatedTicks>({
        url: ApiUrls.AGGREGATED_TICKS,
        method: 'POST',
        service: 'zentik',
        data: {
          tickersList: [{ symbol: ticker, country }],
          durationsList: [GraphFilterDurationEnum.ONE_DAY],
        } satisfies TicksRequest,
        onSuccess: (answer) => {
          const historicalPriceData = (answer[0]?.aggregatedTicksForDurations ?? []).map(
            ({ duration, ticks }) => ({
              duration,
              ticks: ticks.map((tick) => ({ ...tick, price: Number(tick.price) })),
            }),
          );
          dispatch(
            setStockTicksData({ stockId: getStockId(ticker, country), historicalPriceData }),
          );
        },
        onFailure: (_, message) => onFailure(message),
      }),
    );
  };
