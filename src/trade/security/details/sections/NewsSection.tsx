import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { OVERVIEW_NEWS_EVENTS as EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectStockNews } from '@/trade/discover/store/newsSelectors';
import { MoreButton } from '@/trade/security/details/MoreButton';
import { NewsListSection } from '@/trade/security/news/NewsListSection';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';

const SHOWN_NEWS = 3;

export function NewsSection({ stockId, onViewMore }: { stockId: string; onViewMore: () => void }) {
  const texts = useActTranslations().stock_details_screen;
  const news = useAppSelector((state) => selectStockNews(state, stockId));
  if (!news?.length) return null;
  return (
    <SectionWrapper
      title={texts.news_tab_caption}
      onExpandClick={(willExpand) =>
        logAnalytics(willExpand ? EVENTS.newsExpandClick() : EVENTS.newsCollapseClick())
      }
    >
      <NewsListSection
        newsList={news.slice(0, SHOWN_NEWS)}
        newsItemClick={(ticker, title) => logAnalytics(EVENTS.newsCardClick(ticker, title))}
      />
      {news.length > SHOWN_NEWS && (
        <MoreButton
          aria-label={`${texts.key_statistics_section.view_more_cta}: ${texts.news_tab_caption}`}
          onPress={() => {
            logAnalytics(EVENTS.newsViewMoreClick());
            onViewMore();
          }}
        >
          {texts.key_statistics_section.view_more_cta}
        </MoreButton>
      )}
    </SectionWrapper>
  );
}
