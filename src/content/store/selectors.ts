import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

import { type ContentId, getItemKey } from './slice';

export const getDashboardRenderData = (state: RootState) => state.educationReducer.dashboardData;
export const getKnowledgeData = (state: RootState) => state.educationReducer.knowledgeData;
export const getGuideData = (state: RootState, guideId: ContentId) =>
  state.educationReducer.guideData[guideId];
export const getGuideItemData = (
  state: RootState,
  itemId: ContentId,
  guideId: ContentId,
  itemType: string,
) => state.educationReducer.guideItems[getItemKey({ guideId, itemType, itemId })];
export const getAdviceData = (state: RootState) => state.educationReducer.adviceItems;
export const getInsightsData = (state: RootState) => state.educationReducer.insightsData;
export const getMagazineArticle = (state: RootState, idOrSlug: ContentId) =>
  state.educationReducer.magazineData[idOrSlug];
export const getMarketArticle = (state: RootState, articleId: ContentId) =>
  state.educationReducer.marketArticleData[articleId];
export const getMarketCommentary = (state: RootState) => state.educationReducer.marketCommentary;

/** Where an item stands in its guide. An item that the guide lacks is followed by its first one. */
export const getGuideItemStatusAndNextItemData = createSelector(
  [
    (state: RootState, _itemId: ContentId, guideId: ContentId) =>
      getGuideData(state, guideId)?.data,
    // Links carry the id as text.
    (_: RootState, itemId: ContentId) => String(itemId),
  ],
  (items, itemId) => {
    if (!items) return { isGuideDataFetched: false, nextData: null, status: false as const };
    const index = items.findIndex(({ id }) => String(id) === itemId);
    return {
      isGuideDataFetched: true,
      nextData: items[index + 1] ?? null,
      status: items[index]?.data?.status,
    };
  },
);
