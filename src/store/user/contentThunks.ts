import { apiAction, type PlainPath } from '@/app/request/apiAction';
import { apiCache } from '@/app/request/apiCache';
import { takeRecords } from '@/app/request/brokenRecords';
import type { BannerScreensEnum } from '@/constants/account';
import { ApiUrls } from '@/constants/endpoints';
import { API_CACHE_TIME } from '@/constants/limits';
import type { ProductEnum } from '@/constants/products';
import type { AppThunk } from '@/store/types';

import type { AccountStatement, Announcement, ReferralDetails, ScreenBanners } from './records';
import { selectPortfoliosHistNavs } from './selectors';
import {
  setAccountStatements,
  setAnnouncements,
  setCrossSellBanners,
  setPortfolioHistNavs,
  setReferralDetails,
} from './slice';

// What a screen shows beside its own data. Nothing is said when it can't be loaded.

export const fetchCrossSellBanners =
  (screen: BannerScreensEnum, onFinish?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<ScreenBanners>({
        url: ApiUrls.CROSS_SELL_BANNERS,
        interpolateValues: { screen },
        onSuccess: (banners) => dispatch(setCrossSellBanners({ screen, banners })),
        onFinish,
      }),
    );
  };

const fetchAnnouncement =
  (url: PlainPath, productLine: 'wealth' | 'trade') => (): AppThunk => (dispatch) => {
    dispatch(
      apiAction<Announcement | ''>({
        url,
        // Without an announcement the answer is empty.
        onSuccess: (answer) => dispatch(setAnnouncements({ [productLine]: answer || null })),
      }),
    );
  };
export const fetchWealthAnnouncementsData = fetchAnnouncement(
  ApiUrls.WEALTH_ANNOUNCEMENTS,
  'wealth',
);
export const fetchTradeAnnouncementsData = fetchAnnouncement(ApiUrls.TRADE_ANNOUNCEMENTS, 'trade');

/** Sends nothing while a history is held that is fresh. */
export const fetchPortfoliosHistNavs =
  (portfolioId: number | string): AppThunk =>
  (dispatch, getState) =>
    apiCache.fetch(
      (onLoaded) => {
        dispatch(
          apiAction<{ date: string; value: number }[]>({
            url: ApiUrls.PORTFOLIO_HIST_NAVS,
            interpolateValues: { portfolioId },
            onSuccess: (received) => {
              const data = takeRecords(received, 'date', 'value');
              dispatch(setPortfolioHistNavs({ portfolioId, data }));
              onLoaded();
            },
          }),
        );
      },
      {
        apiUrl: ApiUrls.PORTFOLIO_HIST_NAVS,
        timeToWait: API_CACHE_TIME,
        uniqueId: String(portfolioId),
        forceFetch: !selectPortfoliosHistNavs(getState())[portfolioId],
      },
    );

export const fetchAccountStatements = (): AppThunk => (dispatch) => {
  dispatch(
    apiAction<AccountStatement[]>({
      url: ApiUrls.ACCOUNT_STATEMENTS,
      onSuccess: (statements) =>
        dispatch(setAccountStatements(takeRecords(statements, 'year', 'month', 'url'))),
    }),
  );
};

export const fetchReferralDetails =
  (product: ProductEnum): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<ReferralDetails>({
        url: ApiUrls.REFERRAL_DETAILS,
        interpolateValues: { product },
        onSuccess: (details) => dispatch(setReferralDetails({ product, details })),
      }),
    );
  };
