import { GOTO_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import type { Article, VideoWidget, ContentWidget } from '@/content/store/slice';
import { commentary, type CommentaryText } from '@backend/fixtures/content/commentary';
import { type GuideText, guides } from '@backend/fixtures/content/guides';
import { magazine, type MagazineText } from '@backend/fixtures/content/magazine';
import type { ArticleText } from '@backend/fixtures/content/text';
import { advice, insights, type VideoText, webinars } from '@backend/fixtures/content/videos';

import type { Reader } from './reader';

const link = (route: keyof typeof GOTO_LINKS, id: number) => ({
  url: `${GOTO_LINKS[route]}&id=${id}`,
});

export function find<Entry extends { id: number }>(entries: readonly Entry[], id: string | number) {
  return entries.find((entry) => String(entry.id) === String(id));
}

/** The entry after one, or the first again. */
export const nextOf = <Entry>(entries: readonly Entry[], entry: Entry) =>
  entries[(entries.indexOf(entry) + 1) % entries.length];

/** `picture` stands above the text; commentary has its own place for it. */
export const articleOf = (
  reader: Reader,
  { title, body }: ArticleText,
  picture?: string,
): Article => ({
  title: reader.say(title),
  body: (picture ? `<img src="${reader.picture(picture)}" alt="">` : '') + reader.say(body),
});

export function videoEntry(
  reader: Reader,
  { id, title, length, code }: VideoText,
  type = 'VIDEO_INTRO_LIST_WIDGET',
): VideoWidget {
  const isAdvice = find(advice, id) !== undefined;
  const kind = isAdvice ? 'ADVICE_VIDEO' : 'INSIGHT_VIDEO';
  return {
    type,
    id,
    data: {
      title: reader.say(title),
      url: reader.video(code),
      duration: length,
      status: reader.statusOf(kind, id),
    },
    style: { backgroundImage: reader.picture(code) },
    navigation: link(isAdvice ? Routes.ADVICE_DETAILS : Routes.INSIGHTS_DETAILS, id),
  };
}

export const guideEntries = (reader: Reader, { id: guideId, items }: GuideText): ContentWidget[] =>
  items.map((item) => {
    if ('video' in item) {
      const video = find(advice, item.video);
      if (!video) throw new Error(`Guide ${guideId} has no video ${item.video}`);
      return videoEntry(reader, video);
    }
    return {
      type: 'ARTICLE_INTRO_LIST_WIDGET',
      id: item.id,
      data: {
        title: reader.say(item.title),
        duration: reader.minutes(item.minutes),
        status: reader.statusOf('GUIDE_ARTICLE', item.id),
      },
      style: { backgroundImage: reader.picture(`guide-${item.id}`) },
      navigation: { url: `/dashboard/guides/${guideId}/${item.id}` },
    };
  });

export function guideCard(reader: Reader, guide: GuideText): ContentWidget {
  const entries = guideEntries(reader, guide);
  const done = entries.filter(({ data }) => data?.status?.type === 'COMPLETED').length;
  const total = entries.length;
  const minutes = guide.items.reduce((sum, item) => sum + ('video' in item ? 3 : item.minutes), 0);
  return {
    type: 'CONTENT_INTRO_WIDGET',
    id: guide.id,
    data: {
      heading: reader.say(guide.title),
      ...(done > 0 && {
        progress: {
          done,
          total,
          text: reader.say({ en: `${done} of ${total} done`, zh: `已完成 ${done} / ${total}` }),
        },
      }),
      meta: [
        { nativeIcon: 'article', text: reader.say({ en: `${total} parts`, zh: `${total} 篇` }) },
        { nativeIcon: 'time', text: reader.minutes(minutes) },
      ],
    },
    style: { backgroundImage: reader.picture(`guide-${guide.id}-tile`) },
    navigation: { url: `/dashboard/guides/${guide.id}` },
  };
}

export const magazineEntry = (
  reader: Reader,
  { id, title, minutes }: MagazineText,
  type = 'ARTICLE_INTRO_WIDGET',
): ContentWidget => ({
  type,
  id,
  data: { title: reader.say(title), duration: reader.minutes(minutes) },
  style: { backgroundImage: reader.picture(`magazine-${id}`) },
  navigation: link(Routes.MAGAZINE_ARTICLE, id),
});

export const commentaryEntry = (
  reader: Reader,
  { id, title, minutes }: CommentaryText,
  type = 'ARTICLE_INTRO_WIDGET',
): ContentWidget => ({
  type,
  id,
  variant: 2,
  data: {
    title: reader.say(title),
    duration: reader.minutes(minutes),
    status: reader.statusOf('MARKET_ARTICLE', id),
  },
  style: { backgroundImage: reader.picture(`market-${id}`) },
  navigation: link(Routes.MARKET_COMMENTARY_ARTICLE, id),
});

/** Everything that a mark can be set on. */
export const itemsWithMarks = {
  GUIDE_ARTICLE: guides.flatMap(({ items }) => items.flatMap((item) => ('id' in item ? item : []))),
  ADVICE_VIDEO: advice,
  INSIGHT_VIDEO: insights,
  MARKET_ARTICLE: commentary,
};

export { advice, commentary, guides, insights, magazine, webinars };
