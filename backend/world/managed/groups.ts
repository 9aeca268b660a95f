import { INCOME_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import type { PortfolioDividend, ReceivedGroups } from '@/store/portfolio/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { toCents, total } from '@backend/world/core/money';
import { latestOf } from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';
import { arrivingIn } from '@backend/world/funding/arrivals';
import { convert } from '@backend/world/market/forex';
import { dateOf } from '@backend/world/market/hours';

import { dividendsOf } from './income';
import {
  accountCurrency,
  currencyOf,
  figuresOf,
  type ManagedPortfolio,
  portfoliosOf,
} from './portfolios';
import { statusOf } from './status';
import { navOf, portfolioDay, potOf } from './trading';

/** In which group of the dashboard a portfolio stands. */
type Group = 'investments' | 'plova' | 'income';

export function groupOf(portfolio: Pick<ManagedPortfolio, 'type' | 'theme'>): Group {
  if (/GUARANTEED|FLEXI|FIXED/.test(figuresOf(portfolio).category)) return 'plova';
  return INCOME_PORTFOLIO_TYPES_HK.includes(portfolio.type) ? 'income' : 'investments';
}

const titles: Record<Group, [english: string, chinese: string]> = {
  investments: ['Managed portfolios', '全權管理組合'],
  plova: ['Cash management', '現金管理'],
  income: ['Income', '收息'],
};
const statuses = {
  active: ['Active', '已啟動'],
  inactive: ['Inactive', '未啟動'],
  dormant: ['Dormant', '無投資活動'],
} as const satisfies Record<string, [string, string]>;

/** The same portfolios as the dashboards file them: by group, then by status. */
export function groupedPortfolios(
  world: World,
  customer: Customer,
  portfolios: readonly ManagedPortfolio[],
): ReceivedGroups {
  const currency = accountCurrency(customer);
  return (['investments', 'plova', 'income'] as const).flatMap((group) => {
    const members = portfolios.filter((portfolio) => groupOf(portfolio) === group);
    if (members.length === 0) return [];
    const values = members.map((one) =>
      toCents(convert(world, navOf(world, one), currencyOf(one), currency)),
    );
    const pots = members.map(potOf);
    const arriving = arrivingIn(world, customer.id, currency, (pot) =>
      pots.some((one) => one === pot),
    );
    const buckets = (['active', 'inactive', 'dormant'] as const).flatMap((status) => {
      const found = members.filter((one) => statusOf(world, one) === status);
      const [english, chinese] = statuses[status];
      const title = say(customer, english, chinese);
      return found.length > 0
        ? [{ [status]: { title, portfolios: found.map(({ id }) => ({ id })) } }]
        : [];
    });
    return [
      {
        [group]: {
          title: say(customer, ...titles[group]),
          currency,
          aggregatedCurrentAmount: total([...values, arriving]).toNumber(),
          arrivingAmount: arriving.toNumber(),
          allPortfolios: buckets,
        },
      },
    ];
  });
}

/** Over all portfolios, the newest first. */
export const allDividends = (world: World, customer: Customer): PortfolioDividend[] =>
  portfoliosOf(world, customer)
    .flatMap((portfolio) =>
      dividendsOf(world, portfolio).earned.map((one) => ({
        portfolioId: portfolio.id,
        amount: one.amount.toNumber(),
        currency: one.currency,
        date: dateOf(portfolioDay(latestOf(one))),
      })),
    )
    .toSorted((one, other) => (one.date < other.date ? 1 : -1));
