import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const HOME_SOURCE = 'Homepage';

export const NEWS_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_news_page', numbered('success', HOME_SOURCE), 'News page'],
  categoryChangeClick: (tab = '') => [
    'news_button_clicks',
    'tr_news_category_click',
    numbered('success', tab),
    'News category selection click',
  ],
  newsCardClick: (ticker = '', tab = '') => [
    'news_button_clicks',
    'tr_news_card_click',
    numbered(ticker, HOME_SOURCE, tab),
    'News card click',
  ],
  marketImpression: () => [
    'news_impressions',
    'tr_market_news_page_impression',
    numbered('success'),
    'Market news page impressions',
  ],
  mySecuritiesImpression: () => [
    'news_impressions',
    'tr_my_securities_news_page_impression',
    numbered('success'),
    'My securities news page impressions',
  ],
} satisfies EventTable;

export const NEWS_DETAILS_EVENTS = {
  screenLoad: (ticker = '', source = '', title = '') => [
    'screen_load',
    'tr_news_article_page',
    numbered(ticker, source, title),
    'News article page',
  ],
  shareClick: (ticker = '') => [
    'news_button_clicks',
    'tr_news_share_button_click',
    numbered(ticker),
    'News share button click',
  ],
  newsCardClick: (ticker = '', position = '', source = '') => [
    'news_button_clicks',
    'tr_news_article_related_story_click',
    numbered(ticker, source, position),
    'News article related story click',
  ],
  relatedNewsImpression: () => [
    'news_impressions',
    'tr_news_related_stories_impressions',
    [],
    'News more stories section impression',
  ],
} satisfies EventTable;
