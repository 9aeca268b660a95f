import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import {
  getActiveRecurringTransferList,
  getRecurringTransferDetails,
} from './standingInstructionsSelectors';
import {
  editStandingInstruction,
  postStandingInstructionRequest,
} from './standingInstructionThunks';

async function start() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(getStandingInstructionDetails());
  await settle();
  const list = () => getActiveRecurringTransferList(store.getState());
  const first = list().find(({ deductionSource }) => deductionSource === 'CASH');
  if (!first) throw new Error('mei has no recurring transfer from cash.');
  return { backend, store, list, first };
}

it('creates one instruction from two taps', async () => {
  const { store, list, first } = await start();
  const before = list().length;
  const body = {
    fromPortfolioId: Number(first.fromPortfolio.id),
    toPortfolioId: Number(first.toPortfolio.id),
    amount: 200,
    currency: first.currency,
    frequency: 'Weekly',
    dayOrDate: 2,
    deductionSource: 'CASH',
  } as const;
  const onSuccess = jest.fn();
  const send = () => store.dispatch(postStandingInstructionRequest(body, onSuccess));
  await Promise.all([send(), send()]);
  await settle();
  expect(list()).toHaveLength(before + 1);
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({ amount: 200 }));
});

it('reports a pause once the list shows it', async () => {
  const { store, first } = await start();
  let seen;
  const look = () => (seen = getRecurringTransferDetails(store.getState(), first.id)?.status.label);
  await store.dispatch(
    editStandingInstruction(first.id, { status: 'PAUSED' }, look, undefined, true),
  );
  await settle();
  expect(seen).toBe('PAUSED');
});

it('loads the list anew when the answer is lost', async () => {
  const { backend, store, first } = await start();
  backend.faults.next('STANDING_INSTRUCTIONS', { answer: 'lost' });
  const onFailure = jest.fn();
  await store.dispatch(editStandingInstruction(first.id, { delete: true }, undefined, onFailure));
  await settle();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(getRecurringTransferDetails(store.getState(), first.id)).toBeUndefined();
});
