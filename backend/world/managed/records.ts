/*
 * Builds the record that lists show of a managed portfolio, computed anew from the world on each
 * call. The portfolio's status comes from its units and postings, its figures from its past
 * standing, and its message from movements that are still on the way or awaited from a plan. The
 * same list of movements decides the message, the flags of a transfer in progress and, for scheme
 * portfolios, the state of the funding, so these have to be changed together. The helpers return
 * null or undefined where their part doesn't apply.
 */
import { SRSFundingStatus } from '@/constants/portfolios';
import type { ChildData, Portfolio } from '@/store/portfolio/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { history } from '@backend/world/core/ledger';
import { total, written } from '@backend/world/core/money';
import { isAmountKnown, latestOf, type Movement } from '@backend/world/core/movements';
import { findChild } from '@backend/world/customer/children';
import type { Customer } from '@backend/world/customer/customers';
import { awaitedParts, isInPlan } from '@backend/world/funding/plans';
import { isHeld } from '@backend/world/funding/transit';
import { exchanged } from '@backend/world/market/forex';
import { dateOf } from '@backend/world/market/hours';

import { percent } from './catalogue/returns';
import { groupOf } from './groups';
import { isIdle } from './guaranteed';
import { guaranteedRecord } from './guaranteedRecord';
import { dividendsOf } from './income';
import { pnl, standing } from './past';
import {
  accountCurrency,
  currencyOf,
  figuresOf,
  fundSourceOf,
  isGuaranteed,
  isSrs,
  type ManagedPortfolio,
  referenceOf,
} from './portfolios';
import { statusOf, withdrawableOf } from './status';
import { navOf, portfolioDay, portfolioToday, potOf, valuedAt } from './trading';
import { fundsInTransit, incoming } from './transactions';

/** What may be taken out, in each currency that it may be taken out in. */
function withdrawable(world: World, customer: Customer, portfolio: ManagedPortfolio) {
  const own = currencyOf(portfolio);
  // Already lacks what is reserved, and is zero while the portfolio is locked or blocked; each
  // currency below shows this one amount converted, so the entries are alternatives and must not
  // be added up.
  const amount = withdrawableOf(world, portfolio);
  const isFixed = groupOf(portfolio) === 'plova' || isSrs(portfolio);
  // The set drops the second entry when account and portfolio share a currency, so the result then
  // has a single key.
  const currencies = isFixed ? [own] : [...new Set([own, accountCurrency(customer)])];
  return Object.fromEntries(
    currencies.map((currency) => [currency, exchanged(world, amount, own, currency).toNumber()]),
  );
}

function childOf(world: World, { owner, childTag }: ManagedPortfolio): ChildData | null {
  // Without a tag this stays falsy and no child is looked up; a tag whose child can't be found
  // ends in null too.
  const child = childTag && findChild(world, owner, childTag.childId);
  if (!child) return null;
  return {
    childId: child.id,
    childName: child.name,
    dateOfBirth: child.dateOfBirth,
    childDisplayImageUrl: child.displayImageUrl,
    childGoalData: {
      childGoal: childTag.childPortfolioGoal,
      childGoalDescription: childTag.userCustomGoal,
    },
  };
}

/** Money from the retirement scheme waits at the bank until it is released. */
function srsFunding(customer: Customer, movement: Movement | undefined) {
  // Nothing on the way means no funding state at all, rather than a finished one.
  if (!movement) return undefined;
  const { state } = movement;
  const { DEPOSIT_INITIATED, DEPOSIT_RECEIVED, DEPOSIT_REALISED } = SRSFundingStatus;
  // Whatever is neither announced nor received counts as realised, so a new state of movements
  // would end up there too.
  const srsFundingStatus =
    state === 'announced'
      ? DEPOSIT_INITIATED
      : state === 'received'
        ? DEPOSIT_RECEIVED
        : DEPOSIT_REALISED;
  // Looked up by the value of the status, so the keys must be spelled exactly like the values of
  // the enum.
  const message = {
    DEPOSIT_INITIATED: say(customer, 'Deposit initiated', '已提交存款'),
    DEPOSIT_RECEIVED: say(customer, 'Deposit received', '已收到存款'),
    DEPOSIT_REALISED: say(customer, 'Being invested', '正在投資'),
  }[srsFundingStatus];
  const fundingRealisationDate = dateOf(portfolioDay(latestOf(movement)));
  return { message, srsFundingStatus, fundingRealisationDate };
}

