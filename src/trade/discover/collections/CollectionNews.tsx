import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { COLLECTION_EVENTS as EVENTS } from '@/services/analytics/tradeDiscover';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { NewsCard } from '@/trade/security/components/NewsCard';
import { Strip } from '@/trade/security/details/sections/Strip';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

const SHOWN = 3;

interface CollectionNewsProps {
  collectionId: string;
  news: readonly NewsItem[];
}

export function CollectionNews({ collectionId, news }: CollectionNewsProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().discover_screen;
  if (news.length === 0) return null;
  const openArticle = (item: NewsItem) => {
    const { title, articleUrl } = item;
    logAnalytics(EVENTS.newsCardClick(collectionId, title, articleUrl));
    navigation.push(ActRoutes.NEWS_DETAILS, { articleUrl, stockId: getStockId(item) });
  };
  const readAll = () => {
    logAnalytics(EVENTS.loadMoreNews(collectionId));
    navigation.push(ActRoutes.RELATED_NEWS, { collectionId });
  };
  return (
    <Strip title={texts.news_caption}>
      {news.slice(0, SHOWN).map((item) => (
        <View key={item.externalId} style={styles.card}>
          <NewsCard {...item} onPress={() => openArticle(item)} />
        </View>
      ))}
      <ZUITextButton
        icon={ArrowRight}
        iconAlignment="right"
        containerStyle={styles.readAll}
        onPress={readAll}
      >
        {texts.read_all_cta}
      </ZUITextButton>
    </Strip>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    width: 280,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  readAll: { alignSelf: 'center', marginHorizontal: spacing.s3 },
}));
