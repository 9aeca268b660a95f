import type Big from 'big.js';

import type { TierEnum } from '@/constants/account';
import { COUNTRIES, CURRENCIES, type Currency } from '@/constants/countries';
import { MANAGEMENT_FEES } from '@/constants/fees';
import {
  type DividendOption,
  type GuaranteedTerm,
  GUARANTEED_PORTFOLIO_TYPES,
  type MaturityOptionsEnum,
  type PortfolioReturnOption,
  type PortfolioType,
  SRS_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import type { NudgeType } from '@/constants/wealth';
import { typeFigures, type TypeFigures } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import { total } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { owned } from '@backend/world/customer/ownership';

/** Percent by fund, since a day. */
export interface Mix {
  since: number;
  /** The moment of that day. */
  begunAt: number;
  shares: Record<string, number>;
}

/** What a portfolio was before the customer changed it, until a moment. */
interface Earlier {
  type: PortfolioType;
  risk: number;
  until: number;
}

/** Money that is locked away, between two days. */
export interface Term {
  months: GuaranteedTerm;
  /** Yearly, in percent. */
  rate: number;
  lockedOn: number;
  /** The moment of that day. */
  begunAt: number;
  maturesOn: number;
  /** What the term before it had come to, where this one goes on with it. */
  reinvested?: Big;
}

interface Maturity {
  maturityOption: MaturityOptionsEnum;
  transferToPortfolioId?: number;
  bankId?: number;
}

/** A managed or cash portfolio. What it is worth stands in the ledger. */
export interface ManagedPortfolio {
  id: number;
  /** Id of the customer. */
  owner: string;
  type: PortfolioType;
  /** Carried by a type; its figures go before those of the type. */
  theme?: PortfolioType;
  name: string;
  goal: string;
  /** Downside risk that was chosen, in percent. */
  risk: number;
  /** Other types and risks that it has had, the oldest first. */
  earlier: Earlier[];
  createdAt: number;
  /** What the customer planned when making it, in the portfolio's currency. */
  plan: { once: number; monthly: number; years: number };
  dividendOption: DividendOption;
  returnOption?: PortfolioReturnOption;
  /** The customer's own mixes, the latest last; the others have that of their type. */
  mixes: Mix[];
  childTag?: { childId: string; childPortfolioGoal: string; userCustomGoal: string | null };
  /** Only of guaranteed ones: the term that comes next, those so far, and what follows them. */
  months: GuaranteedTerm;
  terms: Term[];
  maturity: Maturity;
  /** How a withdrawal during the term wants to be paid out at its end. No amount = everything. */
  maturityPayment?: { amount?: Big; currency: Currency; isMade?: boolean };
  /** The trades that follow the latest change of the mix. */
  rebalancing?: { startsAt: number; endsAt: number };
  /** Of a partner's fund. */
  template?: string;
  nudges?: NudgeType[];
  isWithdrawalBlocked?: boolean;
  /** Its dividends stay in it, whatever it is worth. */
  isPayoutBarred?: boolean;
  /** Its prices swing enough to call for a word of reassurance. */
  isVolatile?: boolean;
  /** The values of the past days haven't been worked out. */
  isHistoryMissing?: boolean;
  /** Its card doesn't open. */
  areDetailsClosed?: boolean;
  /** Deleted before it was ever funded. */
  hidden?: boolean;
  /** Movements whose banner has been seen. */
  seenMovements: number[];
}

const portfolios = part(() => new Map<number, ManagedPortfolio>());

export const portfoliosOf = (world: World, { id }: Customer): ManagedPortfolio[] =>
  [...portfolios(world).values()].filter(({ owner, hidden }) => owner === id && !hidden);

owned((world, customer) => portfoliosOf(world, customer).map(({ id }) => id));

export const findPortfolio = (world: World, id: number) => portfolios(world).get(id);

/** `addPortfolio` makes it, with all that belongs to one. */
export const keepPortfolio = (world: World, portfolio: ManagedPortfolio) =>
  void portfolios(world).set(portfolio.id, portfolio);

export const isGuaranteed = ({ type }: Pick<ManagedPortfolio, 'type'>) =>
  GUARANTEED_PORTFOLIO_TYPES.includes(type);
export const isSrs = ({ type }: Pick<ManagedPortfolio, 'type'>) =>
  SRS_PORTFOLIO_TYPES.includes(type);

/** Money of the retirement scheme only goes to accounts of the scheme, other money to the others. */
export const fundSourceOf = (portfolio: Pick<ManagedPortfolio, 'type'>) =>
  isSrs(portfolio) ? 'SRS' : 'CASH';

export function figuresOf({ type, theme }: Pick<ManagedPortfolio, 'type' | 'theme'>): TypeFigures {
  const figures = (theme && typeFigures[theme]) ?? typeFigures[type];
  if (!figures) throw new Refusal(0, 'We don’t offer this portfolio.');
  return figures;
}

/** What managing it costs, in percent a year. */
export const feeOf = (tier: TierEnum, { feeKind }: TypeFigures) =>
  feeKind ? MANAGEMENT_FEES[tier][feeKind] : 0;

/** What is left of a year's growth after our fee, with what comes back of the funds' own. */
export const afterFees = (growth: number, tier: TierEnum, figures: TypeFigures) =>
  total([growth, figures.rebate]).minus(feeOf(tier, figures)).toNumber();

/** Percent by fund. A risk between two levels has the mix of the lower one. */
export const mixAt = ({ mix, mixByRisk }: TypeFigures, risk: number) =>
  [...(mixByRisk ?? [])].findLast(([level], index) => index === 0 || level <= risk)?.[1] ?? mix;

/** The mix of a portfolio: the customer's own, or that of its type. */
export const mixOf = (portfolio: ManagedPortfolio): Record<string, number> =>
  portfolio.mixes.at(-1)?.shares ?? mixAt(figuresOf(portfolio), portfolio.risk);

/** Which type and risk it had at a moment. */
export const choiceOn = ({ type, risk, earlier }: ManagedPortfolio, time: number) =>
  earlier.find(({ until }) => time < until) ?? { type, risk };

/** The mix that it had at a moment. */
export function mixOn(portfolio: ManagedPortfolio, time: number): Record<string, number> {
  const own = portfolio.mixes.findLast(({ begunAt }) => begunAt <= time);
  const { type, risk } = choiceOn(portfolio, time);
  return own?.shares ?? mixAt(figuresOf({ type, theme: portfolio.theme }), risk);
}

/** The retirement scheme's bank keeps one holding of each type for a customer. */
export const isSrsTypeTaken = (world: World, customer: Customer, type: PortfolioType) =>
  isSrs({ type }) && portfoliosOf(world, customer).some((one) => one.type === type);

export const currencyOf = (portfolio: Pick<ManagedPortfolio, 'type' | 'theme'>): Currency =>
  figuresOf(portfolio).currency;

/** In which the customer's portfolios are added up. */
export const accountCurrency = ({ region }: Customer): Currency =>
  region === COUNTRIES.HK ? CURRENCIES.HKD : CURRENCIES.SGD;

/** Customers quote it when they pay money in. */
export const referenceOf = ({ id }: ManagedPortfolio) => `OV${id}`;
