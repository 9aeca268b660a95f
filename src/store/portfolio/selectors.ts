/*
 * Answers the app's questions about the customer's portfolios: which exist, where money can come
 * from, where it can go, and what the screens list. Most answers start from the flat portfolio
 * list and narrow it with small shared predicates on status, type and lock-in, combined with the
 * region's configuration tables and, for transfers, the brokerage's list. Selectors that build new
 * arrays or objects for screens mostly go through createSelector, so their results keep their
 * identity while their inputs do; the plain ones read a field, or reduce to a flag or a count.
 */
import { createSelector } from '@reduxjs/toolkit';

import { COUNTRIES, type Country } from '@/constants/countries';
import { MetaFlags, type PortfolioSwitches } from '@/constants/flags';
import {
  FLEXI_PORTFOLIO_TYPES_HK,
  GUARANTEED_PORTFOLIO_TYPES_HK,
  GuaranteedPortfolioStates,
  PORTFOLIO_TYPES,
  type PortfolioType,
} from '@/constants/portfolios';
import { NudgeType } from '@/constants/wealth';
import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import { COUNTRY_CONFIG, COUNTRY_CONSTANTS } from '@/localisation/regions';
import { startTexts } from '@/localisation/singapore';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { RootState } from '@/store/rootReducer';
import { selectWealthTransferablePortfolios } from '@/store/trade-user/selectors';
import type { TransferablePortfolio } from '@/store/trade-user/slice';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';
import { selectAccountConfigFeature, selectTransferInProcess } from '@/store/user/selectors';
import {
  getIsAIPortfolio,
  getIsDadoriVadiPortfolio,
  getIsGuaranteedPortfolio,
  getIsIncomePortfolio,
  getIsSRSPortfolio,
  getIsUnderWay,
} from '@/utils/portfolios';

import { FundSource, PortfolioStatusEnum } from './constants';
import type { Portfolio, PortfolioNudge } from './records';
import type { PortfolioId, Withdrawal } from './slice';
import { getTermState } from './term';
import { parseTransactions, takeTransactions } from './transactions';

const { ACTIVE, INACTIVE, DORMANT } = PortfolioStatusEnum;
/**
 * Shared empty values for selectors that find nothing. A fresh literal on every call would look
 * like a change to whoever compares results by reference, and nobody may mutate these.
 */
const NO_PORTFOLIOS: Portfolio[] = [];
const NO_NUDGES: PortfolioNudge[] = [];
const NO_WITHDRAWAL: Withdrawal = {};
const NO_AMOUNTS: Record<string, number> = {};

/**
 * Input selector that hands the id argument on to a memoised selector.
 */
const selectId = (_: RootState, portfolioId: PortfolioId | null | undefined) => portfolioId;

// What the store holds

export const getPortfolios = (state: RootState) => state.portfolioReducer.portfolios;
/**
 * Ids from routes may be text, so '1' finds portfolio 1. An undefined id turns into NaN, which
 * equals nothing, and the result is undefined.
 */
export const getPortfolio = (state: RootState, portfolioId: PortfolioId | null | undefined) =>
  getPortfolios(state).find(({ id }) => id === Number(portfolioId));
/** How many portfolios had a name before this one, or before one that is still to be made. */
export const countNamesakes = (state: RootState, name?: string, id?: number | null) =>
  getPortfolios(state).filter((one) => one.name === name && one.id < (id ?? Infinity)).length;
export const getFirstPortfolio = (state: RootState) => getPortfolios(state)[0];
export const getGroupedPortfolios = (state: RootState) => state.portfolioReducer.groupedPortfolios;
/**
 * Reads as false until something has been recorded for this portfolio, so false doesn't mean that
 * a fetch has finished.
 */
export const selectIsPortfolioFetching = (state: RootState, portfolioId: PortfolioId) =>
  state.portfolioReducer.isPortfolioFetching[portfolioId] ?? false;
export const selectIsPortfolioDetailsFetched = (state: RootState, portfolioId: PortfolioId) =>
  state.portfolioReducer.isPortfolioDetailsFetched[portfolioId] ?? false;
export const selectPortfolioFetchFailure = (state: RootState, portfolioId: PortfolioId) =>
  state.portfolioReducer.portfolioFetchFailures[portfolioId];
