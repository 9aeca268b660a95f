import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import {
  getTransferSummaryInfo,
  getUserTransferPlanById,
  getUserTransferPlanId,
} from './selectors';
import { updateSummaryInfo } from './slice';
import {
  createTransferPlan,
  createTransferSummary,
  getTransferPlans,
  updateExistingTransferSummary,
} from './transferPlanThunks';

/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

const request = {
  currency: 'SGD',
  totalAmount: 1000,
  allocation: [
    { portfolioId: 100_101, amount: 750 },
    { portfolioId: 100_107, amount: 250 },
  ],
} as const;

async function withPlan() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(fetchAccountPortfolios());
  const onFailure = jest.fn();
  const data = { ...request, allocation: [...request.allocation] };
  store.dispatch(createTransferPlan(data, undefined, onFailure));
  await settled();
  expect(onFailure).not.toHaveBeenCalled();
  const planId = getUserTransferPlanId(store.getState());
  return { backend, store, planId, summaries: () => getTransferSummaryInfo(store.getState()) };
}

test('a transfer is announced under the plan and called off again', async () => {
  const { store, planId, summaries } = await withPlan();
  expect(getUserTransferPlanById(store.getState())).toEqual({
    currency: 'SGD',
    totalAmount: 1000,
    method: 'BANK_TRANSFER',
    amountAllocation: { 100_101: 750, 100_107: 250 },
    percentAllocation: { 100_101: 75, 100_107: 25 },
  });
  store.dispatch(createTransferSummary(planId));
  await settled();
  // Twice, as a screen does that is opened again.
  store.dispatch(getTransferPlans());
  store.dispatch(getTransferPlans());
  await settled();
  expect(summaries().transferSummaries).toHaveLength(1);
  const [summary] = summaries().transferSummaries;
  expect(summaries().summaryInfo.CREATED).toEqual([expect.objectContaining({ id: summary?.id })]);

  const received = summaries().summaryInfo.CREATED ?? [];
  store.dispatch(updateSummaryInfo({ PROCESSED: received, RECEIVED: received }));
  const change = { status: 'CANCELLED_BY_USER' } as const;
  store.dispatch(updateExistingTransferSummary(planId, summary?.id ?? '', change));
  await settled();
  expect(summaries()).toMatchObject({
    transferSummaries: [{ id: summary?.id, status: 'CANCELLED_BY_USER' }],
    summaryInfo: { PROCESSED: received, RECEIVED: [], CONFIRMED_BY_USER: [] },
  });
});

test('the plan that was sent last holds, also when the answers to those before are lost', async () => {
  const { backend, store } = await withPlan();
  for (const [totalAmount, answer] of [[1000, 'lost'], [5000, 'lost'], [1000]] as const) {
    const allocation = [{ portfolioId: 100_101, amount: totalAmount }];
    if (answer) backend.faults.next('TRANSFER_PLANS', { answer });
    store.dispatch(createTransferPlan({ currency: 'SGD', totalAmount, allocation }));
    await settled();
    expect(backend.possessions('mei').plan?.totalAmount).toBe(totalAmount);
  }
});
