import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { wholeRecords } from '@/app/request/brokenRecords';
import { removeAllAtData } from '@/store/actions';

import {
  recurringListTransformer,
  type ReceivedOrder,
  type RecurringOrder,
} from './recurringOrders';

export interface RecurringState {
  upcomingRecurringData: {
    upcomingRecurringOrders: RecurringOrder[];
    /** The service's verdict; nothing is computed here. */
    isBalanceInsufficient: boolean;
  };
  meta: { isRecurringDataLoading: boolean; recurringDataError: string | null | undefined };
}

const ID = 'atRecurringReducer';

export const initialState: RecurringState = {
  upcomingRecurringData: { upcomingRecurringOrders: [], isBalanceInsufficient: false },
  meta: { isRecurringDataLoading: true, recurringDataError: null },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setUpcomingRecurringBuyData: (
      state,
      {
        payload,
      }: PayloadAction<{
        data: { recurringOrderResponse?: ReceivedOrder[]; isBalanceInsufficient: boolean };
      }>,
    ) => {
      const { recurringOrderResponse, isBalanceInsufficient } = payload.data;
      state.upcomingRecurringData = {
        upcomingRecurringOrders: recurringListTransformer(
          wholeRecords(recurringOrderResponse ?? [], 'recurringOrderId', 'value', 'recurrences'),
        ),
        isBalanceInsufficient,
      };
      state.meta.isRecurringDataLoading = false;
    },
    dropRecurringBuy: ({ upcomingRecurringData }, { payload }: PayloadAction<string>) => {
      upcomingRecurringData.upcomingRecurringOrders =
        upcomingRecurringData.upcomingRecurringOrders.filter(
          ({ recurringOrderId }) => recurringOrderId !== payload,
        );
    },
    setUpcomingRecurringBuyDataFailure: (
      state,
      { payload }: PayloadAction<{ error?: { message?: string } }>,
    ) => {
      state.meta = {
        isRecurringDataLoading: false,
        recurringDataError: payload.error?.message,
      };
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const { dropRecurringBuy, setUpcomingRecurringBuyData, setUpcomingRecurringBuyDataFailure } =
  slice.actions;
export const atRecurringReducer = slice.reducer;