export const selectRebalancingComposition = (
  state: RootState,
  portfolioId: PortfolioId,
  date: string,
) => state.portfolioReducer.rebalancingComposition[portfolioId]?.[date];
export const selectPortfolioDividends = (state: RootState) => state.portfolioReducer.dividends;
export const selectAccountNudges = (state: RootState) => state.portfolioReducer.nudges;
export const selectDepositBankDetails = (state: RootState) =>
  state.portfolioReducer.depositBankDetails;
export const getUserBasketData = (state: RootState) => state.portfolioReducer.basketData;
export const selectHiddenTransitBannerIds = (state: RootState) =>
  state.portfolioReducer.hiddenTransitBannerIds;
/** For the term that has ended last. */
export const selectIsMaturityPopupHandled = (state: RootState, portfolioId: PortfolioId) => {
  // What is recorded is the end date acted on, not a flag. After 2026-05-04 is handled, a new term
  // ending 2026-08-04 no longer matches, and the pop-up is due again. The fallback text keeps a
  // missing date from equalling a missing record, as undefined would equal undefined.
  const end = getPortfolio(state, portfolioId)?.guaranteedPortfolioDetails?.maturityDate ?? '';
  return state.portfolioReducer.handledMaturityPopups[portfolioId] === end;
};
export const getWithdrawalReasonData = (state: RootState, portfolioId: PortfolioId) =>
  state.portfolioReducer.withdrawals[portfolioId] ?? NO_WITHDRAWAL;
/** @public */
export const selectWithdrawableAmounts = (state: RootState, portfolioId: PortfolioId) =>
  getPortfolio(state, portfolioId)?.withdrawableAmounts ?? NO_AMOUNTS;
/**
 * Memoised because it builds an object: callers get the same one until the portfolio itself is
 * replaced.
 */
export const getFutureValueDataAndCurrency = createSelector([getPortfolio], (portfolio) => ({
  futureValueData: portfolio?.futureValueData,
  currency: portfolio?.currency,
}));

/** The last day of its term has begun: it ends at some hour, and the money then waits for the customer. */
const isEnding = (portfolio: Portfolio) => {
  // The dates are compared as text, which is right only while both are written year first with
  // padded parts, like 2026-05-04. The answer also depends on today's date, so memoising it on the
  // state alone would keep yesterday's answer after midnight.
  const { maturityDate } = portfolio.guaranteedPortfolioDetails ?? {};
  return (
    Boolean(maturityDate && maturityDate <= getNow().format(DATE_FORMAT_BACKEND)) &&
    getIsLockedIn(portfolio)
  );
};

/** The list of a portfolio leaves out what has no amount yet, and has nothing of the brokerage or a transfer plan. */
export const selectIsMoneyUnderWay = (state: RootState) =>
  selectTransferInProcess(state) ||
  getPortfolios(state).some(
    (portfolio) =>
      portfolio.isTransferInProgress ||
      // The money is there, and its rate will be in a moment.
      Boolean(portfolio.guaranteedPortfolioDetails?.lockInDisabledMessage) ||
      isEnding(portfolio) ||
      portfolio.fundsInTransit?.some(({ currentState }) => getIsUnderWay(currentState)),
  );

// Which portfolios the customer has

const isHeld = ({ status }: Portfolio) => status !== DORMANT;
/**
 * Narrower than isHeld, which lets through any status but dormant; here a status other than these
 * two fails.
 */
const isOpen = ({ status }: Portfolio) => status === ACTIVE || status === INACTIVE;
/** Money can move only before a guaranteed term has begun. */
const isReady = ({ type, status }: Portfolio) =>
  status === (getIsGuaranteedPortfolio(type) ? INACTIVE : ACTIVE);
/** The money stays until the end of its term: a withdrawal waits for that day, and no more comes to it. */
export const getIsLockedIn = (portfolio: Portfolio) =>
  getIsGuaranteedPortfolio(portfolio.type) &&
  getTermState(portfolio) === GuaranteedPortfolioStates.LOCKED_IN;
/**
 * Takes the list as plain strings, so that a portfolio's type can be looked up in a list of
 * narrower literal types without a cast at each call.
 */
const isOneOf = (types: readonly string[], type: string) => types.includes(type);

/**
 * The cast admits types that the region's table doesn't have; the result is then undefined, and
 * callers must allow for it.
 */
