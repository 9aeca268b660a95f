import { BannerScreensEnum } from '@/constants/account';
import { GotoLinks } from '@/constants/links';
import { REGIONS } from '@/constants/regions';
import type { PollQuestion } from '@/home/store/records';
import type { CommonHomepageRecord, ProductLineSummary } from '@/home/store/slice';
import type { NewsIndex, TopMover } from '@/store/trade-home/slice';
import type { Banner, Notification } from '@/store/trade-user/slice';
import type { Announcement, ScreenBanners } from '@/store/user/records';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import {
  bannerCategories,
  banners,
  type BannerText,
  brokerageBanner,
  discoverBanner,
  floatingBanner,
} from '@backend/fixtures/banners';
import { questionsFor } from '@backend/fixtures/questions';
import { say } from '@backend/fixtures/reference/say';
import { ownPortfolio } from '@backend/http/own';
import { listOf, number, oneOf, read, record, stockId } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import { type BannerShape, drawBanner } from '@backend/pages/banner';
import { assetOf } from '@backend/world/brokerage/assets';
import { total } from '@backend/world/core/money';
import { announced } from '@backend/world/customer/announcements';
import { notificationsOf } from '@backend/world/customer/notifications';
import { surveyed } from '@backend/world/customer/polls';
import { dividendsReceived, productLines } from '@backend/world/customer/worth';
import { groupOf } from '@backend/world/managed/groups';
import { pastDays } from '@backend/world/managed/past';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { statusOf } from '@backend/world/managed/status';
import { dateOf } from '@backend/world/market/hours';
import { allMovers } from '@backend/world/market/movers';
import { newsOf } from '@backend/world/market/news';
import { securityRecord } from '@backend/world/market/records';

const { get, post } = service('backend');
const zentik = service('zentik');

get('COMMON_HOMEPAGE', ({ world, customer }): CommonHomepageRecord => {
  const { currency, ...lines } = productLines(world, customer);
  const worth = Object.values(lines).map((line) => line?.currentWorth.value ?? 0);
  const earned = Object.values(lines).map((line) => line?.returns?.max.value ?? 0);
  const all = portfoliosOf(world, customer);
  const bestStatus = (isCash: boolean, line?: ProductLineSummary) => {
    const found = all
      .filter((one) => (groupOf(one) === 'plova') === isCash)
      .map((one) => statusOf(world, one));
    const best = (['active', 'inactive', 'dormant'] as const).find((one) => found.includes(one));
    // Money is on its way back into an emptied one.
    return best === 'dormant' && line?.count ? 'active' : (best ?? null);
  };
  return {
    investments: {
      ...lines,
      netWorth: {
        currentWorth: { value: total(worth).toNumber(), currency },
        pnl: total(earned).toNumber(),
        dividends: dividendsReceived(world, customer).toNumber(),
      },
    },
    accountStatus: {
      managedPortfolioStatus: bestStatus(false, lines.managedPortfolios),
      cashPortfolioStatus: bestStatus(true, lines.cashManagement),
    },
  };
});

get('PORTFOLIO_HIST_NAVS', ({ world, path }) =>
  pastDays(world, ownPortfolio(world, path.portfolioId)).map(({ day, nav }) => ({
    date: dateOf(day),
    value: nav.toNumber(),
  })),
);

get('FETCH_NOTIFICATIONS', ({ world, customer, path }): Notification[] => {
  const { page, limit } = read(path, { page: number, limit: number });
  return notificationsOf(world, customer)
    .slice(page * limit, (page + 1) * limit)
    .map(({ id, time, ...notice }) => ({
      ...notice,
      refId: id,
      dateTimeUTC: new Date(time).toISOString(),
    }));
});

type Web = Call['web'];
type ShownBanner = Pick<
  BannerText,
  'id' | 'link' | 'category' | 'title' | 'text' | 'type' | 'storyType'
>;

const linkOf = (link: BannerText['link'], web: Web) =>
  typeof link === 'string'
    ? link
    : 'page' in link
      ? web(link.page)
      : `${GotoLinks.addManagedPortfolio}&type=${link.type}`;

const bannerRecord = (
  { id, link, category, title, text: description, type, storyType }: ShownBanner,
  web: Web,
): Banner => ({
  bannerId: id,
  type: type ?? 'LINK',
  storyType,
  link: linkOf(link, web),
  imageUrl: web(`/banners/${id}`),
  title,
  description,
  bannerCategoryId: category,
});

