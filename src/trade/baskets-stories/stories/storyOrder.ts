import type { StoryItem } from '@/trade/baskets-stories/store/storiesSlice';

import { StoryReadHelper } from './StoryReadHelper';

/** What is new comes first. The daily pulse is always new. */
export function orderStories(stories: readonly StoryItem[]): StoryItem[] {
  const isNew = ({ id, dailyPulseKey }: StoryItem) =>
    dailyPulseKey !== undefined || !StoryReadHelper.getReadData(id).read;
  return [
    ...stories.filter(isNew),
    ...stories.filter((story) => !isNew(story)).map((story) => ({ ...story, read: true })),
  ];
}
