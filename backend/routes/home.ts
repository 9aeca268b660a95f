import { BannerScreensEnum } from '@/constants/account';
import { AVAILABLE_EXCHANGES } from '@/constants/money';
import type { CommonHomepageRecord } from '@/home/store/slice';
import type { NewsIndex, TopMover } from '@/store/trade-home/slice';
import type { Banner, Notification } from '@/store/trade-user/slice';
import type { ScreenBanners } from '@/store/user/records';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { ownPortfolio } from '@backend/http/own';
import { listOf, number, oneOf, read, record, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { assetOf } from '@backend/world/brokerage/assets';
import { total } from '@backend/world/core/money';
import { notificationsOf } from '@backend/world/customer/notifications';
import { productLines } from '@backend/world/customer/worth';
import { pastDays } from '@backend/world/managed/past';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { statusOf } from '@backend/world/managed/status';
import { groupOf } from '@backend/world/managed/groups';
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
  const bestStatus = (isCash: boolean) => {
    const found = all
      .filter((one) => (groupOf(one) === 'plova') === isCash)
      .map((one) => statusOf(world, one));
    return (['active', 'inactive', 'dormant'] as const).find((one) => found.includes(one)) ?? null;
  };
  return {
    investments: {
      ...lines,
      netWorth: {
        currentWorth: { value: total(worth).toNumber(), currency },
        pnl: total(earned).toNumber(),
      },
    },
    accountStatus: {
      managedPortfolioStatus: bestStatus(false),
      cashPortfolioStatus: bestStatus(true),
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

// Nothing is advertised and nothing announced until somebody says so.

get('CROSS_SELL_BANNERS', ({ path }): ScreenBanners => {
  read(path, { screen: oneOf(Object.values(BannerScreensEnum)) });
  return {
    scrollableBanners: [],
    categoriesOrder: {},
    marketingBanners: [],
    nudgeCards: [],
    insights: [],
  };
});

get('ACCOUNT_BANNERS', (): Banner[] => []);
get('WEALTH_ANNOUNCEMENTS', () => undefined);
get('TRADE_ANNOUNCEMENTS', () => undefined);

get('GET_QUESTIONS', () => []);
post('POLL_RESPONSE', ({ customer, body }) => {
  const { answers } = read(body, { answers: listOf(record) });
  customer.pollAnswers = [...(customer.pollAnswers ?? []), ...answers];
});

// The market at a glance

const tickers = listOf((value) => {
  const { symbol, country } = read(value, { symbol: text, country: text });
  return assetOf(`${symbol}:${country}`).id;
});
const readTickers = (body: unknown) => read({ tickers: body }, { tickers }).tickers;

zentik.get('TOP_MOVERS', ({ world, customer }): TopMover[] =>
  allMovers(
    world,
    AVAILABLE_EXCHANGES[customer.region].map(({ value }) => value),
  ),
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