get('CROSS_SELL_BANNERS', ({ world, customer, path, web }): ScreenBanners => {
  const { screen } = read(path, { screen: oneOf(Object.values(BannerScreensEnum)) });
  const record = (banner: ShownBanner) => bannerRecord(banner, web);
  const at = (place: BannerText['place']) =>
    banners.filter((one) => one.screen === screen && one.place === place).map(record);
  return {
    scrollableBanners: at('scrollableBanners'),
    screenBanner: at('screenBanner')[0],
    marketingBanners: at('marketingBanners'),
    nudgeCards: at('nudgeCards'),
    insights: at('insights'),
    categoriesOrder: Object.fromEntries(bannerCategories.map((one) => [one.id, one])),
    announcementBanner: announced(world).banner.has(customer.id)
      ? record(floatingBanner)
      : undefined,
  };
});

const shapes: Partial<Record<BannerScreensEnum, BannerShape>> = {
  [BannerScreensEnum.COMMON_HOMEPAGE]: 'card',
  [BannerScreensEnum.BROKERAGE_HOMEPAGE]: 'tile',
};

service('web').get(
  '/banners/{{id}}',
  ({ path }) => {
    const isAsked = ({ id }: { id: number }) => String(id) === path.id;
    const banner = banners.find(isAsked);
    const found = banner ?? [floatingBanner, brokerageBanner, discoverBanner].find(isAsked);
    if (!found) throw refuse(0, 'There is no such banner.', { status: 404 });
    const shape =
      found === floatingBanner ? 'icon' : ((banner && shapes[banner.screen]) ?? 'strip');
    return new Response(drawBanner(found, shape), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
    });
  },
  { open: true },
);

const pageBanners = new Map<string, ShownBanner>([
  ['HOMEPAGE', brokerageBanner],
  ['DISCOVER_PAGE', discoverBanner],
]);

get('ACCOUNT_BANNERS', ({ path, web }): Banner[] => {
  const banner = pageBanners.get(path.page);
  return banner ? [bannerRecord(banner, web)] : [];
});

get('WEALTH_ANNOUNCEMENTS', ({ world, customer, web }): Announcement | undefined =>
  announced(world).news.has(customer.id)
    ? {
        id: 1,
        showAnnouncement: true,
        content: {
          description: say(
            customer,
            'From next month, your statements come by email only. <a>{{link}}</a>',
            '由下月起，結單只會以電郵發送。<a>{{link}}</a>',
          ),
          data: {
            link: {
              type: 'link',
              url: web('/pages/statements'),
              text: say(customer, 'Read more', '了解更多'),
            },
          },
          buttonCTA: {
            text: say(customer, 'See your email settings', '查看電郵設定'),
            link: web('/pages/email-settings'),
          },
        },
      }
    : undefined,
);
get('TRADE_ANNOUNCEMENTS', () => undefined);

post('RESIGN_CONTRACT', ({ customer, body }) => {
  customer.signedContractVersion = read(body, { version: number }).version;
});

get('GET_QUESTIONS', ({ world, customer, web }): PollQuestion[] => {
  const { satisfaction, nps, discover } = questionsFor(customer, web);
  const due = surveyed(world);
  return [
    ...satisfaction,
    ...(due.nps.has(customer.id) ? nps : []),
    ...(due.discover.has(customer.id) ? discover : []),
  ];
});

post('POLL_RESPONSE', ({ world, customer, body, web }) => {
  const { answers } = read(body, { answers: listOf(record) });
  customer.pollAnswers = [...(customer.pollAnswers ?? []), ...answers];
  const { nps, discover } = questionsFor(customer, web);
  const isAnswered = (survey: PollQuestion[]) =>
    answers.some(({ questionId }) => questionId === survey[0]?.questionId);
  if (isAnswered(nps)) surveyed(world).nps.delete(customer.id);
  if (isAnswered(discover)) surveyed(world).discover.delete(customer.id);
});

// The market at a glance

const tickers = listOf((value) => assetOf(stockId(value)).id);
const readTickers = (body: unknown) => read({ tickers: body }, { tickers }).tickers;

zentik.get('TOP_MOVERS', ({ world, customer }): TopMover[] =>
  allMovers(world, REGIONS[customer.region].markets),
);

zentik.get('TRADE_NEWS', ({ world, web }): NewsItem[] => newsOf(world, web));

zentik.post('STOCK_NEWS_V2', ({ world, web, body }): NewsItem[] =>
  newsOf(world, web, readTickers(body)),
);

const indexNames: Record<string, string> = { 'VOO:US': 'S&P 500', 'QQQ:US': 'Nasdaq 100' };

/** Indexes themselves can't be bought, so a fund stands for each. */
zentik.post('NEWS_INDEXES', ({ world, body }): NewsIndex[] =>
  readTickers(body).map((id) => {
    const record = securityRecord(world, assetOf(id).security);
    return { ...record, displayName: indexNames[id] ?? record.name };
  }),
);
