import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { NewsListSection } from '@/trade/security/news/NewsListSection';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { NEWS_DETAILS_EVENTS } from './newsEvents';
import { newsDetailsTestIds } from './testIds';

const SHOWN = 3;

interface MoreStoriesProps {
  news: readonly NewsItem[];
  /** How far the page has scrolled. This must stand directly in its scroll view. */
  offsetY: SharedValue<number>;
  /** Where the article was opened from. */
  source: string;
}

const logImpression = () => logAnalytics(NEWS_DETAILS_EVENTS.relatedNewsImpression());

export function MoreStories({ news, offsetY, source }: MoreStoriesProps) {
  const styles = useStyles();
  const texts = useActTranslations().news_screen;
  const { height } = useFrame();
  const top = useSharedValue(0);
  const wasSeen = useSharedValue(false);
  useAnimatedReaction(
    () => top.get() > 0 && offsetY.get() + height > top.get(),
    (isInSight) => {
      if (!isInSight || wasSeen.get()) return;
      wasSeen.set(true);
      scheduleOnRN(logImpression);
    },
    [height],
  );
  return (
    <View
      testID={newsDetailsTestIds.MORE_NEWS}
      style={styles.section}
      onLayout={({ nativeEvent }) => top.set(nativeEvent.layout.y)}
    >
      <ZUIDivider />
      <NewsListSection
        title={texts.more_stories_caption}
        newsList={news.slice(0, SHOWN)}
        newsItemClick={(ticker, _title, index) =>
          logAnalytics(NEWS_DETAILS_EVENTS.newsCardClick(ticker, index, source))
        }
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ section: { gap: spacing.s6 } }));
