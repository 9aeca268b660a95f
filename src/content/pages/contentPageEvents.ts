import {
  MIREL_ITEM_STATUS,
  mirelArticleStatusTextMap,
  mirelItemStatusTextMap,
} from '@/constants/names';
import type { ContentId, ContentWidget } from '@/content/store/slice';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

type Id = ContentId | null | undefined;

const isArticle = ({ type }: ContentWidget) => type === 'ARTICLE_INTRO_LIST_WIDGET';
/** Of an entry without a status there is nothing to say. */
const statusText = (
  texts: Readonly<Record<keyof typeof MIREL_ITEM_STATUS, string>>,
  item: ContentWidget,
) => item.data?.status && texts[item.data.status.type];

const itemLabels = (guideId: Id, itemId: Id) =>
  numbered('type :article', `unique article id :${itemId}`, `guideId :${guideId}`);

/** Guides, articles and commentary. */
export const CONTENT_PAGE_EVENTS = {
  guideLoad: (guideId: Id): AnalyticsEventTuple => [
    'screen_load',
    'guides_l2',
    numbered(`guideId :${guideId}`),
    'Research guide L2 screenview',
    'Research guide L2 screenview loaded successfully',
  ],
  articleClick: (guideId: Id, item: ContentWidget): AnalyticsEventTuple => [
    'guides_l2_button_clicks',
    'l2_article_click',
    numbered(
      `unique article id :${item.id}`,
      statusText(mirelArticleStatusTextMap, item),
      `guideId :${guideId}`,
    ),
    'Click on articles under a research guide',
    'Click on articles under a research guide successfully',
  ],
  videoClick: (guideId: Id, item: ContentWidget): AnalyticsEventTuple => [
    'guides_l2_button_clicks',
    'l2_video_click',
    numbered(
      `unique video id :${item.id}`,
      statusText(mirelItemStatusTextMap, item),
      `guideId :${guideId}`,
    ),
    'Click on videos under a research guide',
    'Click on videos under a research guide successfully',
  ],
  itemLoad: (guideId: Id, itemId: Id): AnalyticsEventTuple => [
    'screen_load',
    'guides_l3',
    itemLabels(guideId, itemId),
    'Research guide L3 screenview',
    'Research guide L3 screenview loaded successfully',
  ],
  itemBackClick: (guideId: Id, itemId: Id): AnalyticsEventTuple => [
    'guides_l3_button_clicks',
    'navigate_back_click',
    itemLabels(guideId, itemId),
    'Click on native back button',
    'Click on native back button successful',
  ],
  nextItemClick: (
    next: ContentWidget,
    item: { guideId: Id; itemId: Id; isArticle: boolean },
  ): AnalyticsEventTuple => {
    const nextKind = isArticle(next) ? 'article' : 'video';
    const kind = item.isArticle ? 'article' : 'video';
    return [
      'guides_l3_button_clicks',
      'next_card_click',
      numbered(
        `next: ${nextKind}`,
        `Unique next ${nextKind} id: ${next.id}`,
        `type: ${kind}`,
        `unique ${kind} id: ${item.itemId}`,
        `unique guide id: ${item.guideId}`,
      ),
      'Click on the suggested next article/ video',
      'Click on the suggested next article/ video successfully',
    ];
  },
  magazineLoad: (articleId: Id): AnalyticsEventTuple => [
    'screen_load',
    'magazine_l2',
    numbered(`unique article id :${articleId}`),
    'Magazine L2 screenview',
    'Magazine L2 screenview loaded successfully',
  ],
  nextMagazineClick: (nextId: Id, articleId: Id): AnalyticsEventTuple => [
    'magazine_l2_button_clicks',
    'next_card_click',
    numbered(
      'next: article',
      `Unique next article id :${nextId}`,
      `unique article id:${articleId}`,
    ),
    'Click on the suggested next article',
    'Click on the suggested next article successfull',
  ],
  commentaryLoad: [
    'screen_load',
    'market_commentary_l2',
    [],
    'market commentary l2 screenview',
    'market commentary l2 screenview loaded successfully',
  ] satisfies AnalyticsEventTuple,
  commentaryArticleLoad: (articleId: Id, nextId: Id): AnalyticsEventTuple => [
    'screen_load',
    'market_commentary_l3',
    nextId ? numbered(articleId, nextId) : numbered(articleId),
    'market commentary l3 screenview',
    'market commentary l3 screenview loaded successfully',
  ],
};
