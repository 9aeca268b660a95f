/*
 * Fetches the public pages, pictures and documents and checks that they have something to say, in
 * the words of the right region. Most tests go through one helper that maps the app's public
 * address to the local server and creates a backend for each page, so nothing carries over between
 * reads. The last test books a call, for which page, booking and notice have to share one backend.
 */
import { COUNTRIES } from '@/constants/countries';
import {
  APP_BASE_URL,
  FAQ_ACCREDITED_INVESTOR_ARTICLE,
  FAQ_BASEURL,
  INCOME_DETAILS_URL,
  MANAGED_PORTFOLIOS_FAQ_URL,
  PORTFOLIO_LEARN_MORE_LINKS,
  REVIEWS_URL,
  RISK_CALCULATE_LEARN_MORE_URL,
  TIERS_LEARN_MORE_URL,
} from '@/constants/links';
import { THEME_PORTFOLIO_TYPES } from '@/constants/portfolios';
import { findForeignWord } from '@/testing/foreignWords';
import { createBackend } from '@backend/index';
import { portfolioPages, regionalPortfolioPages } from '@backend/pages/portfolioPages';
import { logIn } from '@backend/testing';

/**
 * Gives the text whatever the status is, so a missing page shows up as text without the expected
 * words.
 */
const read = async (address: string) =>
  (
    await createBackend().fetch(new Request(address.replace(APP_BASE_URL, 'http://localhost/web')))
  ).text();

test('the links about portfolios lead to pages with something to read', async () => {
  // PLOVA is left out because its links are grouped by topic and not by region; one of them is
  // checked below. A theme without regional links isn't skipped: its empty address goes through
  // the same check.
  const themes = THEME_PORTFOLIO_TYPES.map((type) => {
    const link = type === 'PLOVA' ? undefined : PORTFOLIO_LEARN_MORE_LINKS[type];
    return typeof link === 'object' ? link.hk.zh : '';
  });
  for (const address of themes) expect(await read(address)).toContain('<h3>組合成分</h3>');
  for (const address of [
    INCOME_DETAILS_URL,
    REVIEWS_URL,
    RISK_CALCULATE_LEARN_MORE_URL,
    PORTFOLIO_LEARN_MORE_LINKS.PLOVA.AUTOMATED_TRANSFER,
  ])
    expect(await read(address)).toContain('<p>');
  expect(await read(MANAGED_PORTFOLIOS_FAQ_URL)).toContain('Can I invest my SRS savings?');
});

// These are names that every plain JavaScript object inherits. A lookup by key alone would find
// something for them, so they show that only a table's own entries count as pages or fonts.
test.each(['pages/constructor-en', 'legal/__proto__', 'pages/magazine/toString', 'fonts/valueOf'])(
  'there is no /%s',
  async (path) => {
    const { status } = await createBackend().fetch(new Request(`http://localhost/web/${path}`));
    expect(status).toBe(404);
  },
);

test.each(['hk', 'au'] as const)(
  'the help for %s speaks of what there is there',
  async (region) => {
    const questions = await read(FAQ_BASEURL[region].en);
    const links = [...questions.matchAll(/href="([^"]*help-[^"]*)"/g)].map(([, link = '']) => link);
    // Without this, a list page with no links to answers would pass with nothing checked.
    expect(links).not.toEqual([]);
    const answers = await Promise.all(links.map((link) => read(link)));
    expect(findForeignWord([questions, ...answers], region)).toBeUndefined();
  },
);

// Of the two regions, only Singapore's lessons may mention order types, and both pages have to
// agree on that.
test.each([
  ['sg', true],
  ['hk', false],
])('lessons for %s speak of orders: %s', async (region, hasBrokerage) => {
  const page = (name: string) => read(`${APP_BASE_URL}/pages/${name}?region=${region}&language=en`);
  for (const name of ['learn', 'shares-and-funds'])
    expect(/Market and limit orders/.test(await page(name))).toBe(hasBrokerage);
});

