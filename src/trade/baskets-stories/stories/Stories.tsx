import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useOnFocus } from '@/app/navigation/useOnFocus';
import { ApiUrls } from '@/constants/endpoints';
import { DailyPulseABTestingCategory } from '@/constants/trade';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { useApiCache } from '@/store/useApiCache';
import { useDailyPulseVariant } from '@/trade/baskets-stories/daily-pulse/useDailyPulseVariant';
import {
  selectStories,
  selectStoriesLoading,
} from '@/trade/baskets-stories/store/storiesSelectors';
import { dropDailyPulse, type StoryItem } from '@/trade/baskets-stories/store/storiesSlice';
import { fetchDailyPulseStories, fetchStories } from '@/trade/baskets-stories/store/storiesThunks';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { ContentSkeleton } from './ContentSkeleton';
import { Story } from './Story';
import { orderStories } from './storyOrder';
import { StoryReadHelper } from './StoryReadHelper';
import { PAGE_SECONDS } from './usePageTimer';

const testIds = addPackage({ STORY_SCREEN: 'story_section', STORY_ITEM: 'story_item' });

const NONE: readonly StoryItem[] = [];

/** Short stories on the home: what is new comes first. */
export function Stories() {
  const styles = useStyles();
  const stories = useAppSelector(selectStories);
  const isLoading = useAppSelector(selectStoriesLoading);
  const [known, setKnown] = useState(NONE);
  const [ordered, setOrdered] = useState(NONE);
  useStoriesData();
  if (stories !== known) {
    setKnown(stories);
    StoryReadHelper.init(stories);
    setOrdered(orderStories(stories));
  }
  // They may have been seen on another screen meanwhile.
  useOnFocus(() => setOrdered(orderStories(stories)));
  if (!isLoading && stories.length === 0) return null;
  return (
    <View testID={testIds.STORY_SCREEN} style={styles.strip}>
      {isLoading ? (
        <ContentSkeleton />
      ) : (
        <View testID={testIds.STORY_ITEM} style={styles.row}>
          <Story
            data={ordered}
            duration={PAGE_SECONDS}
            onClose={() => setOrdered(orderStories(stories))}
          />
        </View>
      )}
    </View>
  );
}

function useStoriesData() {
  const dispatch = useAppDispatch();
  const fetchCached = useApiCache();
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const hasPulse = useDailyPulseVariant() !== DailyPulseABTestingCategory.NONE;
  useEffect(() => {
    if (!hasAccount) return;
    fetchCached(fetchStories, ApiUrls.STORIES, 'tavrel');
    if (hasPulse) fetchCached(fetchDailyPulseStories, ApiUrls.DAILY_PULSE_STORIES, 'tavrel');
    else dispatch(dropDailyPulse());
  }, [fetchCached, hasAccount, hasPulse, dispatch]);
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { minHeight: 125, paddingTop: spacing.s2, backgroundColor: colors.G01 },
  row: { marginLeft: spacing.s2 },
}));
