import { EXCHANGE_TIMEZONE } from '@/constants/money';
import { GoalTrackingStatusEnum as Status } from '@/constants/trade';
import type {
  Goal as GoalRecord,
  GoalDataReply,
  GoalMeta,
  GoalProjection,
  GoalTracking,
  GoalType,
} from '@/goals-kids/store/goalSlice';
import { goalArticles } from '@backend/fixtures/goalArticles';
import { goalRates, goalTexts, goalTypes } from '@backend/fixtures/goals';
import type { World } from '@backend/world';
import { pictureUrl, type Web } from '@backend/world/content/pictures';
import { dateOf, dayIn, localTime } from '@backend/world/market/hours';

import type { BrokerageAccount } from './accounts';
import { assetOf } from './assets';
import { projectedValues, trackingStatus, waysToGoal } from './goalPlan';
import { figuresOfGoal, type Goal, goalOf, pastValues, standingOf } from './goals';

const dollars = (amount: number) =>
  `A$${amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 }).replace(/\.00$/, '')}`;

export const goalRecord = ({ since, assets, years, ...goal }: Goal): GoalRecord => ({
  ...goal,
  duration: { unit: 'YEARS', value: years },
  securityIds: [...assets],
});

/** What was invested this month, against what was planned. */
function monthlyTracking(world: World, planned: number, added: number) {
  const now = world.clock.now();
  const date = Number(localTime(EXCHANGE_TIMEZONE.AU, now).slice(8, 10));
  const month = new Intl.DateTimeFormat('en', {
    month: 'long',
    timeZone: EXCHANGE_TIMEZONE.AU,
  }).format(now);
  if (added >= planned)
    return {
      monthlyInvestmentTrackingStatus: Status.ON_TRACK,
      monthlyInvestmentTrackingStatusDisplayText: `You have invested what you planned for ${month}.`,
    };
  // Nobody is late in the first half of a month.
  const isLate = added <= 0 && date > 15;
  return {
    monthlyInvestmentTrackingStatus: isLate ? Status.OFF_TRACK : Status.INTERMEDIATE,
    monthlyInvestmentTrackingStatusDisplayText:
      added > 0
        ? `You are on your way. Invest the rest before ${month} ends.`
        : `You haven’t invested for your goal in ${month} yet.`,
    alertText: `${dollars(planned - Math.max(added, 0))} to go`,
  };
}

const actions = {
  [Status.ON_TRACK]: 'NO_ACTION',
  [Status.INTERMEDIATE]: 'INVEST',
  [Status.OFF_TRACK]: 'REVIEW',
} as const;

/** How likely a goal is to be reached, and what would help. */
export function goalTracking(world: World, account: BrokerageAccount, goal: Goal): GoalTracking {
  const standing = standingOf(world, account, goal);
  const { isBegun, value, addedThisMonth } = figuresOfGoal(world, account, goal);
  const status = trackingStatus(goal, standing);
  const isReached = status === Status.ON_TRACK && value.gte(goal.amount);
  const { maxValue } = goalTexts[goal.type].scales.yearsScale;
  const ways = status === Status.ON_TRACK ? undefined : waysToGoal(goal, standing, maxValue);
  return {
    goalTrackingStatus: status,
    goalAction: actions[status],
    goalAmountToStayOnTrack: ways?.amount.toFixed(2),
    durationInYearsToStayOnTrack: ways?.years,
    monthlyInvestmentToStayOnTrack: ways?.monthlyInvestment?.toFixed(2),
    showMonthlyGoalTrackingCard: isBegun,
    ...(isReached
      ? {
          monthlyInvestmentTrackingStatus: Status.ON_TRACK,
          monthlyInvestmentTrackingStatusDisplayText:
            'You have reached your goal, and needn’t add anything.',
        }
      : monthlyTracking(world, goal.monthlyInvestment, addedThisMonth.toNumber())),
  };
}

/** Enough for a smooth line. */
const MOST_POINTS = 60;

function projection(world: World, account: BrokerageAccount, goal: Goal): GoalProjection {
  const { value, cost, addedThisMonth } = figuresOfGoal(world, account, goal);
  const today = dayIn(EXCHANGE_TIMEZONE.AU, world.clock.now());
  return {
    amountInvested: cost.toFixed(2),
    currentValue: value.toFixed(2),
    contributionMadeThisMonth: addedThisMonth.toFixed(2),
    historicalValues: pastValues(world, account, goal, MOST_POINTS).map((point) => ({
      date: dateOf(dayIn(EXCHANGE_TIMEZONE.AU, point.time)),
      value: point.value.toNumber(),
    })),
    goalProjectedValues: projectedValues(goal, standingOf(world, account, goal), MOST_POINTS).map(
      (point) => ({
        date: dateOf(today + Math.round(point.years * 365.25)),
        value: Number(point.value.toFixed(2)),
      }),
    ),
    goalTrackingDetails: goalTracking(world, account, goal),
  };
}

export function goalMetaEntry(
  web: Web,
  goalType: GoalType,
): { goalType: GoalType; goalMeta: GoalMeta } {
  const { defaultName, amountText, quickTip, scales, articles } = goalTexts[goalType];
  return {
    goalType,
    goalMeta: {
      goalDefaultName: defaultName,
      goalAmountCaptureText: amountText,
      quickTip,
      goalMetaScaleValues: scales,
      goalRelatedNews: goalArticles
        .filter(({ page }) => articles.includes(page))
        .map(({ page, title, description, picture }) => ({
          title,
          description,
          thumbnailUrl: web(`/media/nudge-${picture}.svg`),
          url: web(`/pages/${page}`),
        })),
    },
  };
}

/** A goal of each kind to begin with. Its monthly investment leads to it. */
export const goalTemplates = (web: Web): GoalRecord[] =>
  goalTypes.map((type) => {
    const { name, picture, amount, years, initialInvestment, scales } = goalTexts[type];
    const plan = { ...goalRates, amount, years, monthlyInvestment: 0 };
    const standing = { value: initialInvestment, yearsGone: 0 };
    const { stepSize } = scales.monthlyInvestmentScale;
    const needed = waysToGoal(plan, standing, 0).monthlyInvestment ?? 0;
    return {
      ...goalRates,
      type,
      name,
      amount,
      initialInvestment,
      monthlyInvestment: Math.ceil(needed / stepSize) * stepSize,
      duration: { unit: 'YEARS', value: years },
      securityIds: [],
      url: pictureUrl(web, picture, 'thumbnail'),
    };
  });

export function goalData(world: World, account: BrokerageAccount, web: Web): GoalDataReply {
  const goal = goalOf(world, account);
  if (!goal) return { goals: [], goalProjectionDetails: [], goalsMeta: [], securityIdToTicker: {} };
  return {
    goals: [goalRecord(goal)],
    goalProjectionDetails: [projection(world, account, goal)],
    goalsMeta: [goalMetaEntry(web, goal.type)],
    securityIdToTicker: Object.fromEntries(
      goal.assets.map((id) => {
        const { ticker, country } = assetOf(id);
        return [id, { symbol: ticker, country }];
      }),
    ),
  };
}