// The s flag lets a dot match line breaks, so each pattern fixes the order of the steps across the
// whole page. Words that don't belong in the region are left to findForeignWord.
test.each([
  ['sg', /cash management.*auto-investments.*recurring buys/s],
  ['hk', /cash management.*auto-investments/s],
  ['au', /brokerage account.*recurring buys/s],
] as const)('closing an account in %s takes what there is there', async (region, steps) => {
  const page = await read(`${APP_BASE_URL}/pages/account-closure?region=${region}&language=en`);
  expect(page).toMatch(steps);
  expect(findForeignWord([page], region)).toBeUndefined();
});

test('Hong Kong reads of its own dollars and its own investors', async () => {
  const prices = await read(TIERS_LEARN_MORE_URL.hk.zh);
  expect(prices).toContain('HK$120,000');
  const { en, zh } = FAQ_ACCREDITED_INVESTOR_ARTICLE.hk;
  const pages = Object.values(regionalPortfolioPages('hk'));
  // Guards the check of foreign words below, which would prove little with few or no pages.
  expect(pages.length).toBeGreaterThan(2);
  const texts = [
    prices,
    await read(en),
    await read(zh),
    ...pages.map((one) => JSON.stringify(one)),
  ];
  expect(findForeignWord(texts, 'hk')).toBeUndefined();
  const yields = await read(`${APP_BASE_URL}/pages/projected-yield?region=hk&language=en`);
  expect(yields).toContain('Hong Kong dollars');
});

test.each([
  ['/nextstatic/doc/legal/cryptocurrency_trading_services_terms.pdf', '%PDF'],
  ['/legal/crypto-risk-disclosure', 'you can lose all'],
  ['/pages/ucits-orders', 'cut-off'],
])('%s can be read', async (path, content) => {
  expect(await read(APP_BASE_URL + path)).toContain(content);
});

test('no page has lost a figure of the catalogue', () => {
  // JSON leaves out undefined fields and writes a bare NaN as null, so the pattern finds the
  // values that were put into a sentence, such as a yield of “NaN%”.
  const pages = [portfolioPages, ...Object.values(COUNTRIES).map(regionalPortfolioPages)];
  expect(JSON.stringify(pages)).not.toMatch(/undefined|NaN/);
});

test('a call is booked for a working day, in the customer’s language, and leaves a notice', async () => {
  const backend = createBackend();
  // To a Friday
  backend.clock.advance('2 days');
  const app = await logIn(backend, 'chloe');
  const { wealthInfo } = (await app('ACCOUNT_USER_INFO')).body;
  const address = wealthInfo.accreditedInvestorBookingLink;
  const page = await (await backend.fetch(new Request(address))).text();
  // On a Friday the next working day is Monday, the day named here.
  expect(page).toContain('你希望我們於3月9日何時致電？');
  // The page's script holds the day as a number. It is sent back unchanged, as the browser would
  // do.
  const [, day] = /day: (\d+)/.exec(page) ?? [];
  // Posts to the very address the page came from, because its query says who is booking.
  const book = async (time: string, url = address) => {
    const body = JSON.stringify({ day: Number(day), time });
    return (await backend.fetch(new Request(url, { method: 'POST', body }))).status;
  };
  // Three in the morning is outside the hours for calls.
  expect(await book('03:00')).toBe(400);
  // The guest in the link isn't the plain customer id, so nobody can book by writing in an id.
  expect(await book('10:00', address.replace(/guest=[^&]+/, 'guest=chloe'))).toBe(400);
  // The second time after a lost answer
  expect([await book('10:00'), await book('10:00')]).toEqual([200, 200]);
  // Two notices are requested so that the one before can be compared: a repeated booking must not
  // leave a second notice.
  const path = { page: '0', limit: '2' };
  const [notice, before] = (await app('FETCH_NOTIFICATIONS', undefined, { path })).body;
  expect(notice).toMatchObject({
    title: '已預約通話',
    body: expect.stringContaining('3月9日 10:00'),
  });
  expect(before?.title).not.toBe(notice.title);
});
