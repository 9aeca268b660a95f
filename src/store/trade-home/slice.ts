/*
 * Keeps what the home screen shows of trading: orders, movers, news, indexes and banners, with the
 * loading and error state in meta. Thunks hand over whole answers, and each answer replaces the
 * one before instead of being merged into it. Two actions from elsewhere also act on it:
 * removeAllAtData puts everything back to the start, and setUserInfoData ends the wait for the
 * status after KYC.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MoverCategories } from '@/constants/trade';
import { removeAllAtData, setUserInfoData } from '@/store/actions';
import type { Order } from '@/store/trade-account/slice';
import type { Banner } from '@/store/trade-user/slice';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import type { Security } from '@/trade/security/store/records';
import { assertAnswer } from '@/utils/assertAnswer';

export type TopMover = Security & { category: MoverCategories };

/** A benchmark index with its news */
export type NewsIndex = Security & { displayName: string };

export interface AtHomeState {
  pendingOrders: Order[];
  topMovers: TopMover[];
  news: { portfolioMarketNews: NewsItem[]; genericMarketNews: NewsItem[] };
  newsIndexes: NewsIndex[];
  nudgeCards: Banner[];
  /**
   * Missing until setHomeScreenData brings it, while nudgeCards starts as an empty list.
   */
  marketingBanners?: Banner[];
  meta: {
    isPostKycFlowStatusLoading: boolean;
    showDevLogs: boolean;
    isTopMoversDataLoading: boolean;
    /**
     * null until a request fails, then the failure's message, or undefined if it came without one.
     */
    topMoversDataError: string | null | undefined;
  };
}

/**
 * Prefixes the action types, as in "atHomeReducer/setPendingOrders", and equals the key under
 * which the selectors find this state.
 */
const ID = 'atHomeReducer';

/**
 * The two loading flags start as true, so that the screen can show a wait, not an empty result,
 * before the first answer.
 */
export const initialState: AtHomeState = {
  pendingOrders: [],
  topMovers: [],
  news: { portfolioMarketNews: [], genericMarketNews: [] },
  newsIndexes: [],
  nudgeCards: [],
  meta: {
    isPostKycFlowStatusLoading: true,
    showDevLogs: false,
    isTopMoversDataLoading: true,
    topMoversDataError: null,
  },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setHomeScreenData: (
      state,
      { payload }: PayloadAction<{ data: { nudgeCards: Banner[]; marketingBanners: Banner[] } }>,
    ) => {
      state.nudgeCards = payload.data.nudgeCards;
      state.marketingBanners = payload.data.marketingBanners;
    },
    setPendingOrders: (state, { payload }: PayloadAction<Order[]>) => {
      state.pendingOrders = payload;
    },
    setTopMovers: (state, { payload }: PayloadAction<{ data: TopMover[] }>) => {
      // Checked before anything is written. If the check throws, the draft is dropped and the
      // former movers stay.
      assertAnswer(Array.isArray(payload.data));
      state.topMovers = payload.data;
      state.meta.isTopMoversDataLoading = false;
    },
    setTopMoversDataFailure: (
      state,
      { payload }: PayloadAction<{ error?: { message?: string } }>,
    ) => {
      // Ends the loading too, but leaves the movers that are already there.
      state.meta.isTopMoversDataLoading = false;
      state.meta.topMoversDataError = payload.error?.message;
    },
    setMarketNews: (state, { payload }: PayloadAction<{ data: NewsItem[] }>) => {
      assertAnswer(Array.isArray(payload.data));
      state.news.genericMarketNews = payload.data;
    },
    setPortfolioNews: (state, { payload }: PayloadAction<{ data: NewsItem[] }>) => {
      assertAnswer(Array.isArray(payload.data));
      state.news.portfolioMarketNews = payload.data;
    },
    setNewsIndexesData: (state, { payload }: PayloadAction<{ data: NewsIndex[] }>) => {
      assertAnswer(Array.isArray(payload.data));
      state.newsIndexes = payload.data;
    },
    setPostKycFlowStatusLoading: (state) => {
      // Starts the wait again. It lasts until user info next arrives, as no action of this slice
      // sets the flag to false.
      state.meta.isPostKycFlowStatusLoading = true;
    },
    setShowDevLogs: (state, { payload }: PayloadAction<boolean>) => {
      state.meta.showDevLogs = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(removeAllAtData, () => initialState)
      .addCase(setUserInfoData, (state) => {
        state.meta.isPostKycFlowStatusLoading = false;
      }),
});

export const {
  setPendingOrders,
  setTopMovers,
  setTopMoversDataFailure,
  setMarketNews,
  setPortfolioNews,
  setNewsIndexesData,
  setPostKycFlowStatusLoading,
  setShowDevLogs,
} = slice.actions;
/** @public */
export const { setHomeScreenData } = slice.actions;
export const atHomeReducer = slice.reducer;
