/*
 * Serves the public side of the site: pictures, fonts, PDF documents, the video player and the web
 * pages. All these routes are open, so none needs a login. Most content is drawn or written at the
 * time of the request from the names in the path. The page routes come together in one function,
 * which picks region and language and decides between a booking page and an ordinary one; posting
 * to a booking page books the call.
 */
import { COUNTRIES } from '@/constants/countries';
import { advisorName, BOOKING } from '@backend/fixtures/advisors';
import { number, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import { drawBanner, isTone, wordlessShapes } from '@backend/pages/banner';
import { bookingPage } from '@backend/pages/booking';
import { writeDocument } from '@backend/pages/document';
import { drawFlag } from '@backend/pages/flag';
import { fontFile } from '@backend/pages/fonts';
import { isSubject } from '@backend/pages/illustrations';
import { drawPicture } from '@backend/pages/picture';
import { playerOf } from '@backend/pages/player';
import { drawPortrait } from '@backend/pages/portrait';
import { REVIEW_BADGE } from '@backend/pages/reviewBadge';
import { drawScene } from '@backend/pages/scene';
import { HOME, PORTFOLIO_QUESTIONS, REGIONAL, sitePage, titleOf } from '@backend/pages/site';
import { supportChatPage } from '@backend/pages/supportChat';
import { bookCall, nextCallDay } from '@backend/world/customer/calls';

const { get, post } = service('web');

/**
 * Lets browsers keep the content for an hour (3600 seconds), so a changed picture may take that
 * long to show.
 */
const file = (content: string, type: string) =>
  new Response(content, { headers: { 'content-type': type, 'cache-control': 'max-age=3600' } });

/**
 * The order of the tests matters, as the later ones are less exact. For example, deposit-nudge.svg
 * doesn't begin with nudge-, so it passes the pattern and the scene check, and goes on to the
 * flags and then to the general pictures.
 */
function drawMedia(name: string) {
  if (name === 'review-badge.svg') return REVIEW_BADGE;
  if (name.startsWith('advisor-')) return drawPortrait(name);
  const [, kind, subject = ''] = /^(scene|nudge)-(\w+)\.svg$/.exec(name) ?? [];
  // A scene or nudge with a known subject is drawn as a banner. A scene with any other subject
  // still gets a drawing, from drawScene below.
  if (isSubject(subject))
    return drawBanner({ picture: [subject, 'navy'] }, kind === 'nudge' ? 'wide' : 'backdrop');
  return name.startsWith('scene-') ? drawScene(name) : (drawFlag(name) ?? drawPicture(name));
}

get('/media/{{name}}', ({ path: { name } }) => file(drawMedia(name), 'image/svg+xml'), {
  open: true,
});

get(
  '/fonts/{{name}}',
  ({ path: { name } }) => {
    const font = fontFile(name);
    if (!font) throw refuse(0, 'There is no such font.', { status: 404 });
    return font;
  },
  { open: true },
);

get(
  '/pictures/{{shape}}/{{subject}}/{{tone}}',
  ({ path }) => {
    const { subject, tone } = path;
    // Searching the list gives back a shape of the exact type that drawBanner takes, which the
    // text from the path doesn't have.
    const shape = wordlessShapes.find((one) => one === path.shape);
    // All three names come from the address, so each is checked before anything is drawn.
    if (!shape || !isSubject(subject) || !isTone(tone))
      throw refuse(0, 'There is no such picture.', { status: 404 });
    return file(drawBanner({ picture: [subject, tone] }, shape), 'image/svg+xml');
  },
  { open: true },
);

// The region is spelled out before the title is made: fees-hk.pdf is titled from
// fees-for-Hong-Kong.pdf.
get(
  '/documents/{{name}}',
  ({ path }) =>
    file(writeDocument(titleOf(path.name.replace('-hk.', '-for-Hong-Kong.'))), 'application/pdf'),
  { open: true },
);

// These names are written with underscores, while titleOf is given names with hyphens, as in the
// route above.
get(
  '/nextstatic/doc/legal/{{name}}',
  ({ path }) => file(writeDocument(titleOf(path.name.replaceAll('_', '-'))), 'application/pdf'),
  { open: true },
);

/**
 * A missing or unreadable start gives NaN, which becomes 0, the beginning. Any language that
 * starts with zh, such as zh-HK, counts as Chinese.
 */
const play = (code: string, { start, hl }: Call['query']) =>
  playerOf(code, Number(start) || 0, hl?.startsWith('zh') ? 'zh' : 'en');

get('/embed/{{code}}', ({ path, query }) => play(path.code, query), { open: true });
get('/watch', ({ query }) => play(query.v ?? '', query), { open: true });

get(
  '/pages/support-chat',
  ({ query }) => supportChatPage(query.language === 'zh' ? 'zh' : 'en', advisorName(query.with)),
  { open: true },
);

/** Of a page on which a call is booked. */
const bookedAdvisor = (name: string) =>
  name.startsWith(BOOKING) ? advisorName(name.slice(BOOKING.length)) : undefined;

const visit = (name: string, { world, query, web }: Pick<Call, 'world' | 'query' | 'web'>) => {
  // A region within the page's name wins over the one in the query. If neither is a known country,
  // the page is Singapore's.
  const region = REGIONAL.exec(name)?.[1] ?? query.region;
  const language = query.language === 'zh' || name.endsWith('-zh') ? 'zh' : 'en';
  const advisor = bookedAdvisor(name);
  // A booking name with an unknown advisor isn't caught here and goes on to sitePage like any
  // other name.
  if (advisor) return bookingPage(advisor, nextCallDay(world), language);
  return sitePage({
    name,
    region: Object.values(COUNTRIES).find((one) => one === region) ?? COUNTRIES.SG,
    language,
    web,
  });
};

post(
  '/pages/{{name}}',
  ({ world, path, query, body }) => {
    const advisor = bookedAdvisor(path.name);
    if (!advisor) throw refuse(0, 'There is nothing to book here.', { status: 404 });
    // The body must hold a numeric day and a text for the time. A missing guest is passed on as
    // empty text, so it is bookCall that has to turn it down.
    bookCall(world, query.guest ?? '', { advisor, ...read(body, { day: number, time: text }) });
  },
  { open: true },
);

get('/', (call) => visit(HOME, call), { open: true });
get('/terms-and-conditions', (call) => visit('terms-and-conditions', call), { open: true });
get('/pages/{{name}}', (call) => visit(call.path.name, call), { open: true });
get('/legal/{{name}}', (call) => visit(call.path.name, call), { open: true });
get('/income-version-b', (call) => visit('income-version-b', call), { open: true });
get('/hc/en-us/categories/managed-portfolios', (call) => visit(PORTFOLIO_QUESTIONS, call), {
  open: true,
});
// Help articles are pages whose names start with help-, so an article can also be reached under
// /pages/ by its full name.
get('/hc/en-us/articles/{{name}}', (call) => visit(`help-${call.path.name}`, call), { open: true });
get('/pages/magazine/{{slug}}', (call) => visit(`magazine/${call.path.slug}`, call), {
  open: true,
});
