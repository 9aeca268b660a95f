import Big from 'big.js';

import { CURRENCIES } from '@/constants/countries';
import {
  CUSTOM_PORTFOLIO_TYPES,
  DADORI_VADI_TEMPLATE,
  PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import { NudgeType } from '@/constants/wealth';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import type { Movement, MovementDraft, MovementState } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { type Course, send } from '@backend/world/funding/transit';
import { addPortfolio } from '@backend/world/managed/adding';
import { groupOf } from '@backend/world/managed/groups';
import {
  accountCurrency,
  currencyOf,
  figuresOf,
  isGuaranteed,
  isSrs,
  type ManagedPortfolio,
  portfoliosOf,
} from '@backend/world/managed/portfolios';
import { statusOf } from '@backend/world/managed/status';
import { potOf } from '@backend/world/managed/trading';
import { DAY } from '@backend/world/market/hours';

import type { Situation } from '.';

type Test = (portfolio: ManagedPortfolio) => boolean;

const isFlexible: Test = (portfolio) => !isGuaranteed(portfolio) && !isSrs(portfolio);
const isCash: Test = (portfolio) => groupOf(portfolio) === 'plova';
const isIncome: Test = (portfolio) => figuresOf(portfolio).payout?.everyMonths === 1;
const isCustom: Test = ({ type, theme }) => CUSTOM_PORTFOLIO_TYPES.includes(type) && !theme;

/** The customer's active portfolios of a kind, invested ones before cash. */
function activeOf(world: World, customer: Customer, test = isFlexible) {
  openEstate(world, customer);
  const [first, ...others] = portfoliosOf(world, customer)
    .filter((one) => test(one) && statusOf(world, one) === 'active')
    .toSorted((one, other) => Number(isCash(one)) - Number(isCash(other)) || one.id - other.id);
  if (!first) throw new Refusal(0, `${customer.id} has no portfolio for this situation.`);
  return [first, ...others] as const;
}

const first =
  (change: Partial<ManagedPortfolio>, test?: Test): Situation =>
  (world, customer) =>
    void Object.assign(activeOf(world, customer, test)[0], change);

const each =
  (change: Partial<ManagedPortfolio>, test: Test): Situation =>
  (world, customer) =>
    activeOf(world, customer, test).forEach((portfolio) => Object.assign(portfolio, change));

const STATES = ['received', 'grouped', 'processing', 'completed'] as const;

/** Is in that state at once, and stays in it for a while. */
const heldIn = (state: (typeof STATES)[number], time = DAY): Course =>
  STATES.slice(STATES.indexOf(state)).map((one, index): [MovementState, number] => [
    one,
    [0, time][index] ?? durations.transferState,
  ]);

const money = (portfolio: ManagedPortfolio, amount = 500) => ({
  owner: portfolio.owner,
  amount: new Big(amount),
  currency: currencyOf(portfolio),
});

const depositInto = (portfolio: ManagedPortfolio): MovementDraft => ({
  ...money(portfolio),
  kind: 'deposit',
  from: 'outside',
  to: potOf(portfolio),
  method: isSrs(portfolio) ? 'SRS_TRANSFER' : 'FAST_GIRO',
});

const withdrawal =
  (course: Course, trouble?: Movement['trouble']): Situation =>
  (world, customer) => {
    const [portfolio] = activeOf(world, customer);
    const way = { kind: 'withdrawal', from: potOf(portfolio), to: 'outside' } as const;
    send(world, { ...money(portfolio), ...way, trouble }, course);
  };

const deposit =
  (course: Course): Situation =>
  (world, customer) =>
    void send(world, depositInto(activeOf(world, customer)[0]), course);

const convertedDeposit: Situation = (world, customer) => {
  const draft = depositInto(activeOf(world, customer)[0]);
  const home = accountCurrency(customer);
  const currency = draft.currency === home ? CURRENCIES.USD : home;
  send(world, { ...draft, currency }, heldIn('completed'));
};

const srsDeposit =
  (course: Course): Situation =>
  (world, customer) => {
    openEstate(world, customer);
    const portfolio =
      portfoliosOf(world, customer).find(isSrs) ??
      addPortfolio(world, customer, { type: PORTFOLIO_TYPES.SRS_GLOBALE100, name: 'Pension' });
    send(world, depositInto(portfolio), course);
  };

const transfer: Situation = (world, customer) => {
  const [source, target] = activeOf(world, customer);
  if (!target) throw new Refusal(0, `${customer.id} has only one portfolio.`);
  const way = { kind: 'transfer', from: potOf(source), to: potOf(target) } as const;
  send(world, { ...money(source), ...way }, heldIn('received'));
};

const dividendsMovedIn: Situation = (world, customer) => {
  const [source] = activeOf(world, customer, isIncome);
  const [target] = activeOf(world, customer, (one) => isFlexible(one) && one !== source);
  const way = { kind: 'transfer', from: potOf(source), to: potOf(target) } as const;
  send(world, { ...money(source, 42.5), ...way, isDividend: true }, heldIn('completed'));
};

const rebalancing =
  (startsIn: number): Situation =>
  (world, customer) => {
    const startsAt = world.clock.now() + startsIn;
    activeOf(world, customer, isCustom)[0].rebalancing = { startsAt, endsAt: startsAt + DAY };
  };

export const portfolio = {
  'withdrawal received': withdrawal(heldIn('received')),
  'withdrawal about to freeze': withdrawal([
    ['received', 0],
    ['grouped', durations.withdrawal],
    ['completed', DAY],
  ]),
  'withdrawal frozen': withdrawal(heldIn('grouped')),
  'withdrawal delayed': withdrawal(heldIn('grouped'), 'delayed'),
  'withdrawal processing': withdrawal(heldIn('processing')),
  'withdrawal payment failed': withdrawal(heldIn('processing'), 'payment failed'),
  'withdrawal completed': withdrawal(heldIn('completed')),
  'transfer under way': transfer,
  'dividends moved in': dividendsMovedIn,
  'deposit received': deposit(heldIn('received')),
  'deposit being invested': deposit(heldIn('grouped')),
  'converted deposit': convertedDeposit,
  'SRS deposit received': srsDeposit(heldIn('received')),
  'SRS deposit realised': srsDeposit(heldIn('grouped')),
  'rebalancing requested': rebalancing(DAY),
  'rebalancing under way': rebalancing(0),
  'nudge: rebalance': first({ nudges: [NudgeType.REBALANCE] }),
  'nudge: info': first({ nudges: [NudgeType.INFO] }),
  'nudge: question': first({ nudges: [NudgeType.QUESTION] }),
  'nudge: alert': first({ nudges: [NudgeType.ALERT] }),
  'nudge: top-up': first({ nudges: [NudgeType.TOPUP] }),
  'all nudges': first({ nudges: Object.values(NudgeType) }),
  'no history': first({ isHistoryMissing: true }),
  'card not clickable': first({ areDetailsClosed: true }),
  'partner fund': first({ template: DADORI_VADI_TEMPLATE }, isIncome),
  'volatility banner': each({ isVolatile: true }, isIncome),
  'dividends reinvested': each(
    { dividendOption: 'REINVEST' },
    (one) => figuresOf(one).payout !== undefined,
  ),
  'not eligible for payout': each(
    { isPayoutBarred: true },
    (one) => figuresOf(one).payout !== undefined,
  ),
} satisfies Record<string, Situation>;
