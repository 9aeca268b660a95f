import type { Currency } from '@/constants/countries';
import { inDollars } from '@backend/testing';
import { isOver, startOf } from '@backend/world/core/movements';
import { portfolioDay } from '@backend/world/managed/trading';
import { DAY } from '@backend/world/market/hours';

import type { Life } from './steps';

// oxlint-disable-next-line typescript/no-explicit-any -- What pages are told, compared figure by figure.
type Row = any;

const sum = (rows: readonly Row[], amount: (row: Row) => number) =>
  rows.reduce<number>((all, row) => all + amount(row), 0);
const dollars = (rows: readonly Row[], amount: (row: Row) => number) =>
  sum(rows, (row) => inDollars(amount(row), row.currency as Currency));

const feesOf = ({ platformFees, thirdPartyFeeDetail }: Row) =>
  sum(
    [platformFees, ...Object.values<Row>(thirdPartyFeeDetail).map((one) => one.feeCharged)],
    Number,
  );

/** Compares what the app is told with itself, and with what it was told before. */
export function openBooks({ app, backend, id }: Life) {
  const problems: string[] = [];
  const agree = (what: string, one: number, other: number, tolerance = 0.011) => {
    if (!(Math.abs(one - other) <= tolerance)) problems.push(`${what}: ${one}, not ${other}`);
  };
  const known = new Map<string, number>();
  const stays = (what: string, figure: number, tolerance?: number) => {
    agree(what, figure, known.get(what) ?? figure, tolerance);
    known.set(what, figure);
  };
  const get = async (key: string, path = {}, query = {}): Promise<Row> =>
    (await app(key, undefined, { path, query })).body;
  const { brokeragePortfolioId: portfolioId = '', reportingCurrency } = backend.customer(id);

  /** The prices of portfolios change once a day: until then only fees and rebates change what was earned. */
  async function compareEarnings() {
    const { portfolios } = await get('ACCOUNT_PORTFOLIOS_INFO');
    const { movements } = backend.possessions(id);
    const day = portfolioDay(backend.clock.now());
    for (const { id: number, currency, pnlInception } of portfolios) {
      const pot = `portfolio:${number}`;
      const extra = dollars(
        movements.filter(({ kind }) => kind === 'fee' || kind === 'rebate'),
        ({ from, to, amount }) => (to === pot ? Number(amount) : from === pot ? -amount : 0),
      );
      const earned = inDollars(pnlInception, currency) - extra;
      stays(`What portfolio ${number} has earned by day ${day}, in dollars`, earned, 0.03);
    }
  }

  async function comparePortfolio(number: number) {
    const page = await get('ACCOUNT_PORTFOLIO_DETAILS', { portfolioId: String(number) });
    const { nav, netInvestedAmount, pnlInception, dividendPayout, historicalData } = page;
    const rows: Row[] = Object.values(page.groupedTransactions).flatMap((group) =>
      Object.values(group as object).flat(),
    );
    const paid = sum(rows, ({ type, status, amount }) => {
      if (type.endsWith('_IN') && status === 'Completed') return amount;
      // Units are sold before the money arrives.
      const hasLeft = status === 'Completed' || status === 'Processing transfer';
      return type.endsWith('_OUT') && hasLeft ? -amount : 0;
    });
    agree(`The payments of portfolio ${number}`, paid, netInvestedAmount, 0.021);
    const earned = nav + dividendPayout.total - netInvestedAmount;
    agree(`What portfolio ${number} has earned`, earned, pnlInception);
    for (const day of historicalData.slice(0, -1))
      stays(`Portfolio ${number} on ${day.date}`, day.nav);
  }

  /** Page by page, the latest first. */
  async function readOrders(before = ''): Promise<Row[]> {
    const status = 'EXECUTED,PARTIALLY_EXECUTED,CANCELLED';
    const query = { portfolioId, status, size: '200', ...(before && { lastOrderId: before }) };
    const page: Row[] = await get('FETCH_ORDERS_BY_PAGE', {}, query);
    const last = page.at(-1);
    return last ? [...page, ...(await readOrders(last.id))] : [];
  }

  async function compareBrokerage() {
    const path = { portfolioId };
    const transfers: Row[] = Object.values(await get('TRANSFER_HISTORY', path)).flat();
    const conversions: Row[] = Object.values(await get('CONVERSION_HISTORY', path)).flat();
    const orders = (await readOrders()).filter(({ executedValue }) => executedValue);
    const { cash } = backend.possessions(id);
    for (const currency of ['USD', 'SGD', 'HKD', 'AUD']) {
      const isOwn = (row: Row) => row.currency === currency;
      const moved = sum(transfers.filter(isOwn), (one) => {
        if (['WITHDRAWAL', 'TRANSFER'].includes(one.type)) return -one.value;
        return one.status === 'COMPLETED' ? one.value - (one.tax ?? 0) : 0;
      });
      const exchanged = sum(conversions, (one) => {
        if (one.fromCurrency === currency) return -one.fromAmount;
        return one.toCurrency === currency ? one.toAmount : 0;
      });
      const traded = sum(orders.filter(isOwn), (order) => {
        // A call that is exercised is listed as sold, but its shares are paid for.
        const isCall = /\d{6}C\d{8}$/.test(order.ticker.symbol);
        const pays = order.side === 'BUY' || (order.status === 'EXERCISED' && isCall);
        return (pays ? -1 : 1) * order.executedValue - feesOf(order);
      });
      const known = moved + exchanged + traded;
      agree(`The history of cash in ${currency}`, known, Number(cash[currency] ?? 0));
    }

    const { currentValue, historicalNavs } = await get('HOME_TOP_CARD_DATA', path);
    const { holdings } = await get('FETCH_HOLDINGS', path);
    const { realizedPnL } = await get('FETCH_PORTFOLIO_HOLDINGS_V2', path);
    const income = transfers.filter(({ type }) =>
      ['CASH_DIVIDEND', 'BONUS_IN', 'INTEREST_INCOME'].includes(type),
    );
    const earned =
      dollars(holdings, (one) => one.currentVal - one.cost) +
      dollars(realizedPnL, ({ profit }) => Number(profit)) +
      dollars(income, ({ value, tax = 0 }) => value - tax) -
      dollars(orders, feesOf) -
      sum(
        conversions,
        (one) =>
          inDollars(one.fromAmount, one.fromCurrency) - inDollars(one.toAmount, one.toCurrency),
      );
    const paidIn = historicalNavs.at(-1)?.paidIn ?? 0;
    const shown = inDollars(currentValue - paidIn, reportingCurrency);
    const rounding = 0.03 + 0.006 * (conversions.length + holdings.length);
    agree('What trading has earned, in dollars', shown, earned, rounding);
    for (const { date, value } of historicalNavs.slice(0, -1))
      stays(`The brokerage account on ${date}`, value);
    return inDollars(currentValue, reportingCurrency);
  }

  async function comparePages() {
    const { portfolios } = await get('ACCOUNT_PORTFOLIOS_INFO');
    for (const one of portfolios) await comparePortfolio(one.id);
    const traded = portfolioId ? await compareBrokerage() : 0;
    const moving = backend.possessions(id).movements.filter((one) => !isOver(one));
    for (const one of moving)
      if (backend.clock.now() - startOf(one) > 10 * DAY)
        problems.push(`${one.kind} ${one.id} never arrives`);
    // What has left one place and not reached the other.
    const between = moving.filter(
      ({ hasLeft, from, to }) => hasLeft && from !== 'outside' && to !== 'outside',
    );
    const all =
      dollars(portfolios, ({ nav }) => nav) +
      traded +
      dollars(between, ({ amount }) => Number(amount));
    const { value, currency } = (await get('COMMON_HOMEPAGE')).investments.netWorth.currentWorth;
    agree('The home, in dollars', inDollars(value, currency), all, 0.05);
  }

  return { problems, compareEarnings, comparePages };
}
