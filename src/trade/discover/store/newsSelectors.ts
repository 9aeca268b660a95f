import type { RootState } from '@/store/rootReducer';

export const selectNewsPageData = (state: RootState) => state.newsReducer.newsPageData;
export const selectNewsDetail = (state: RootState, articleUrl: string) =>
  state.newsReducer.newsDetails[articleUrl];
/** Nothing until the article has been answered. */
export const selectNewsDetailMeta = (state: RootState, articleUrl: string) =>
  state.newsReducer.newsDetailsMeta[articleUrl];
export const selectStockNews = (state: RootState, stockId: string) =>
  state.newsReducer.stockNews[stockId];
