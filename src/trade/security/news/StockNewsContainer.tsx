/*
 * Shows the news that the store holds for a security, inside the wrapper that its detail screens
 * share. It requests nothing itself: it selects by stock id, and the list section below draws the
 * cards and opens the articles. What remains here is the title and the logging of a press.
 */
import { splitStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectStockNews } from '@/trade/discover/store/newsSelectors';
import { StockScreenWrapper } from '@/trade/security/details/StockScreenWrapper';
import { testIDs } from '@/trade/security/details/testIDs';
import { makeStyles } from '@/ui/theme/useTheme';

import { NewsListSection } from './NewsListSection';

/** The news tab of a security: all that its screen has loaded. */
export function StockNewsContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const texts = useActTranslations().stock_details_screen;
  // Without news in the store the list is empty and the title stands alone. The length also sets
  // how many cards the first draw has: with 12 articles all 12 are drawn at once. The ticker in
  // the title comes from the id, so it is there before any details are.
  const news = useAppSelector((state) => selectStockNews(state, stockId)) ?? [];
  return (
    <StockScreenWrapper
      stockId={stockId}
      testID={testIDs.NEWS_LIST_CONTAINER}
      contentContainerStyle={styles.content}
    >
      <NewsListSection
        title={interpolate(texts.news_overview_title, { stockName: splitStockId(stockId).ticker })}
        newsList={news}
        // The page scrolls, not the list, which would wait for that to draw more.
        listProps={{ initialNumToRender: news.length }}
        newsItemClick={(ticker, title) =>
          logAnalytics(STOCK_DETAILS_EVENTS.newsItemClick(ticker, title))
        }
      />
    </StockScreenWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingBottom: 2 * spacing.s10 } }));
