import type { ContentId } from '@/content/store/slice';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/** Presses on what the server describes. On the home they count as the home's. */
export const CONTENT_EVENTS = {
  guideCardClick: (isFromHome: boolean, progress: string): AnalyticsEventTuple => {
    const text = isFromHome
      ? 'Click on a research guide tile'
      : 'Click on research guide tile on Knowledge tab';
    return [
      isFromHome ? 'home_button_clicks' : 'guides_tab_button_clicks',
      'research_guide_card_click',
      numbered(progress),
      text,
      `${text} successfully`,
    ];
  },
  viewAllClick: [
    'home_button_clicks',
    'expert_advise_view_more_click',
    numbered('success'),
    'Click on the expert advise title arrow',
    'Click on the expert advise title arrow successfully',
  ] satisfies AnalyticsEventTuple,
  commentaryClick: (isFromHome: boolean, id?: ContentId): AnalyticsEventTuple => [
    isFromHome ? 'home_button_clicks' : 'market_commentary_l2_button_clicks',
    'market_commentary_article_click',
    numbered(id),
    'Click on market commentary article',
    'Click on market commentary article successfully',
  ],
  magazineClick: (isFromHome: boolean, id?: ContentId): AnalyticsEventTuple => {
    const text = isFromHome ? 'Click on article tile' : 'Click on magazine link on Knowledge tab';
    return [
      isFromHome ? 'home_button_clicks' : 'magazine_tab_button_clicks',
      'article_card_click',
      numbered(`unique article id :${id}`, 'Latest'),
      text,
      `${text} successfully`,
    ];
  },
};
