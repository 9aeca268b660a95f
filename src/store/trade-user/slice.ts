import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { NotificationType } from '@/constants/notifications';
import { resetAppAction } from '@/store/actions';
import type { Security } from '@/trade/security/store/records';
import { assertAnswer } from '@/utils/assertAnswer';

export interface Banner {
  bannerId: number;
  /** STORY, EXTERNAL_LINK … */
  type: string;
  storyType?: string;
  link?: string;
  imageUrl?: string;
  /** Beside the picture of a floating banner; the others have theirs in the picture. */
  title?: string;
  description?: string;
  segment?: string[];
  bannerCategoryId?: string;
}

export interface Notification {
  refId: string;
  dateTimeUTC: string;
  type: NotificationType;
  title: string;
  body: string;
  link?: string;
}

/** A managed portfolio that brokerage cash can be moved into */
export interface TransferablePortfolio {
  portfolioId: number;
  name: string;
  type: string;
  theme?: string;
}

export interface AtUserState {
  /** Newest first. Spelt as stored on the phone. */
  recentSearcheStocks: Security[];
  defaultWithdrawalBankId: number | null;
  tradeBannerSegment: string | null | undefined;
  unreadNotification: Notification | null;
  /** By screen */
  marketingBanners: Record<string, Banner[]>;
  trendingStocks: Security[];
  wealthTransferablePortfolios: TransferablePortfolio[] | null;
}

const ID = 'atUserReducer';

export const initialState: AtUserState = {
  recentSearcheStocks: [],
  defaultWithdrawalBankId: null,
  tradeBannerSegment: '',
  unreadNotification: null,
  marketingBanners: {},
  trendingStocks: [],
  wealthTransferablePortfolios: null,
};

const MAX_RECENT_SEARCHES = 5;

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    addRecentSearchStock: (state, { payload }: PayloadAction<Security>) => {
      const others = state.recentSearcheStocks.filter(
        ({ id, assetClass }) => id !== payload.id || assetClass !== payload.assetClass,
      );
      state.recentSearcheStocks = [payload, ...others].slice(0, MAX_RECENT_SEARCHES);
    },
    setTrendingStocks: (state, { payload }: PayloadAction<{ data: Security[] }>) => {
      assertAnswer(Array.isArray(payload.data));
      state.trendingStocks = payload.data;
    },
    setAtWithdrawalDefaultBank: (state, { payload }: PayloadAction<number | null>) => {
      state.defaultWithdrawalBankId = payload;
    },
    setWealthTransferablePortfolios: (
      state,
      { payload }: PayloadAction<{ data: TransferablePortfolio[] }>,
    ) => {
      assertAnswer(Array.isArray(payload.data));
      state.wealthTransferablePortfolios = payload.data;
    },
    setTradeBannerSegment: (state, { payload }: PayloadAction<string | null | undefined>) => {
      state.tradeBannerSegment = payload;
    },
    setUnreadNotification: (state, { payload }: PayloadAction<Notification | null>) => {
      state.unreadNotification = payload;
    },
    setTradeBannersData: (
      state,
      { payload }: PayloadAction<{ screen: string; data: Banner[] }>,
    ) => {
      state.marketingBanners[payload.screen] = payload.data;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(resetAppAction, (state) => {
      state.marketingBanners = {};
      state.trendingStocks = [];
      state.wealthTransferablePortfolios = null;
    }),
});

export const {
  addRecentSearchStock,
  setTrendingStocks,
  setAtWithdrawalDefaultBank,
  setWealthTransferablePortfolios,
  setTradeBannerSegment,
  setUnreadNotification,
  setTradeBannersData,
} = slice.actions;
export const atUserReducer = slice.reducer;
