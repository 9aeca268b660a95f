import { accountOf } from '@backend/world/brokerage/accounts';
import { waysToGoal } from '@backend/world/brokerage/goalPlan';
import { goalOf, saveGoal, standingOf } from '@backend/world/brokerage/goals';
import { Refusal } from '@backend/world/core/refusal';
import { childrenOf, removeChild } from '@backend/world/customer/children';
import { openEstate } from '@backend/world/customer/estate';
import { portfoliosOf } from '@backend/world/managed/portfolios';

import type { Situation } from '.';

/** The goal grows until its plan leads to only such a part of it. */
const goalReachedTo =
  (part: number): Situation =>
  (world, customer) => {
    openEstate(world, customer);
    const account = accountOf(world, customer);
    const goal = goalOf(world, account);
    if (!goal) throw new Refusal(0, 'This customer has no goal.');
    const { amount } = waysToGoal(goal, standingOf(world, account, goal), 0);
    saveGoal(world, account, { ...goal, amount: Math.round(amount / part / 1000) * 1000 });
  };

export const goalsKids = {
  'goal off track': goalReachedTo(0.6),
  'goal nearly on track': goalReachedTo(0.9),
  'no children': (world, customer) => {
    openEstate(world, customer);
    for (const portfolio of portfoliosOf(world, customer)) portfolio.childTag = undefined;
    for (const { id } of childrenOf(world, customer.id)) removeChild(world, customer.id, id);
  },
} satisfies Record<string, Situation>;
