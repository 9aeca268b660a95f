import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectNewsDetail, selectNewsDetailMeta } from '@/trade/discover/store/newsSelectors';
import { fetchNewsDetailsData } from '@/trade/discover/store/newsThunks';
import { Announced } from '@/ui/feedback/Announced';
import { Loader } from '@/ui/feedback/Loader';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ArticleBody } from './ArticleBody';
import { MoreStories } from './MoreStories';
import { HOME_SOURCE, NEWS_DETAILS_EVENTS } from './newsEvents';
import { NewsShareButton } from './NewsShareButton';
import { newsDetailsTestIds as testIds } from './testIds';

interface NewsDetailsProps {
  articleUrl: string;
  stockId?: string;
  isFetchTriggered?: boolean;
}

export function NewsDetailsContainer({ articleUrl, stockId, isFetchTriggered }: NewsDetailsProps) {
  const styles = useStyles();
  const { at, load_failed } = useTranslations();
  const source = useSource();
  const offsetY = useSharedValue(0);
  const article = useAppSelector((state) => selectNewsDetail(state, articleUrl));
  const meta = useAppSelector((state) => selectNewsDetailMeta(state, articleUrl));
  const [retries, setRetries] = useState(0);
  const { isLoading } = useStoreLoad(fetchNewsDetailsData(articleUrl, stockId), {
    key: retries,
    isEnabled: !isFetchTriggered || retries > 0,
  });
  // A failure without a message has no `error` at all.
  const hasFailed = meta !== undefined && (meta.error !== null || !article);
  const title = article?.title;
  const ticker = article?.tickerDetails?.ticker;

  useEffect(() => {
    if (title) logAnalytics(NEWS_DETAILS_EVENTS.screenLoad(ticker, source, title));
  }, [ticker, source, title]);

  const Share = () =>
    title && (
      <NewsShareButton title={title} articleUrl={articleUrl} stockId={stockId} ticker={ticker} />
    );

  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.ACTIVE_TRADING}
      bounces={false}
      RightComponent={Share}
      testID={testIds.CONTAINER}
      contentContainerStyle={styles.page}
      onScroll={({ y }) => {
        'worklet';
        offsetY.set(y);
      }}
    >
      {!meta && <Loader theme="at" testID={testIds.LOADER} />}
      {hasFailed && (
        <View style={[styles.failure, !article && styles.alone]}>
          {!article && <ErrorDrawing />}
          <Announced>
            <ZUITextView variant="Caption2-Reg" color="R03" testID={testIds.ERROR_TEXT}>
              {at.news_screen.error_text}
            </ZUITextView>
          </Announced>
          <ZUITextButton showLoader={isLoading} onPress={() => setRetries(retries + 1)}>
            {load_failed.retry_cta}
          </ZUITextButton>
        </View>
      )}
      {article && <ArticleBody article={article} />}
      {!!article?.moreNews?.length && (
        <MoreStories news={article.moreNews} offsetY={offsetY} source={source} />
      )}
    </AnimatedBarWrapper>
  );
}

/** The screen under this one, as analytics names it. */
function useSource() {
  const { key } = useRoute();
  const name = useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name,
  );
  const [source = ''] = useState(name);
  return source === Routes.DASHBOARD ? HOME_SOURCE : source;
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingBottom: spacing.s10 },
  failure: { alignItems: 'center', gap: spacing.s2 },
  alone: { flexGrow: 1, justifyContent: 'center', gap: spacing.s4 },
}));
