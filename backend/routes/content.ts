/*
 * Registers the routes behind the app's learning screens: guides, magazine, market commentary,
 * videos and reading marks. Most handlers look up an entry by the id in the path and pass it
 * through a reader made for the calling customer, which supplies texts, pictures and reading
 * status. The PUT route stores a mark for the customer, and later answers about guides and tabs
 * count it.
 */
import { MIREL_ITEM_STATUS } from '@/constants/names';
import type {
  Article,
  EducationState,
  Guide,
  KnowledgeData,
  MagazineArticle,
  MarketArticle,
  VideoList,
  ContentWidget,
} from '@/content/store/slice';
import type { Webinar } from '@/content/store/thunks';
import { oneOf, read } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import {
  advice,
  articleOf,
  commentary,
  commentaryEntry,
  find,
  guideEntries,
  guides,
  insights,
  itemsWithMarks,
  magazine,
  magazineEntry,
  nextOf,
  videoEntry,
  webinars,
} from '@backend/world/content/entries';
import { KINDS, readerOf } from '@backend/world/content/reader';
import { banners, commentaryList, knowledge } from '@backend/world/content/tabs';
import { setMark } from '@backend/world/customer/readMarks';

const { get, put } = service('backend');

/**
 * Asks for just three parts of a call, so any handler can pass its whole call. The reader belongs
 * to one customer and must not be kept for another call.
 */
const readerIn = ({ world, customer, web }: Pick<Call, 'world' | 'customer' | 'web'>) =>
  readerOf(world, customer, web);

/**
 * Turns a failed lookup into a 404, and lets the code after it use the entry without checking for
 * undefined.
 */
function found<Entry>(entry: Entry | undefined): Entry {
  if (entry) return entry;
  throw refuse(0, 'We can’t find this page.', { status: 404 });
}

get('CONTENT_KNOWLEDGE', (call): KnowledgeData => knowledge(readerIn(call), call.world.start));

get('CONTENT_DASHBOARD', (call): { data: ContentWidget[] } => ({
  data: [{ type: 'CAROUSEL_WIDGET', variant: 1, content: banners(readerIn(call)) }],
}));

get('CONTENT_GUIDE', (call): Guide => {
  const reader = readerIn(call);
  const guide = found(find(guides, call.path.guideId));
  return {
    heading: reader.say(guide.title),
    description: reader.say(guide.description),
    data: guideEntries(reader, guide),
  };
});

get('CONTENT_GUIDE_ITEM', (call): { data: Article } => {
  const { items } = found(find(guides, call.path.guideId));
  // Some items of a guide have no id and can't be opened. Returning an empty list drops them and
  // also narrows the type, so that find sees articles only.
  const articles = items.flatMap((item) => ('id' in item ? item : []));
  // The search stays within the guide in the path, so an article of another guide gives a 404 even
  // though it exists.
  const article = found(find(articles, call.path.itemId));
  const reader = readerIn(call);
  return {
    data: {
      ...articleOf(reader, article, `guide-${article.id}`),
      author: {
        title: reader.say({ en: 'The Ovra advice team', zh: 'Ovra 理財顧問團隊' }),
        subtitle: reader.say({ en: 'Checked this year', zh: '今年已覆核' }),
        sourcedIcon: call.web('/media/ovra.svg'),
      },
    },
  };
});

put('CONTENT_ITEM_STATUS', ({ world, customer, body }) => {
  // The kind has to be checked before the next step, which uses it as a key into itemsWithMarks.
  const { itemType, itemId, status } = read(body, {
    itemType: oneOf(KINDS),
    itemId: String,
    status: oneOf(Object.values(MIREL_ITEM_STATUS)),
  });
  // The lists hold different kinds of entries, and only their numeric id is needed here. The mark
  // is stored under the entry's own id, so the text '101' becomes the number 101, and an unknown
  // id ends in a 404 before anything is stored.
  const { id } = found(find<{ id: number }>(itemsWithMarks[itemType], itemId));
  setMark(world, customer, { kind: itemType, id, status });
});

get('CONTENT_ADVICE', (call): VideoList => {
  const reader = readerIn(call);
  return { data: advice.map((video) => videoEntry(reader, video)) };
});

get('CONTENT_INSIGHTS', (call): EducationState['insightsData'] => {
  const reader = readerIn(call);
  // An id that fits no video isn't an error here: the first video is featured instead. With an
  // empty list there is none, and the field stays undefined.
  const featured = find(insights, call.path.videoId) ?? insights[0];
  return {
    data: insights.map((video) => videoEntry(reader, video)),
    featuredInsightsVideoId: featured?.id,
  };
});

get('CONTENT_MAGAZINE_ARTICLE', (call): { data: MagazineArticle } => {
  const { id, slug } = call.query;
  // An id wins over a slug. The two also fail differently: an unknown id is a 404, while an
  // unknown slug falls through to the PODCAST answer.
  const article = id ? found(find(magazine, id)) : magazine.find((one) => one.slug === slug);
  // Talks and the like are on the site only.
  if (!article) return { data: { type: 'PODCAST' } };
  const reader = readerIn(call);
  // Where there is no next article, the field below is undefined and so is left out of the JSON.
  const next = nextOf(magazine, article);
  return {
    data: {
      ...articleOf(reader, article, `magazine-${article.id}`),
      id: article.id,
      type: 'MAGAZINE_ARTICLE',
      author: {
        title: reader.say({ en: 'Ovra magazine', zh: 'Ovra 雜誌' }),
        subtitle: reader.minutes(article.minutes),
        sourcedIcon: 'null',
      },
      next: next && magazineEntry(reader, next, 'ARTICLE_INTRO_LIST_WIDGET'),
    },
  };
});

get('CONTENT_COMMENTARY', (call): EducationState['marketCommentary'] => ({
  id: 1,
  content: commentaryList(readerIn(call)),
}));

get('CONTENT_COMMENTARY_ARTICLE', (call): MarketArticle => {
  const reader = readerIn(call);
  const article = found(find(commentary, call.path.articleId));
  // Taken from the same list as the article, so commentary leads on to commentary and not to the
  // magazine.
  const next = nextOf(commentary, article);
  return {
    data: {
      ...articleOf(reader, article),
      type: 'MARKET_ARTICLE',
      duration: reader.minutes(article.minutes),
      backgroundImage: reader.picture(`market-${article.id}-clear`),
      headingBackgroundColor: article.color,
      status: reader.statusOf('MARKET_ARTICLE', article.id),
      next: next && commentaryEntry(reader, next, 'ARTICLE_INTRO_LIST_WIDGET'),
    },
  };
});

get('CONTENT_WEBINAR', (call): Webinar => {
  const reader = readerIn(call);
  const { code, title } = found(find(webinars, call.path.videoId));
  // The start time is joined on with an ampersand, so the address from the reader must already
  // contain a query.
  return { data: { url: `${reader.video(code)}&t=5s`, title: reader.say(title) } };
});
