import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { MIREL_ITEM_STATUS, type MirelItemStatus } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { decodeHtml } from '@/content/html/decodeHtml';
import { HTMLRenderer } from '@/content/html/HTMLRenderer';
import { getMarketArticle } from '@/content/store/selectors';
import { type ContentId, type MarketArticle, setMarketArticleData } from '@/content/store/slice';
import { fetchMarketArticle, setMarketArticleStatus } from '@/content/store/thunks';
import { WidgetIcon } from '@/content/widgets/WidgetIcon';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AppImageBackground } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { ArticleNextSection } from './ArticleNextSection';
import { ArticleScrollView } from './ArticleScrollView';
import { CONTENT_PAGE_EVENTS } from './contentPageEvents';
import { GuideDetailsSkeleton } from './GuideDetailsSkeleton';
import { HeaderMirel } from './HeaderMirel';
import { TryAgainPopup } from './TryAgainPopup';

const START_DELAY = 200;
const { NOT_STARTED, IN_PROGRESS, COMPLETED } = MIREL_ITEM_STATUS;

/** An article on the markets under a large picture. */
export function MarketCommentaryArticle() {
  const { id } = useParams(Routes.MARKET_COMMENTARY_ARTICLE);
  return <CommentaryArticle key={id} id={id} />;
}

function CommentaryArticle({ id }: { id: ContentId }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const article = useAppSelector((state) => getMarketArticle(state, id))?.data;
  const [isBottomReached, setBottomReached] = useState(false);
  const progress = article?.status?.type;

  const fetchArticle = () => dispatch(fetchMarketArticle(id));
  const logLoad = useEffectEvent(() =>
    logAnalytics(CONTENT_PAGE_EVENTS.commentaryArticleLoad(id, article?.next?.id)),
  );
  useEffect(() => {
    dispatch(fetchMarketArticle(id));
    logLoad();
  }, [dispatch, id]);

  const report = useEffectEvent((status: MirelItemStatus) => {
    if (article) dispatch(setMarketArticleStatus(id, article.type, status));
  });
  useEffect(() => {
    if (progress !== NOT_STARTED) return;
    const timer = setTimeout(() => report(IN_PROGRESS), START_DELAY);
    return () => clearTimeout(timer);
  }, [progress]);

  const reachBottom = () => {
    setBottomReached(true);
    if (article) dispatch(setMarketArticleStatus(id, article.type, COMPLETED));
  };
  return (
    <PageWrapper
      theme="dark"
      backgroundColor={article?.headingBackgroundColor ?? colors.B06}
      edges={['right', 'left']}
    >
      {article ? (
        <>
          <Banner article={article} />
          <View style={styles.content}>
            <ArticleScrollView
              onBottomReached={progress !== COMPLETED && !isBottomReached ? reachBottom : undefined}
            >
              <HTMLRenderer html={article.body} navigate={navigation.push} />
              <View style={Platform.OS === 'ios' && { marginBottom: 60 }}>
                <ArticleNextSection data={article.next} />
              </View>
            </ArticleScrollView>
          </View>
        </>
      ) : (
        <GuideDetailsSkeleton />
      )}
      <TryAgainPopup
        actionType={setMarketArticleData.type}
        onPrimaryAction={fetchArticle}
        onSecondaryAction={navigation.goBack}
      />
    </PageWrapper>
  );
}

function Banner({ article }: { article: MarketArticle['data'] }) {
  const styles = useStyles();
  const { width, height } = useFrame();
  const usualHeight = 0.33 * height;
  return (
    <View
      style={{ width, minHeight: usualHeight, backgroundColor: article.headingBackgroundColor }}
    >
      <AppImageBackground
        source={{ uri: article.backgroundImage }}
        contentFit="contain"
        style={styles.fill}
        imageStyle={styles.picture}
      >
        <LinearGradient colors={['#00000000', '#000000']} style={styles.fill}>
          <HeaderMirel isTransparent />
          <View style={[styles.titles, { marginBottom: 0.21 * usualHeight }]}>
            <ZUITextView role="heading" variant="Price3-Reg" color="etcWhiteFixed">
              {decodeHtml(article.title)}
            </ZUITextView>
            <View style={styles.duration}>
              <WidgetIcon name="time" size={15} color="etcWhiteFixed" />
              <ZUITextView variant="Caption1-Reg" color="etcWhiteFixed">
                {article.duration}
              </ZUITextView>
            </View>
          </View>
        </LinearGradient>
      </AppImageBackground>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  fill: { flexGrow: 1 },
  picture: { transform: [{ scale: 0.85 }, { translateY: '-5%' }] },
  // A long title makes the banner higher.
  titles: { width: '90%', marginTop: 'auto', marginLeft: 20, gap: spacing.s2 },
  duration: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  content: {
    flex: 1,
    marginTop: '-10%',
    paddingTop: spacing.s4,
    paddingHorizontal: 20,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: colors.W02,
  },
}));
