import { Routes as R } from '@/constants/routes';
import { autoInvestEditTestIDs, autoInvestTestIds } from '@/funding/recurring/auto-invest/testIds';
import { testIds as cardIds } from '@/funding/recurring/card/HKStandingInstructionCard';
import { standingInstructionTestIDs } from '@/funding/recurring/transfers/testIds';

import { button, byId, type, typeInto } from './acts';
import { at, type Step, type Steps } from './tryEach';

const RETIREMENT = 100_101;

const transfer = {
  as: 'mei',
  request: 'PATCH STANDING_INSTRUCTIONS',
} satisfies Partial<Step>;
const details = {
  ...transfer,
  open: at(R.AUTO_INVEST_LIST, {}),
  send: [byId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM)],
} satisfies Partial<Step>;
const first = button(/^Retirement/);
const form = {
  ...transfer,
  open: at(R.StandingInstructions, { standingInstructionId: 'instruction-1' }),
} satisfies Partial<Step>;

// A plan moves nothing yet, and saving it twice does no harm.
const plan = {
  as: 'chloe',
  unknown: 'Something went wrong. Please try again!',
  done: 'I have transferred',
} satisfies Partial<Step>;

export const recurring = {
  'an auto-investment': {
    ...transfer,
    open: at(R.AUTO_INVEST, { portfolioId: RETIREMENT }),
    fill: [typeInto(autoInvestTestIds.AMOUNT_INPUT, '345')],
    send: [button('Confirm')],
    request: 'POST STANDING_INSTRUCTIONS',
    count: ({ instructions }) => instructions.length,
    done: 'Auto-invest is set up',
  },
  'an auto-investment from a new cash portfolio': {
    ...transfer,
    as: 'siti',
    prepare: (backend) => backend.situation('no bank', 'siti'),
    open: at(R.AUTO_INVEST, { portfolioId: 100_301 }),
    fill: [typeInto(autoInvestTestIds.AMOUNT_INPUT, '345')],
    send: [button('Confirm')],
    request: 'POST STANDING_INSTRUCTIONS',
    count: ({ instructions }) => instructions.length,
    done: 'Auto-invest is set up',
  },
  'another amount for an auto-investment': {
    ...details,
    fill: [
      first,
      byId(autoInvestEditTestIDs.AMOUNT_EDIT_BTN),
      typeInto(autoInvestTestIds.AMOUNT_INPUT, '650'),
      button('Save changes'),
    ],
    send: [byId(autoInvestTestIds.CONFIRM_CTA)],
    count: ({ instructions }) => instructions.filter(({ amount }) => amount.eq(650)).length,
    done: 'Auto-invest changed',
  },
  'skipping an auto-investment': {
    ...details,
    fill: [first, byId(autoInvestEditTestIDs.SKIP_BTN)],
    count: ({ instructions }) => instructions.filter(({ skipped }) => skipped).length,
    done: 'Next transfer skipped',
  },
  'pausing an auto-investment': {
    ...details,
    fill: [first, byId(autoInvestEditTestIDs.PAUSE_BTN)],
    count: ({ instructions }) => instructions.filter(({ isPaused }) => isPaused).length,
    done: 'Auto-invest paused',
    isUnique: true,
  },
  'deleting an auto-investment': {
    ...details,
    fill: [first, byId(autoInvestEditTestIDs.DELETE_BTN)],
    count: ({ instructions }) => -instructions.length,
    done: 'Auto-invest deleted',
    isUnique: true,
  },

  'a recurring transfer': {
    ...transfer,
    open: at(R.StandingInstructions, { portfolioId: RETIREMENT }),
    fill: [typeInto(standingInstructionTestIDs.AMOUNT, '200'), button(/^set up$/i)],
    send: [button('Confirm')],
    request: 'POST STANDING_INSTRUCTIONS',
    count: ({ instructions }) => instructions.length,
    done: /set up/,
  },
  'another amount for a recurring transfer': {
    ...form,
    fill: [typeInto(standingInstructionTestIDs.AMOUNT, '650'), button('Update')],
    send: [button('Confirm')],
    count: ({ instructions }) => instructions.filter(({ amount }) => amount.eq(650)).length,
    done: 'Recurring transfer updated successfully',
  },
  'deleting a recurring transfer': {
    ...form,
    fill: [byId(standingInstructionTestIDs.DELETE_CTA)],
    send: [button('Delete')],
    count: ({ instructions }) => -instructions.length,
    done: 'Recurring transfer deleted successfully',
    isUnique: true,
  },

  'pausing a transfer on a portfolio’s page': {
    ...transfer,
    prepare: (backend) => backend.situation('auto-invest switched off', 'mei'),
    open: at(R.ACTIVE_PORTFOLIO, { portfolioId: RETIREMENT }),
    fill: [byId(cardIds.RECUR_EDIT_ICON), byId(cardIds.PAUSE_TRANSFER)],
    send: [button('Confirm')],
    count: ({ instructions }) => instructions.filter(({ isPaused }) => isPaused).length,
    done: 'Recurring transfer paused successfully',
    isUnique: true,
  },

  'a first transfer plan': {
    ...plan,
    prepare: (backend) => backend.situation('no transfer plan', 'chloe'),
    open: at(R.SETUP_TRANSFER_PLAN, {}),
    fill: [type('Amount', '5000'), type('Percentage for 置業', '100')],
    send: [button('Transfer')],
    request: 'POST TRANSFER_PLANS',
    count: (owned) => (owned.plan ? 1 : 0),
  },
  'another transfer plan': {
    ...plan,
    open: at(R.EDIT_TRANSFER_PLAN, {}),
    fill: [type('Amount', '5000')],
    send: [button('Transfer')],
    request: 'PATCH TRANSFER_PLAN',
    count: (owned) => (owned.plan?.totalAmount === 5000 ? 1 : 0),
  },
  'a transfer by the plan': {
    as: 'chloe',
    open: at(R.TRANSFER_INSTRUCTION, {}),
    fill: [button('I have transferred')],
    send: [button('Submit')],
    request: 'PATCH TRANSFER_SUMMARY',
    count: (owned) =>
      owned.plan?.summaries.filter(({ status }) => status !== 'CREATED').length ?? 0,
    // The next day it has arrived.
    done: /^(Transfer submitted|Your funds are invested)$/,
    isState: true,
  },
} satisfies Steps;
