import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import {
  selectCollectionName,
  selectCollectionNews,
} from '@/trade/discover/store/discoverSelectors';
import { selectStockNews } from '@/trade/discover/store/newsSelectors';
import { NewsListSection } from '@/trade/security/news/NewsListSection';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface RelatedNewsProps {
  collectionId?: string;
  stockId?: string;
}

/** All news of a collection or else of a security, as the screen before has loaded them. */
export function RelatedNewsContainer({ collectionId, stockId = '' }: RelatedNewsProps) {
  const styles = useStyles();
  const texts = useActTranslations().related_news_screen;
  const news = useAppSelector((state) =>
    collectionId ? selectCollectionNews(state, collectionId) : selectStockNews(state, stockId),
  );
  const name = useAppSelector((state) => collectionId && selectCollectionName(state, collectionId));
  return (
    <AnimatedBarWrapper
      showBackButton
      title={texts.news_caption}
      bounces={false}
      contentContainerStyle={styles.page}
    >
      {news && (
        <NewsListSection
          showStockChips
          subTitle={name}
          newsList={news}
          // The page scrolls, not the list, which would wait for that to draw more.
          listProps={{ initialNumToRender: news.length }}
        />
      )}
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s10 },
}));
