import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DailyPulseSentimentEnum, ExchangeEnum } from '@/constants/trade';
import { removeAllAtData } from '@/store/actions';
import type { CtaColor, StoryCtaTypeEnum } from '@/trade/baskets-stories/stories/storyCta';

import type { DailyPulseKey, DailyPulseStoryType } from './dailyPulse';

export type StoryId = string | number;

export interface TickerData {
  ticker: string;
  exchange: ExchangeEnum;
  currency: string;
  currPrice: number;
  prevClose: number;
  name: string;
  fractionable: boolean;
}

export interface StoryPage {
  id: StoryId;
  read: boolean;
  imageUrl?: string;
  // Picture pages
  ctaText?: string;
  link?: string;
  type?: StoryCtaTypeEnum;
  color?: CtaColor;
  // Daily-pulse pages
  dailyPulseCategory?: DailyPulseStoryType;
  cardContentHeader?: string;
  cardContent?: string;
  sentiment?: DailyPulseSentimentEnum;
  tickerData?: TickerData[];
  lastBoughtDate?: string;
  navigationTab?: { displayText: string; link: string }[];
}

export interface StoryItem {
  id: StoryId;
  title: string;
  thumbnailUrl: string;
  read: boolean;
  count: number;
  stories: StoryPage[];
  dailyPulseKey?: DailyPulseKey;
}

export interface MarketingStory {
  id: StoryId;
  stories: StoryPage[];
}

export interface StoriesState {
  /** The daily pulse's stories come first. */
  combinedStories: StoryItem[];
  dailyPulse: { stories: StoryItem[] };
  marketingStories: MarketingStory[];
  story_detail: StoryItem | null;
  show_story_detail: boolean;
  activeStoryId: StoryId | null;
  active_position: number;
  meta: {
    isStoriesDataLoading: boolean;
    isDailyPulseFetching: boolean;
    isStoriesDetailLoading: boolean;
    storyDataError: string | null;
    storyDetailDataError: string | null;
  };
}

interface Failure {
  error?: { message?: string };
}

const ID = 'atStoriesReducer';

export const initialState: StoriesState = {
  combinedStories: [],
  dailyPulse: { stories: [] },
  marketingStories: [],
  story_detail: null,
  show_story_detail: false,
  activeStoryId: null,
  active_position: 0,
  meta: {
    isStoriesDataLoading: false,
    isDailyPulseFetching: false,
    isStoriesDetailLoading: false,
    storyDataError: null,
    storyDetailDataError: null,
  },
};

const isPulse = ({ dailyPulseKey }: StoryItem) => dailyPulseKey !== undefined;

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setStoriesLoading: (state) => {
      state.meta.isStoriesDataLoading = true;
    },
    setStories: (state, { payload }: PayloadAction<{ data: StoryItem[] }>) => {
      state.combinedStories = [...state.dailyPulse.stories, ...payload.data];
      state.meta.isStoriesDataLoading = false;
      state.meta.storyDataError = null;
    },
    setStoriesFailure: (state, { payload }: PayloadAction<Failure>) => {
      state.meta.isStoriesDataLoading = false;
      state.meta.storyDataError = payload.error?.message ?? '';
    },
    setDailyPulseFetching: (state, { payload }: PayloadAction<boolean>) => {
      state.meta.isDailyPulseFetching = payload;
    },
    setDailyPulse: (state, { payload }: PayloadAction<{ data: StoryItem[] }>) => {
      state.dailyPulse.stories = payload.data;
      state.combinedStories = [
        ...payload.data,
        ...state.combinedStories.filter((story) => !isPulse(story)),
      ];
      state.meta.isDailyPulseFetching = false;
    },
    /** For who gets none any more: the stories are stored, and that of an old day would stay. */
    dropDailyPulse: (state) => {
      state.meta.isDailyPulseFetching = false;
      if (state.dailyPulse.stories.length === 0) return;
      state.dailyPulse.stories = [];
      state.combinedStories = state.combinedStories.filter((story) => !isPulse(story));
    },
    setStoryDetailLoading: (state) => {
      state.meta.isStoriesDetailLoading = true;
    },
    setStoryDetail: (state, { payload }: PayloadAction<{ data: StoryItem }>) => {
      state.story_detail = payload.data;
      state.meta.isStoriesDetailLoading = false;
      state.meta.storyDetailDataError = null;
    },
    setStoryDetailFailure: (state, { payload }: PayloadAction<Failure>) => {
      state.meta.isStoriesDetailLoading = false;
      state.meta.storyDetailDataError = payload.error?.message ?? '';
    },
    showStory: (
      state,
      { payload }: PayloadAction<{ activeStoryId: StoryId; active_position: number }>,
    ) => {
      Object.assign(state, payload, { show_story_detail: true });
    },
    hideStory: (state) => {
      state.show_story_detail = false;
      state.activeStoryId = null;
    },
    addMarketingStory: (state, { payload }: PayloadAction<MarketingStory>) => {
      state.marketingStories = [
        ...state.marketingStories.filter(({ id }) => id !== payload.id),
        payload,
      ];
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const {
  setStoriesLoading,
  setStories,
  setStoriesFailure,
  setDailyPulseFetching,
  setDailyPulse,
  dropDailyPulse,
  addMarketingStory,
} = slice.actions;
/** For a single story over another page. @public */
export const {
  setStoryDetailLoading,
  setStoryDetail,
  setStoryDetailFailure,
  showStory,
  hideStory,
} = slice.actions;
export const atStoriesReducer = slice.reducer;
