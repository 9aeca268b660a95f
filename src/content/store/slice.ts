import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MirelItemStatus } from '@/constants/names';
import { assertAnswer } from '@/utils/assertAnswer';

type ItemStatus = MirelItemStatus;
export type ContentId = string | number;

/** A piece of a page as the server describes it; the widget renderer draws it. */
export interface ContentWidget {
  type: string;
  id?: ContentId;
  /** Another look of the same type. */
  variant?: number;
  header?: { title?: string; navigation?: { url: string } };
  content?: ContentWidget[];
  data?: {
    /** May hold HTML character references, as every title of an article or a video. */
    heading?: string;
    title?: string;
    subtitle?: string;
    description?: string;
    /** Of a video */
    url?: string;
    /** When an event begins, as an instant */
    date?: string;
    duration?: string;
    /** What a press does, in a word or two */
    action?: string;
    logos?: string[];
    progress?: { done: number; total: number; text: string };
    source?: { sourcedIcon: string; title: string };
    meta?: { nativeIcon: string; text: string }[];
    status?: { type: ItemStatus };
  };
  style?: { backgroundImage?: string };
  /** A path inside the app; a banner may lead to a web page instead. */
  navigation?: { url: string };
}

/** An entry of a series of videos */
export type VideoWidget = ContentWidget & { id: ContentId; data: { url: string; title: string } };

export interface KnowledgeData {
  tabs?: { key: string; title: string }[];
  tabsData?: Record<string, { data: { content: ContentWidget[] }[] }>;
  defaultTab?: string;
}

export interface Guide {
  heading: string;
  description?: string;
  /** In reading order. */
  data: ContentWidget[];
}

export interface Article {
  title: string;
  author?: { title: string; subtitle: string; sourcedIcon?: string };
  /** HTML */
  body: string;
}

/** A slug that is no article has only its `type`. */
export interface MagazineArticle extends Partial<Article> {
  id?: ContentId;
  type: string;
  next?: ContentWidget;
}

export interface MarketArticle {
  data: Article & {
    type: string;
    duration: string;
    backgroundImage: string;
    headingBackgroundColor: string;
    status: { type: ItemStatus };
    next?: ContentWidget;
  };
}

export interface VideoList {
  data?: VideoWidget[];
}

export interface EducationState {
  knowledgeData: KnowledgeData;
  dashboardData: ContentWidget[] | undefined;
  guideData: Record<ContentId, Guide>;
  guideItems: Record<string, Article>;
  adviceItems: VideoList;
  magazineData: Record<ContentId, MagazineArticle>;
  marketArticleData: Record<ContentId, MarketArticle>;
  marketCommentary: { id?: ContentId; content?: ContentWidget[] };
  insightsData: VideoList & { featuredInsightsVideoId?: ContentId };
}

const ID = 'educationReducer';

const initialState: EducationState = {
  knowledgeData: {},
  dashboardData: [],
  guideData: {},
  guideItems: {},
  adviceItems: {},
  magazineData: {},
  marketArticleData: {},
  marketCommentary: {},
  insightsData: {},
};

interface GuideItemKey {
  guideId: ContentId;
  itemType: string;
  itemId: ContentId;
}
export const getItemKey = ({ guideId, itemType, itemId }: GuideItemKey) =>
  [guideId, itemType, itemId].join('.');

/** Kept, an answer without its content would leave a page waiting for good. So its request fails. */
function having<Answer>(field: keyof Answer, answer: Answer) {
  assertAnswer(answer[field]);
  return answer;
}

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setDashboardData: (state, { payload }: PayloadAction<{ data?: { data: ContentWidget[] } }>) => {
      state.dashboardData = payload.data?.data;
    },
    setKnowledgeData: (state, { payload }: PayloadAction<{ data: KnowledgeData }>) => {
      state.knowledgeData = having('tabs', payload.data);
    },
    setKnowledgeItem: (
      state,
      { payload }: PayloadAction<GuideItemKey & { data: { data: Article } }>,
    ) => {
      state.guideItems[getItemKey(payload)] = having('data', payload.data).data;
    },
    setKnowledgeGuideData: (
      state,
      { payload }: PayloadAction<{ guideId: ContentId; data: Guide }>,
    ) => {
      state.guideData[payload.guideId] = having('data', payload.data);
    },
    setAdviceItems: (state, { payload }: PayloadAction<{ data: VideoList }>) => {
      state.adviceItems = having('data', payload.data);
    },
    /** `articleId` is the slug for an article that was asked for by its slug. */
    setMagazineData: (
      state,
      { payload }: PayloadAction<{ articleId: ContentId; data: { data: MagazineArticle } }>,
    ) => {
      state.magazineData[payload.articleId] = having('data', payload.data).data;
    },
    setMarketArticleData: (
      state,
      { payload }: PayloadAction<{ id: ContentId; data: MarketArticle }>,
    ) => {
      state.marketArticleData[payload.id] = having('data', payload.data);
    },
    setMarketCommentary: (
      state,
      { payload }: PayloadAction<{ data: EducationState['marketCommentary'] }>,
    ) => {
      state.marketCommentary = having('content', payload.data);
    },
    setInsightsData: (
      state,
      { payload }: PayloadAction<{ data: EducationState['insightsData'] }>,
    ) => {
      state.insightsData = payload.data;
    },
  },
});

export const {
  setDashboardData,
  setKnowledgeData,
  setKnowledgeItem,
  setKnowledgeGuideData,
  setAdviceItems,
  setMagazineData,
  setMarketArticleData,
  setMarketCommentary,
  setInsightsData,
} = slice.actions;
export const educationReducer = slice.reducer;
