import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { ApiUrls } from '@/constants/endpoints';
import { removeAllAtData } from '@/store/actions';

/** As the price stream sends it. */
export interface PriceTick {
  /** ticker */
  s: string;
  /** market */
  c: string;
  /** current price */
  cp: number;
  /** last closing price */
  lp: number;
  /** milliseconds since 1970 */
  t?: number;
  /** time of the last close; only from a security's details */
  lt?: string;
  /** the price was paid outside market hours */
  iom?: boolean;
}
/** By stock id, such as "AAPL:US". */
export type PriceTicks = Record<string, PriceTick>;

export interface PriceState {
  priceData: PriceTicks;
  outsideMarketHoursPriceData: PriceTicks;
  /** Path of the stream in test builds */
  realTimeTicksUrl: string;
}

const ID = 'priceReducer';
export const initialState: PriceState = {
  priceData: {},
  outsideMarketHoursPriceData: {},
  realTimeTicksUrl: ApiUrls.REAL_TIME_TICKS,
};

// The middleware has dropped older prices before they get here.
const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    updatePrice: (state, { payload }: PayloadAction<PriceTicks>) => {
      Object.assign(state.priceData, payload);
    },
    updateOursideMarketHoursPrice: (state, { payload }: PayloadAction<PriceTicks>) => {
      Object.assign(state.outsideMarketHoursPriceData, payload);
    },
    updateTicksUrl: (state, { payload }: PayloadAction<string>) => {
      state.realTimeTicksUrl = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const { updatePrice, updateOursideMarketHoursPrice, updateTicksUrl } = slice.actions;
export const priceReducer = slice.reducer;