const configOf = (country: Country, type: string): PortfolioSwitches | undefined =>
  (COUNTRY_CONFIG[country] as Partial<Record<string, PortfolioSwitches>>)[type];

/**
 * Reads the grouped portfolios rather than the flat list, so it follows whatever last filled those
 * groups. Active ones come before inactive ones, and an absent group or bucket counts as empty.
 * The array is new on each call, which is why the selectors below reduce it to a boolean.
 */
const getOpenPortfoliosOfGroup = (state: RootState, group: 'investments' | 'plova' | 'income') => {
  const buckets = getGroupedPortfolios(state)[group]?.allPortfolios;
  return [...(buckets?.[ACTIVE]?.portfolios ?? []), ...(buckets?.[INACTIVE]?.portfolios ?? [])];
};
export const getHasPlovaPortfolio = (state: RootState) =>
  getOpenPortfoliosOfGroup(state, 'plova').length > 0;
/**
 * The length check matters: every() is true for an empty list, so a customer without such
 * portfolios would otherwise seem to have nothing but terms.
 */
export const selectHasOnlyTerms = (state: RootState) => {
  const portfolios = getOpenPortfoliosOfGroup(state, 'plova');
  return portfolios.length > 0 && portfolios.every(({ type }) => getIsGuaranteedPortfolio(type));
};
export const getHasInvestmentsPortfolio = (state: RootState) =>
  getOpenPortfoliosOfGroup(state, 'investments').length > 0;
export const getHasRendoPortfolio = (state: RootState) =>
  getOpenPortfoliosOfGroup(state, 'income').length > 0;
/** @public */
export const getHasPlovaGuaranteedPortfolio = (state: RootState) =>
  getOpenPortfoliosOfGroup(state, 'plova').some(({ type }) => getIsGuaranteedPortfolio(type));

/** The server's word for the whole account, whichever region asks. */
export const getHasInvestmentPortfolio = (state: RootState) =>
  state.portfolioReducer.hasInvestmentPortfolio;

/**
 * Keeps the order of the store's list, on which selectFirstLivePortfolio relies when it takes the
 * first. A type missing from the country's table isn't an investment here.
 */
export const getActiveInvestmentPortfolios = createSelector(
  [getPortfolios, (_: RootState, country: Country) => country],
  (portfolios, country) =>
    portfolios.filter(
      ({ type, status }) => status === ACTIVE && configOf(country, type)?.isInvestmentPortfolio,
    ),
);

/**
 * PLOVA_USD depends on the region's configuration here, whereas getTransferPortfolios asks a
 * feature of the customer's account instead. A change to one doesn't reach the other.
 */
const plovaTypesOf = (country: Country): readonly string[] => [
  PORTFOLIO_TYPES.CASH,
  ...(COUNTRY_CONFIG[country].isTransferToPlovaUsdAllowed ? [PORTFOLIO_TYPES.PLOVA_USD] : []),
  PORTFOLIO_TYPES.PLOVA_HK_USD,
];
export const getPlovaTransferPortfolios = createSelector(
  [getPortfolios, selectAppCountry],
  (portfolios, country) =>
    portfolios.filter(
      (portfolio) => isHeld(portfolio) && isOneOf(plovaTypesOf(country), portfolio.type),
    ),
);
/** @public */
export const havePlovaPortfolio = (state: RootState) =>
  getPlovaTransferPortfolios(state).some(({ id }) => id);

/** Of the first guaranteed portfolio whose rate waits for the customer */
export const selectPlovaGuaranteedLockInNudge = (state: RootState) =>
  getPortfolios(state).find(
    (portfolio) => isOpen(portfolio) && portfolio.guaranteedPortfolioDetails?.lockInCtaInfo,
  )?.guaranteedPortfolioDetails?.lockInCtaInfo;

// Where money can come from

export const getTransferablePortfolios = createSelector([getPortfolios], (portfolios) =>
  portfolios.filter((portfolio) => portfolio.id && isReady(portfolio)),
);
/**
 * Gives a number, not a boolean: 0 when no portfolio is ready.
 */
export const areActivePortfoliosAvailable = (state: RootState) =>
  getTransferablePortfolios(state).length;
