/*
 * Reads the content routes the way the app does. The first test collects the links in the
 * knowledge and dashboard answers, requests what each one opens, and goes on with the links in
 * those answers until nothing new turns up. The second marks a guide's article as read and checks
 * how the guide and the knowledge tab count it.
 */
import { Routes } from '@/constants/routes';
import type { ContentWidget } from '@/content/store/slice';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

type App = Awaited<ReturnType<typeof logIn>>;

/** Asks for what the screen of a link would ask for. */
function follow(app: App, link: string) {
  // Links in answers are often bare paths, which URL can't parse without a base.
  const { pathname, searchParams } = new URL(link, 'http://localhost');
  // For /dashboard/guides/1/101 this gives guide 1 and item 101. Without a second number the item
  // stays empty, and the whole guide is requested below.
  const [, guideId = '', itemId = ''] = /^\/dashboard\/guides\/(\w+)\/?(\w*)/.exec(pathname) ?? [];
  const id = searchParams.get('id') ?? '';
  const slug = searchParams.get('slug') ?? '';
  const get = (key: string, path: Record<string, string>, query?: Record<string, string>) =>
    app(key, undefined, { path, query });
  // A link under /goto/ names the same screen as the plain route, so the prefix goes before
  // comparing. A path that fits no case is treated as a guide's.
  switch (pathname.replace('/goto/', '')) {
    case Routes.MAGAZINE_ARTICLE:
      return get('CONTENT_MAGAZINE_ARTICLE', {}, id ? { id } : { slug });
    case Routes.MARKET_COMMENTARY:
      return get('CONTENT_COMMENTARY', {});
    case Routes.MARKET_COMMENTARY_ARTICLE:
      return get('CONTENT_COMMENTARY_ARTICLE', { articleId: id });
    case Routes.INSIGHTS_DETAILS:
      return get('CONTENT_INSIGHTS', { videoId: id });
    case Routes.ADVICE_DETAILS:
      return get('CONTENT_ADVICE', { videoId: id });
    case Routes.VIDEO_DETAILS:
      return get('CONTENT_WEBINAR', { videoId: id });
    default:
      return itemId
        ? get('CONTENT_GUIDE_ITEM', { guideId, itemId, itemType: 'GUIDE_ARTICLE' })
        : get('CONTENT_GUIDE', { guideId });
  }
}

/** Every address in an answer, wherever it stands. */
function linksIn(value: unknown): string[] {
  // Only a string that starts as an address counts. One in the middle of a text is passed over.
  if (typeof value === 'string')
    return /^(\/(dashboard|goto)\/|http:\/\/localhost)/.test(value) ? [value] : [];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(linksIn) : [];
}

test.each(['mei', 'chloe'])('everything that %s can read is there', async (id) => {
  const backend = createBackend();
  const app = await logIn(backend, id);
  // Shared by both walks below. Articles point to one another, so without it the walk could go
  // round in circles.
  const seen = new Set<string>();
  const read = async (links: string[]): Promise<void> => {
    for (const link of links) {
      if (seen.has(link)) continue;
      seen.add(link);
      if (link.startsWith('http')) {
        // Player pages are counted as seen but not fetched.
        if (link.includes('/watch?')) continue;
        // The link is part of the comparison so that a failure tells which one is broken.
        expect([link, (await backend.fetch(new Request(link))).status]).toEqual([link, 200]);
      } else {
        const { status, body } = await follow(app, link);
        expect([link, status]).toEqual([link, 200]);
        await read(linksIn(body));
      }
    }
  };
  await read(linksIn((await app('CONTENT_KNOWLEDGE')).body));
  await read(linksIn((await app('CONTENT_DASHBOARD')).body));
  // Keeps the test from passing when the answers hold hardly any links.
  expect(seen.size).toBeGreaterThan(40);
});

test('what has been read stays read, and counts for its guide', async () => {
  const app = await logIn(createBackend(), 'mei');
  const article = { guideId: 1, itemType: 'GUIDE_ARTICLE', itemId: '101' };
  // The last step goes back to IN_PROGRESS on purpose: the answer is still 200, but the article
  // must remain COMPLETED below.
  for (const status of ['IN_PROGRESS', 'COMPLETED', 'IN_PROGRESS'])
    expect((await app('CONTENT_ITEM_STATUS', { ...article, status })).status).toBe(200);

  const guide = await app('CONTENT_GUIDE', undefined, { path: { guideId: '1' } });
  expect(guide.body.data.map(({ data }: ContentWidget) => data?.status?.type)).toEqual([
    'COMPLETED',
    'NOT_STARTED',
    'NOT_STARTED',
    'NOT_STARTED',
  ]);
  const { tabsData } = (await app('CONTENT_KNOWLEDGE')).body;
  expect(JSON.stringify(tabsData.guides)).toContain('"done":1,"total":4,"text":"1 of 4 done"');

  const unknown = { ...article, itemId: 999, status: 'COMPLETED' };
  expect((await app('CONTENT_ITEM_STATUS', unknown)).status).toBe(404);
});
