import { GOTO_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import type { KnowledgeData, ContentWidget } from '@/content/store/slice';
import { DAY } from '@backend/world/market/hours';

import {
  advice,
  commentary,
  commentaryEntry,
  guideCard,
  guides,
  insights,
  magazine,
  magazineEntry,
  videoEntry,
  webinars,
} from './entries';
import type { Reader } from './reader';

/** What marketing leads to; the app opens each by its id. */
export const banners = ({ say, picture, page }: Reader): ContentWidget[] =>
  [
    {
      id: 701,
      subject: 'sprout',
      page: 'regular-investing',
      title: { en: 'A little each month', zh: '每月一點，聚沙成塔' },
      subtitle: { en: 'See what it becomes', zh: '看看能累積多少' },
    },
    {
      id: 702,
      subject: 'coins',
      page: 'cash-management',
      title: { en: 'What your cash earns, and how', zh: '你的現金如何賺取回報' },
      subtitle: { en: 'Two minutes to read', zh: '兩分鐘閱讀' },
    },
    {
      id: 703,
      subject: 'kite',
      page: 'children',
      title: { en: 'Save for your children', zh: '為子女儲蓄' },
      subtitle: { en: 'A portfolio with their name on it', zh: '以他們命名的投資組合' },
    },
  ].map((banner) => ({
    type: 'BANNER_INTRO_LIST_WIDGET',
    id: banner.id,
    data: { title: say(banner.title), subtitle: say(banner.subtitle) },
    style: { backgroundImage: picture(banner.subject) },
    navigation: { url: page(banner.page) },
  }));

const guidesTab = (reader: Reader): ContentWidget[] => [
  { type: 'CAROUSEL_WIDGET', variant: 1, content: banners(reader) },
  { type: 'GRID_WIDGET', content: guides.map((guide) => guideCard(reader, guide)) },
  {
    type: 'PERSON_INTRO_WIDGET',
    data: {
      title: 'Rachel Ong',
      heading: reader.say({ en: 'Your wealth adviser', zh: '你的理財顧問' }),
      description: reader.say({
        en: 'I’ve helped people invest for twelve years. Ask me anything that the guides leave open.',
        zh: '我協助客戶投資已有十二年。如指南未能解答你的疑問，歡迎隨時查詢。',
      }),
      url: 'https://wa.me/6530000000',
      action: reader.say({ en: 'Talk to Rachel', zh: '聯絡 Rachel' }),
    },
    style: { backgroundImage: reader.picture('adviser') },
  },
  { type: 'RECURRING_TRANSFER_WIDGET' },
  {
    type: 'CARD_WIDGET',
    content: magazine
      .slice(0, 2)
      .map((article) => magazineEntry(reader, article, 'ARTICLE_INTRO_LIST_WIDGET')),
  },
];

function insightsCarousel(reader: Reader): ContentWidget {
  const content = insights.map((video) => videoEntry(reader, video, 'VIDEO_INTRO_WIDGET'));
  return {
    type: 'CAROUSEL_WIDGET',
    header: {
      title: reader.say({ en: 'Market insights', zh: '市場透視' }),
      // Under each video of the series stand all the others.
      navigation: content[0]?.navigation,
    },
    content,
  };
}

const videosTab = (reader: Reader, start: number): ContentWidget[] => [
  insightsCarousel(reader),
  {
    type: 'LIST_WIDGET',
    header: { title: reader.say({ en: 'Advice', zh: '理財建議' }) },
    content: advice.map((video) => videoEntry(reader, video)),
  },
  {
    type: 'SECTION_WIDGET',
    header: { title: reader.say({ en: 'Recordings', zh: '講座重溫' }) },
    content: webinars.map(({ id, title, length, code, daysAgo }) => ({
      type: 'EVENT_INTRO_LIST_WIDGET',
      id,
      data: {
        title: reader.say(title),
        date: new Date(start - daysAgo * DAY).toISOString(),
        duration: length,
        action: reader.say({ en: 'Watch', zh: '觀看' }),
      },
      style: { backgroundImage: reader.picture(code) },
      navigation: { url: `${GOTO_LINKS[Routes.VIDEO_DETAILS]}&id=${id}` },
    })),
  },
];

const marketsTab = (reader: Reader): ContentWidget[] => [
  {
    type: 'HIGHLIGHTED_LIST_WIDGET',
    content: commentary
      .slice(0, 1)
      .map((article) => commentaryEntry(reader, article, 'HIGHLIGHTED_ARTICLE_WIDGET')),
  },
  {
    type: 'SECTION_WIDGET',
    header: {
      title: reader.say({ en: 'Market commentary', zh: '市場評論' }),
      navigation: { url: GOTO_LINKS[Routes.MARKET_COMMENTARY] },
    },
    // The first one stands above.
    content: commentaryList(reader, commentary.slice(1)),
  },
  {
    type: 'SECTION_WIDGET',
    header: { title: reader.say({ en: 'Magazine', zh: '雜誌' }) },
    content: [
      {
        type: 'MULTI_ROW_CAROUSEL_WIDGET',
        content: [
          ...magazine.map((article) => magazineEntry(reader, article)),
          {
            type: 'ARTICLE_INTRO_WIDGET',
            id: 'saving-as-a-couple',
            data: {
              title: reader.say({ en: 'Saving as a couple: a talk', zh: '二人理財：訪談' }),
              duration: reader.minutes(6),
            },
            style: { backgroundImage: reader.picture('saving-as-a-couple') },
            navigation: { url: `${GOTO_LINKS[Routes.MAGAZINE_ARTICLE]}&slug=saving-as-a-couple` },
          },
        ],
      },
    ],
  },
];

export const commentaryList = (reader: Reader, articles = commentary): ContentWidget[] => [
  {
    type: 'MULTI_ROW_CAROUSEL_WIDGET',
    content: articles.map((article) => commentaryEntry(reader, article)),
  },
];

/** `start`: when the world began; what has happened is dated from there. */
export const knowledge = (reader: Reader, start: number): KnowledgeData => ({
  tabs: [
    { key: 'guides', title: reader.say({ en: 'Guides', zh: '指南' }) },
    { key: 'videos', title: reader.say({ en: 'Videos', zh: '影片' }) },
    { key: 'markets', title: reader.say({ en: 'Markets', zh: '市場' }) },
  ],
  tabsData: {
    guides: { data: [{ content: guidesTab(reader) }] },
    videos: { data: [{ content: videosTab(reader, start) }] },
    markets: { data: [{ content: marketsTab(reader) }] },
  },
  defaultTab: 'guides',
});