export const areActiveDrawablePrtfAvailable = (state: RootState) =>
  getTransferablePortfolios(state).filter(({ isWithdrawalBlocked }) => !isWithdrawalBlocked).length;
/**
 * Starts from the whole list, not from getTransferablePortfolios, so the rules differ: an inactive
 * portfolio that isn't guaranteed counts here but isn't ready there. Guaranteed ones still count
 * only while inactive, before their term. The id is converted, so a text id leaves out its own
 * portfolio too.
 */
export const numDrawablePrtfAvailableExceptSelf = (state: RootState, portfolioId: PortfolioId) =>
  getPortfolios(state).filter(
    (portfolio) =>
      portfolio.id !== Number(portfolioId) &&
      !portfolio.isWithdrawalBlocked &&
      (getIsGuaranteedPortfolio(portfolio.type)
        ? portfolio.status === INACTIVE
        : isHeld(portfolio)),
  ).length;

/**
 * The region's constants decide which types can feed a recurring transfer. Inactive portfolios
 * stay in; dormant and blocked ones drop out.
 */
export const getDrawalablePlovaPortfolio = createSelector(
  [getPortfolios, selectAppCountry],
  (portfolios, country) =>
    portfolios.filter(
      (portfolio) =>
        isHeld(portfolio) &&
        isOneOf(COUNTRY_CONSTANTS[country].RECURRING_TRANSFER_SOURCES, portfolio.type) &&
        !portfolio.isWithdrawalBlocked,
    ),
);
/** @public */
export const isDrawalablePlovaPortfolio = (state: RootState) =>
  getDrawalablePlovaPortfolio(state).length > 0;

/**
 * Needs a region with recurring sources and at least one saved portfolio that isn't itself of a
 * source type. Where cash is a source and the customer has nothing but cash, there is nowhere for
 * the money to go, and the answer is false.
 */
export function showRecurringTransferCard(state: RootState) {
  const sources = COUNTRY_CONSTANTS[selectAppCountry(state)].RECURRING_TRANSFER_SOURCES;
  return (
    sources.length > 0 && getPortfolios(state).some(({ id, type }) => id && !isOneOf(sources, type))
  );
}

// Where money can go

/** Accredited investors' portfolios take only what the brokerage says they can. */
const isTransferToAIPortfolioAllowed = (
  transferable: readonly TransferablePortfolio[] | null,
  { id, type }: Portfolio,
) =>
  !getIsAIPortfolio(type) || Boolean(transferable?.some(({ portfolioId }) => portfolioId === id));

/** Types that the region's table lacks take part in no transfer. */
const isAllowedFrom = (country: Country, sourceType: string, { type, status }: Portfolio) => {
  // The table is read from the source's type to the target's type to the target's status. A gap at
  // any of these levels ends as false, so a new type can't receive transfers until the table names
  // it.
  const allowed: Partial<Record<string, Partial<Record<string, boolean>>>> | undefined = configOf(
    country,
    sourceType,
  )?.isTransferAllowed;
  return Boolean(allowed?.[type]?.[status]);
};

/** Nothing where the region doesn't limit transfers by their source. */
export function getTransferablePortfoliosCount(
  state: RootState,
  sourceType?: string,
): number | undefined {
  const country = selectAppCountry(state);
  const open = getPortfolios(state).filter(
    (portfolio) =>
      portfolio.id && isOpen(portfolio) && !getIsDadoriVadiPortfolio(portfolio.template),
  );
  // With no source there is no row of the table to consult, and the brokerage's list isn't asked
  // either: what remains is PLOVA_USD by region and guaranteed portfolios before their term.
  if (!sourceType)
    return open.filter(
      ({ type, status }) =>
        (type !== PORTFOLIO_TYPES.PLOVA_USD ||
          COUNTRY_CONFIG[country].isTransferToPlovaUsdAllowed) &&
        (!getIsGuaranteedPortfolio(type) || status === INACTIVE),
    ).length;

  // Only the source's type is known, not which portfolio it is, so the source itself is counted
  // when its type may send to its own type and status.
  const transferable = selectWealthTransferablePortfolios(state);
  const count = open.filter(
    (portfolio) =>
      isAllowedFrom(country, sourceType, portfolio) &&
      isTransferToAIPortfolioAllowed(transferable, portfolio),
  ).length;
  // Undefined for the other regions is not the same as 0: it says that there is no count to go by,
  // while 0 says that no partner was found.
  if (country === COUNTRIES.SG) return count;
  if (country !== COUNTRIES.HK) return undefined;
  const isPlova = isOneOf(
    [...FLEXI_PORTFOLIO_TYPES_HK, ...GUARANTEED_PORTFOLIO_TYPES_HK],
    sourceType,
  );
  // Two allowed portfolios give 3 from PLOVA_HK_USD but 2 from CORE_GROWTH_HK, so in Hong Kong
  // this number can exceed the portfolios matched.
  return isPlova ? count + 1 : count;
}

