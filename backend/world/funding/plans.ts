import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { TransferPlanRecord, TransferSummaryRecord } from '@/store/user/records';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { newNumber } from '@backend/world/core/ids';
import { shares, toCents, total } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { findPortfolio } from '@backend/world/managed/portfolios';

import { checkReceiver } from './deposits';
import { mailArrival } from './mails';
import { checkWorth, send } from './transit';

// One bank transfer, divided between several portfolios.

interface Plan extends TransferPlanRecord {
  owner: string;
  /** Newest first: each a transfer that was made by the plan. */
  summaries: TransferSummaryRecord[];
}

const plans = part(() => ({ all: [] as Plan[] }));

/** A customer has one. */
export const planOf = (world: World, { id }: Customer) =>
  plans(world).all.find(({ owner }) => owner === id);

export function removePlan(world: World, { id }: Customer): void {
  const all = plans(world);
  all.all = all.all.filter(({ owner }) => owner !== id);
}

export interface PlanDraft {
  currency: Currency;
  totalAmount: number;
  allocation: { portfolioId: number; amount: number }[];
  method?: string;
}

export const recordOfPlan = ({ owner, summaries, ...record }: Plan): TransferPlanRecord => record;

/**
 * When a transfer is planned and when it is made: a portfolio may have been locked in or deleted in between. No part may
 * be refused later, when others have been paid.
 */
export function checkReceivers(
  world: World,
  owner: string,
  { currency, allocation }: Pick<PlanDraft, 'currency' | 'allocation'>,
): void {
  const receivers = allocation.map(({ portfolioId }) => findPortfolio(world, portfolioId));
  if (receivers.length === 0 || receivers.some((one) => one?.owner !== owner || one.hidden))
    throw new Refusal(0, 'Please choose the portfolios that you want to fund.');
  for (const one of receivers) if (one) checkReceiver(world, one, { isSchemeMoney: false });
  for (const { portfolioId, amount } of allocation)
    checkWorth(world, { to: `portfolio:${portfolioId}`, amount: new Big(amount), currency });
}

function contentOf(world: World, customer: Customer, draft: PlanDraft) {
  const { currency, totalAmount, allocation, method = 'BANK_TRANSFER' } = draft;
  checkReceivers(world, customer.id, draft);
  // Each part is rounded by itself.
  const rest = total(allocation.map(({ amount }) => amount)).minus(totalAmount);
  if (rest.abs().gt(allocation.length / 100))
    throw new Refusal(0, 'The parts must add up to the whole transfer.');
  const parts = allocation.map(({ amount }) => amount);
  const amounts = shares(parts, totalAmount);
  const percentages = shares(parts);
  return {
    currency,
    totalAmount,
    allocation: allocation.map((entry, index) => ({
      ...entry,
      amount: amounts[index] ?? 0,
      percentage: percentages[index] ?? 0,
    })),
    instructions: { method },
  };
}

export function createPlan(world: World, customer: Customer, draft: PlanDraft): Plan {
  // What was announced under the one that there is goes on.
  const known = planOf(world, customer);
  if (known) return changePlan(world, customer, known, draft);
  const content = contentOf(world, customer, draft);
  const plan = { ...content, id: `plan${newNumber(world)}`, owner: customer.id, summaries: [] };
  plans(world).all.push(plan);
  return plan;
}

export const changePlan = (world: World, customer: Customer, plan: Plan, draft: PlanDraft): Plan =>
  Object.assign(plan, contentOf(world, customer, draft));

export function findPlan(world: World, { id }: Customer, planId: string): Plan {
  const plan = plans(world).all.find((one) => one.id === planId && one.owner === id);
  if (!plan) throw new Refusal(0, 'We can’t find this transfer plan.');
  return plan;
}

/** The customer is about to make a transfer. */
export function createSummary(world: World, plan: Plan): TransferSummaryRecord {
  checkReceivers(world, plan.owner, plan);
  const summary = {
    ...recordOfPlan(plan),
    id: `transfer${newNumber(world)}`,
    status: 'CREATED' as const,
  };
  plan.summaries.unshift(summary);
  return summary;
}

/** The transfer was found at the bank: each portfolio gets its part. */
function divide(world: World, { owner }: Plan, summary: TransferSummaryRecord): void {
  const { currency, allocation } = summary;
  for (const { portfolioId, amount } of allocation)
    send(
      world,
      {
        owner,
        kind: 'deposit',
        from: 'outside',
        to: `portfolio:${portfolioId}`,
        amount: toCents(new Big(amount)),
        currency,
        method: summary.instructions?.method,
      },
      [
        ['announced', 0],
        ['received', durations.summaryState],
        ['completed', durations.summaryState],
      ],
      (movement) => mailArrival(world, movement),
    );
}

export function updateSummary(
  world: World,
  plan: Plan,
  summaryId: string,
  status: 'CONFIRMED_BY_USER' | 'CANCELLED_BY_USER',
): TransferSummaryRecord {
  const summary = plan.summaries.find(({ id }) => id === summaryId);
  if (!summary) throw new Refusal(0, 'We can’t find this transfer.');
  // Whoever taps twice has confirmed once.
  if (summary.status === status) return summary;
  const isOpen = summary.status === 'CREATED' || summary.status === 'CONFIRMED_BY_USER';
  if (!isOpen) throw new Refusal(0, 'This transfer can’t be changed any more.');
  if (status === 'CONFIRMED_BY_USER') checkReceivers(world, plan.owner, summary);
  summary.status = status;
  if (status === 'CANCELLED_BY_USER') return summary;

  const { summaryState } = durations;
  const now = world.clock.now();
  world.jobs.at(now + summaryState, () => {
    if (summary.status !== 'CONFIRMED_BY_USER') return;
    summary.status = 'IDENTIFIED';
    divide(world, plan, summary);
    world.jobs.at(now + 2 * summaryState, () => (summary.status = 'RECEIVED'));
    world.jobs.at(now + 3 * summaryState, () => (summary.status = 'PROCESSED'));
  });
  return summary;
}

/** The portfolio gets its money through the customer's plan. */
export const isInPlan = (world: World, customer: Customer, portfolioId: number) =>
  planOf(world, customer)?.allocation.some((entry) => entry.portfolioId === portfolioId) ?? false;

const awaitedSummaries = (world: World, customer: Customer) =>
  planOf(world, customer)?.summaries.filter(({ status }) => status === 'CONFIRMED_BY_USER') ?? [];

/** The customer has told of a transfer that the bank hasn't found yet. */
export const isTransferAwaited = (world: World, customer: Customer) =>
  awaitedSummaries(world, customer).length > 0;

/** What a portfolio gets of it. */
export const awaitedParts = (world: World, customer: Customer, portfolioId: number) =>
  awaitedSummaries(world, customer).flatMap(({ currency, allocation }) =>
    allocation
      .filter((part) => part.portfolioId === portfolioId && part.amount > 0)
      .map(({ amount }) => ({ amount: new Big(amount), currency })),
  );