/** What the lists show of a portfolio; its details repeat all of it. */
export function portfolioSummary(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): Portfolio {
  const { id, type, theme, name, goal, risk, isWithdrawalBlocked = false } = portfolio;
  const status = statusOf(world, portfolio);
  // May be undefined; the record then shows zero amounts and a growth factor of 1, which means no
  // change.
  const now = standing(world, portfolio);
  const currency = currencyOf(portfolio);
  const onTheWay = incoming(world, portfolio);
  // Movements without a known amount can't be summed, so they are left out of the text but still
  // count in `isMoving`.
  const known = onTheWay.filter(isAmountKnown);
  const held = known.filter((one) => isHeld(world, one));
  const awaited = awaitedParts(world, customer, id);
  // Held money comes first: if one of three movements is held, the message names only that one,
  // since the customer has to act on it. Otherwise it names what is on the way together with the
  // awaited parts of plans.
  const told = held.length > 0 ? held : [...known, ...awaited];
  // As it was sent: what it will be worth here is known once it has been changed.
  const sumIn = (sent: string) =>
    total(told.filter((one) => one.currency === sent).map((one) => one.amount));
  // One sum per currency, in the order in which the currencies first appear: USD 100, HKD 500 and
  // USD 50 become a USD sum of 150, then an HKD sum of 500.
  const amount = [...new Set(told.map((one) => one.currency))]
    .map((sent) => `${sent} ${written(sumIn(sent))}`)
    .join(' + ');
  // The last case is reached when nothing has a known amount, for instance when the only movement
  // on the way has yet to be matched with a sum.
  const message =
    told.length > 0
      ? held.length > 0
        ? say(customer, `${amount} waits for your documents`, `${amount} 待你提交文件後投資`)
        : say(customer, `${amount} on its way`, `${amount} 正在途中`)
      : say(customer, 'Waiting for your deposit', '正在等待你的存款');
  // Counts `onTheWay` and not `told`, so that a movement of unknown amount still shows as a
  // transfer in progress.
  const isMoving = onTheWay.length + awaited.length > 0;
  const today = dateOf(portfolioToday(world));
  const earned = dividendsOf(world, portfolio).earned.map(({ amount }) => amount);

  // Spreading `false` adds nothing, so the closing fields exist only on dormant portfolios. An
  // inactive portfolio can be opened only if it is guaranteed, and none can once its details are
  // closed.
  return {
    id,
    type,
    theme: theme ?? null,
    template: portfolio.template,
    category: figuresOf(portfolio).category,
    status,
    name,
    goalObjective: goal,
    currency,
    baseCurrency: currency,
    fundSource: fundSourceOf(portfolio),
    referenceCode: referenceOf(portfolio),
    nav: navOf(world, portfolio).toNumber(),
    netInvestedAmount: now?.invested.toNumber() ?? 0,
    withdrawnAmount: now?.withdrawn.toNumber() ?? 0,
    pnlInception: now ? pnl(now).toNumber() : 0,
    dividendAmount: total(earned).toNumber(),
    twrPercent: percent(now?.growth ?? 1),
    portfolioReturnOption: portfolio.returnOption,
    varChosen: risk,
    withdrawableAmounts: withdrawable(world, customer, portfolio),
    lastUpdateTimestamp: new Date(valuedAt(world, portfolio)).toISOString(),
    lastUpdateMessage:
      status === 'inactive'
        ? isMoving
          ? message
          : say(customer, 'Waiting for your first deposit', '等待首次存款')
        : say(customer, `Valued on ${today}`, `估值日期：${today}`),
    ...(status === 'dormant' && closing(world, portfolio)),
    isClickable: !portfolio.areDetailsClosed && (status !== 'inactive' || isGuaranteed(portfolio)),
    showReinvest: isIdle(world, portfolio),
    isWithdrawalBlocked,
    isTransferToTradeBlocked: isSrs(portfolio) || customer.brokeragePortfolioId === undefined,
    isTransferInProgress: isMoving,
    partOfTransferPlan: isInPlan(world, customer, id),
    depositConfirmed: isMoving,
    // The app merges records, so a message that is merely left out would stay.
    transferInProgressMessage: isMoving ? message : '',
    fundsInTransitMessage: isMoving ? message : '',
    fundsInTransit: fundsInTransit(world, customer, portfolio),
    additionalDataForFundSource: isSrs(portfolio)
      ? srsFunding(customer, onTheWay.at(-1))
      : undefined,
    guaranteedPortfolioDetails: isGuaranteed(portfolio)
      ? guaranteedRecord(world, customer, portfolio)
      : undefined,
    childData: childOf(world, portfolio),
  };
}

/** When everything was taken out, and how much it was. */
function closing(world: World, portfolio: ManagedPortfolio) {
  // Called only for dormant portfolios, which have at least one posting by the definition in
  // `statusOf`, so the fallback to time 0 isn't reached from there.
  const last = history(world, potOf(portfolio)).at(-1);
  // A posting can move units as well as money; only the move in the portfolio's own currency tells
  // the value. Without one, `closingValue` is undefined.
  const money = last?.moves.find(({ unit }) => unit === currencyOf(portfolio));
  return {
    dormantSince: dateOf(portfolioDay(last?.time ?? 0)),
    closingValue: money?.amount.toNumber(),
  };
}