/**
 * Leaving out the last argument includes guaranteed portfolios. The id is an input as it was
 * passed, so '1' and 1 are different inputs that lead to the same portfolios.
 */
export const getTransferPortfolios = createSelector(
  [
    getPortfolios,
    selectAppCountry,
    selectWealthTransferablePortfolios,
    (state: RootState) =>
      selectAccountConfigFeature(state, MetaFlags.PLOVA_FLEXI_USD_INTERNAL_TRANSFER),
    selectId,
    (_state: RootState, _sourceId: PortfolioId | null | undefined, includeGuaranteed = true) =>
      includeGuaranteed,
  ],
  (portfolios, country, transferable, isPlovaUsdAllowed, sourceId, includeGuaranteed) => {
    // The check comes before the conversion because Number(null) is 0, which would be looked up as
    // if it were an id.
    const source = sourceId && portfolios.find(({ id }) => id === Number(sourceId));
    if (!source) return NO_PORTFOLIOS;
    // Every condition must hold. The source is excluded by reference, which works because it was
    // found in this same array. The status is tested both by isOpen and by the region's table, so
    // opening a status in the table alone isn't enough.
    return portfolios.filter(
      (portfolio) =>
        portfolio !== source &&
        isOpen(portfolio) &&
        (!getIsGuaranteedPortfolio(portfolio.type) ||
          (includeGuaranteed && portfolio.status === INACTIVE)) &&
        !getIsDadoriVadiPortfolio(portfolio.template) &&
        !getIsSRSPortfolio(portfolio.type) &&
        (portfolio.type !== PORTFOLIO_TYPES.PLOVA_USD || isPlovaUsdAllowed) &&
        isAllowedFrom(country, source.type, portfolio) &&
        isTransferToAIPortfolioAllowed(transferable, portfolio),
    );
  },
);

// What the screens list

export type HomepageCard = Portfolio | { isAllPortfolio: true } | { crossSell: string };

/**
 * The active count comes from the aggregated details, not from the list. Until those are there it
 * defaults to 0, and the card for all portfolios stays away.
 */
const selectHomepageCards = createSelector(
  [
    getPortfolios,
    (state: RootState) => state.portfolioReducer.aggregatedPortfolioDetails?.portfoliosCount.active,
    (_: RootState, country: Country) => country,
  ],
  (portfolios, activeCount = 0, country): HomepageCard[] => {
    const held = portfolios.filter(isHeld);
    // REITS100 is entered as REITS, so holding either kind takes REITS out of the offers. This
    // changes only the set; the portfolio's own card keeps its type.
    const types = new Set(
      held.map(({ type }) => (type === PORTFOLIO_TYPES.REITS100 ? PORTFOLIO_TYPES.REITS : type)),
    );
    // The order is the order on the screen: the summary, what the customer holds, then offers of
    // types not held. One active portfolio gives no summary, two do.
    return [
      ...(activeCount > 1 ? [{ isAllPortfolio: true as const }] : []),
      ...held,
      ...COUNTRY_CONSTANTS[country].CROSS_SELL_ELIGIBLE_PORTFOLIOS.filter(
        (type) => !types.has(type),
      ).map((crossSell) => ({ crossSell })),
    ];
  },
);
/**
 * Each call makes a new function, but they all go through the one memoised selector above, so the
 * list itself isn't rebuilt for that.
 */
export const getHomepageCardList = (country: Country) => (state: RootState) =>
  selectHomepageCards(state, country);

/**
 * Those that money can go to, for every form and button that shares it out. What was emptied isn't one of them: it opens
 * again only when the customer adds funds to it by name.
 */
