import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { Load } from '@/app/request/useLoad';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectNewsPageData } from '@/trade/discover/store/newsSelectors';
import type { NewsItem, NewsPageData } from '@/trade/discover/store/newsSlice';
import { NewsCard } from '@/trade/security/components/NewsCard';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { type BrandSceneProps, TITLE_TRANSLATE_Y } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { NEWS_EVENTS } from './newsEvents';
import { newsTestIds } from './testIds';

export interface NewsRoute {
  key: keyof NewsPageData;
  title: string;
}

const Separator = () => <ZUIDivider />;

export function NewsTab({ scene, load }: { scene: BrandSceneProps<NewsRoute>; load: Load }) {
  const { route, paddingTop } = scene;
  const styles = useStyles();
  const texts = useActTranslations().news_screen;
  const navigation = useAppNavigation();
  const list = useTabScene(scene);
  // Even a short list scrolls far enough to collapse the header.
  const minHeight = useFrame().height + TITLE_TRANSLATE_Y;
  const news = useAppSelector((state) => selectNewsPageData(state)[route.key]);

  const renderCard = ({ item, index }: { item: NewsItem; index: number }) => (
    <NewsCard
      {...item}
      testID={`${newsTestIds.NEWS_ITEM_TITLE}${index}`}
      onPress={() => {
        logAnalytics(NEWS_EVENTS.newsCardClick(item.ticker, route.title));
        navigation.push(ActRoutes.NEWS_DETAILS, {
          articleUrl: item.articleUrl,
          stockId: getStockId(item),
        });
      }}
    />
  );
  const renderFiller = () => {
    if (load.isLoading) return <Loader />;
    if (load.hasFailed) return <LoadFailed onRetry={load.retry} />;
    return (
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.empty}>
        {texts.empty_text}
      </ZUITextView>
    );
  };

  return (
    <LongList
      animated
      {...list}
      data={news}
      keyExtractor={({ externalId }) => externalId}
      renderItem={renderCard}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={renderFiller()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingTop, minHeight }]}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s10 },
  empty: { marginTop: spacing.s16, textAlign: 'center' },
}));
