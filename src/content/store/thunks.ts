import { apiAction, dispatchApiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { MirelItemStatus } from '@/constants/names';
import { ActionTypes } from '@/store/actions';
import type { AppThunk } from '@/store/types';
import { setApiStatus } from '@/store/ui/slice';
import { assertAnswer } from '@/utils/assertAnswer';

import {
  type ContentId,
  type EducationState,
  setAdviceItems,
  setDashboardData,
  setInsightsData,
  setKnowledgeData,
  setKnowledgeGuideData,
  setKnowledgeItem,
  setMagazineData,
  setMarketArticleData,
  setMarketCommentary,
} from './slice';

/** What the server says of a webinar. */
export interface Webinar {
  data: { url: string; title: string };
}

export const fetchKnowledgeData = () =>
  dispatchApiAction({ url: ApiUrls.CONTENT_KNOWLEDGE, type: setKnowledgeData.type });

export const getDashboardData = () =>
  dispatchApiAction({ url: ApiUrls.CONTENT_DASHBOARD, type: setDashboardData.type });

export const fetchGuideData = (guideId: ContentId) =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_GUIDE,
    interpolateValues: { guideId },
    metadata: { guideId },
    type: setKnowledgeGuideData.type,
  });

export const fetchItemData = (itemId: ContentId, guideId: ContentId, itemType: string) =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_GUIDE_ITEM,
    interpolateValues: { guideId, itemType, itemId },
    metadata: { guideId, itemType, itemId },
    type: setKnowledgeItem.type,
    handleApiStatus: true,
  });

export const fetchAdviceDetailData = (videoId: ContentId) =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_ADVICE,
    interpolateValues: { videoId },
    type: setAdviceItems.type,
    handleApiStatus: true,
  });

/** The page watches another action type than the one that stores the answer. */
export const fetchInsightsDetailData =
  (videoId: ContentId): AppThunk =>
  (dispatch) => {
    const type = ActionTypes.SET_INSIGHTS_ITEMS;
    dispatch(
      apiAction<EducationState['insightsData']>({
        url: ApiUrls.CONTENT_INSIGHTS,
        interpolateValues: { videoId },
        onSuccess: (data) => {
          assertAnswer(data.data);
          dispatch(setInsightsData({ data }));
          dispatch(setApiStatus({ type, status: 'success' }));
        },
        onFailure: () => dispatch(setApiStatus({ type, status: 'failure' })),
      }),
    );
  };

/** An article is found by its id, or else by its slug, and kept under whichever it was. */
export const fetchMagazineArticle = (id?: ContentId | null, slug?: string | null) =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_MAGAZINE_ARTICLE,
    params: id ? { id } : { slug },
    metadata: { articleId: id || slug },
    type: setMagazineData.type,
    handleApiStatus: true,
  });

export const fetchMarketCommentary = () =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_COMMENTARY,
    type: setMarketCommentary.type,
    handleApiStatus: true,
  });

export const fetchMarketArticle = (articleId: ContentId) =>
  dispatchApiAction({
    url: ApiUrls.CONTENT_COMMENTARY_ARTICLE,
    interpolateValues: { articleId },
    metadata: { id: articleId },
    type: setMarketArticleData.type,
    handleApiStatus: true,
  });

export const fetchWebinar = (
  videoId: ContentId,
  onSuccess: (webinar: Webinar) => void,
  onFailure?: () => void,
) =>
  apiAction<Webinar>({
    url: ApiUrls.CONTENT_WEBINAR,
    interpolateValues: { videoId },
    onSuccess,
    onFailure,
  });

interface Progress {
  itemId: ContentId;
  itemType: string;
  guideId?: ContentId;
  status: MirelItemStatus;
}

const reportProgress = (data: Progress, onSuccess?: () => void) =>
  apiAction({ url: ApiUrls.CONTENT_ITEM_STATUS, method: 'PUT', data, onSuccess });

/** The lists under the article are open still, and show how far the reader is. */
export const setItemStatus =
  (guideId: ContentId, itemId: ContentId, itemType: string, status: MirelItemStatus): AppThunk =>
  (dispatch) => {
    dispatch(
      reportProgress({ guideId, itemId, itemType, status }, () => {
        dispatch(fetchGuideData(guideId));
        dispatch(fetchKnowledgeData());
      }),
    );
  };

const setStatus = (itemId: ContentId, itemType: string, status: MirelItemStatus) =>
  reportProgress({ itemId, itemType, status });

export {
  setStatus as setAdviceVideoStatus,
  setStatus as setInsightVideoStatus,
  setStatus as setMarketArticleStatus,
};