export const getReceivingPortfolios = createSelector(
  [getPortfolios, getIsKycFlowCompleted],
  (portfolios, isKycCompleted) =>
    portfolios.filter(
      (portfolio) => (!isKycCompleted || isOpen(portfolio)) && !getIsLockedIn(portfolio),
    ),
);

/**
 * The caller supplies the table, so the same grouping serves any set of rules that names
 * withdrawal currencies by type.
 */
type WithdrawalTable = Partial<Record<PortfolioType, { WITHDRAWAL_CURRENCIES: readonly string[] }>>;

/** The same, by the currencies in which they take it. */
export const getPortfoliosByCurrency = createSelector(
  [
    getReceivingPortfolios,
    (state: RootState) => state.initReducer.portfolioNameAndIconByType,
    (_: RootState, currencies: readonly string[]) => currencies,
    (_state: RootState, _currencies: readonly string[], table: WithdrawalTable) => table,
  ],
  (portfolios, namesAndIcons, currencies, table) => {
    // These are copies with an icon added, so compare them with the store's portfolios by id and
    // not by reference. A theme goes before the type when choosing the icon, and an unknown name
    // leaves it undefined.
    const withIcons = portfolios.map((portfolio) => ({
      ...portfolio,
      icon: namesAndIcons[portfolio.theme || portfolio.type]?.icon,
    }));
    // Every requested currency gets a key, with an empty list if nothing takes it. A portfolio
    // appears under each currency its type lists, and a type missing from the table appears under
    // none. Pass the currencies and the table as constants: literals written in the call are new
    // inputs each time and defeat the memoising.
    return Object.fromEntries(
      currencies.map((currency) => [
        currency,
        withIcons.filter(({ type }) =>
          table[type as PortfolioType]?.WITHDRAWAL_CURRENCIES.includes(currency),
        ),
      ]),
    );
  },
);

/**
 * Narrows the input to the transactions, so that a change to another field of the portfolio
 * doesn't cause them to be parsed again.
 */
const selectGroupedTransactions = (state: RootState, portfolioId: PortfolioId) =>
  getPortfolio(state, portfolioId)?.groupedTransactions;

export const selectPortfolioTransactions = createSelector(
  [selectGroupedTransactions],
  parseTransactions,
);
/**
 * The limit counts transactions, not days. With days of 2, 2 and 5 rows, the default 3 gives the
 * first day whole and one row of the second, each still under its date.
 */
export const getSlicedTransactions = createSelector(
  [
    selectPortfolioTransactions,
    (_state: RootState, _portfolioId: PortfolioId, limit: number = 3) => limit,
  ],
  takeTransactions,
);
/**
 * Searches all the parsed transactions, not the shortened list, and requires both the date and the
 * id to match. The result is undefined when nothing does.
 */
export const selectPortfolioTransactionDetailsByIdAndDate = (
  state: RootState,
  portfolioId: PortfolioId,
  transactionDate: string,
  transactionId: string,
) =>
  selectPortfolioTransactions(state, portfolioId)
    .flatMap(({ data }) => data)
    .find(
      ({ date, transaction_id }) => date === transactionDate && transaction_id === transactionId,
    );

/** The text is the same in every language. */
const topUpNudge = (): PortfolioNudge => ({
  nudgeType: NudgeType.ALERT,
  nudgeSubTitle: startTexts.portfolio.topup_nudge_card.nudge_text,
  nudgeMeta: { isLocalNudge: true, type: NudgeType.TOPUP },
});

/**
 * Memoised on the portfolio, because adding the local nudge makes a new array that would otherwise
 * differ on every call.
 */
export const selectPortfolioNativeNudge = createSelector([getPortfolio], (portfolio) => {
  const nudges = portfolio?.nativeNudges ?? NO_NUDGES;
  // Compared with false on purpose: undefined means that eligibility isn't known, and no top-up is
  // asked for then. Passing that comparison also proves that the portfolio exists, so the next
  // line can read it without a check.
  const isTopupNeeded =
    getIsIncomePortfolio(portfolio?.type) &&
    portfolio?.eligibilityForCashPayout?.isEligibleForPayout === false &&
    portfolio.fundSource !== FundSource.SRS;
  // The local nudge goes last, into a copy. Pushing it would alter the store's own array or the
  // shared empty one.
  return isTopupNeeded ? [...nudges, topUpNudge()] : nudges;
});
