import type { RootState } from '@/store/rootReducer';

import type { StoryId } from './storiesSlice';

export const selectStories = (state: RootState) => state.atStoriesReducer.combinedStories;
export const selectStoriesLoading = ({ atStoriesReducer: { meta } }: RootState) =>
  meta.isStoriesDataLoading || meta.isDailyPulseFetching;
/** @public */
export const selectStoriesDetailLoading = (state: RootState) =>
  state.atStoriesReducer.meta.isStoriesDetailLoading;
/** @public */
export const selectStoryDetail = (state: RootState) => state.atStoriesReducer.story_detail;
/** @public */
export const selectStoryDetailMetaError = (state: RootState) =>
  state.atStoriesReducer.meta.storyDetailDataError;
/** @public */
export const selectStoryMetaError = (state: RootState) =>
  state.atStoriesReducer.meta.storyDataError;
/** @public */
export const selectShowStoryPopUp = (state: RootState) => state.atStoriesReducer.show_story_detail;
/** @public */
export const selectActiveStoryId = (state: RootState) => state.atStoriesReducer.activeStoryId;
/** @public */
export const selectActivePosition = (state: RootState) => state.atStoriesReducer.active_position;
export const selectMarketingStory = (state: RootState, storyId: StoryId) =>
  state.atStoriesReducer.marketingStories.find(({ id }) => id === storyId);
/** @public */
export const selectDailyPulse = (state: RootState) => state.atStoriesReducer.dailyPulse;
