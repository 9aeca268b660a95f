import { ActRoutes as A, Routes as R } from '@/constants/routes';
import { choicePopupTestIDs } from '@/ui/testIds';

import { button, byId, enterCode, radio, slide, tab, type } from './acts';
import { at, type Step, type Steps } from './tryEach';

const [RETIREMENT, RAINY_DAY, KYOTO] = [100_101, 100_107, 100_110];

const transfer = { as: 'mei', count: ({ movements }) => movements.length } satisfies Partial<Step>;

const withdrawal = {
  ...transfer,
  request: 'POST WITHDRAW_URL',
  done: 'Withdrawal requested',
} satisfies Partial<Step>;
const ownTransfer = {
  ...withdrawal,
  send: [button(/^transfer$/i), button(/^confirm$/i)],
  done: 'Transfer requested',
} satisfies Partial<Step>;

const takingBack = {
  ...transfer,
  as: 'siti',
  prepare: (backend) => backend.situation('withdrawal received', 'siti'),
  request: 'PATCH CANCEL',
  count: ({ movements }) => movements.filter(({ state }) => state === 'cancelled').length,
  done: 'Your withdrawal request is cancelled.',
  isUnique: true,
} satisfies Partial<Step>;

const brokerage = {
  ...transfer,
  as: 'olivia',
  request: 'POST WITHDRAW_FUND',
} satisfies Partial<Step>;

const deposit = {
  ...transfer,
  fill: [type(/^Amount/, '500')],
  send: [button('Confirm')],
  request: 'POST CONFIRM_DEPOSIT',
  done: /thank/i,
  // The home is loaded anew when the reader goes on.
  isSeenLater: true,
} satisfies Partial<Step>;
const collection = {
  ...transfer,
  fill: [radio(/DBS/), button('Select'), button('S$500')],
  send: [slide],
  done: /received by your bank/,
} satisfies Partial<Step>;

export const transfers = {
  'a withdrawal to the bank': {
    ...withdrawal,
    open: at(R.FUND_WITHDRAWAL, { id: RETIREMENT, withdraw: 'partial' }),
    fill: [button(/^Withdraw to/), radio(/^DBS Bank/), type(/^Amount/, '300')],
    send: [button('Withdraw'), button('Confirm'), enterCode],
  },
  'a transfer between portfolios': {
    ...ownTransfer,
    open: at(R.INTERNAL_TRANSFER, { portfolioId: RETIREMENT }),
    fill: [button(/^Select portfolio/), radio(/^World/), button(/^save$/i), type('Amount', '200')],
  },
  'a whole portfolio to the brokerage': {
    ...ownTransfer,
    open: at(R.INTERNAL_TRANSFER, { portfolioId: RETIREMENT, isTradeTransfer: true }),
    fill: [tab('Full')],
  },
  'a transfer to the brokerage': {
    ...ownTransfer,
    open: at(R.INTERNAL_TRANSFER, { portfolioId: RETIREMENT, isTradeTransfer: true }),
    fill: [type('Amount', '200')],
  },
  'a transfer into a new cash portfolio': {
    ...ownTransfer,
    as: 'siti',
    open: at(R.WITHDRAW_TO_CASH, { portfolioId: 100_301 }),
    fill: [type('Amount', '200')],
    fillAnew: [
      button(/^Select portfolio/),
      radio(/^Money Pot/),
      button(/^save$/i),
      type('Amount', '200'),
    ],
  },
  'a whole cash portfolio to the bank': {
    ...withdrawal,
    open: at(R.FUND_WITHDRAWAL, { id: RAINY_DAY, withdraw: 'full' }),
    fill: [button(/^Withdraw to/), radio(/^DBS Bank/)],
    send: [button('Withdraw'), button('Confirm'), enterCode],
  },
  'taking a withdrawal back on its timeline': {
    ...takingBack,
    open: at(R.TRANSACTIONS, { id: 100_301 }),
    fill: [button(/Requested/), button(/cancel request/i)],
    send: [byId(choicePopupTestIDs.PRIMARY_CTA)],
  },
  'taking a withdrawal back': {
    ...takingBack,
    open: at(R.FUNDS_IN_TRANSIT, { portfolioId: 100_301 }),
    fill: [button('Cancel request')],
    send: [button('Cancel request')],
  },

  'a withdrawal from the brokerage': {
    ...brokerage,
    open: at(A.FUND_WITHDRAWAL, { reason: 'FEES' }),
    fill: [type('Amount', '50')],
    send: [button('Withdraw'), button('Confirm'), enterCode],
    done: 'Request received',
  },
  'brokerage cash into a portfolio': {
    ...brokerage,
    as: 'mei',
    open: at(A.FUND_WITHDRAWAL_REASON),
    fill: [
      button(/^Keep your money working/),
      button(/^Transfer to/),
      radio(/Retirement/),
      type('Amount', '200'),
    ],
    send: [button('Transfer'), button('Confirm')],
    done: /will be in your portfolio/,
  },
  'adding brokerage cash on a portfolio’s page': {
    ...brokerage,
    as: 'mei',
    open: at(R.ACTIVE_PORTFOLIO, { portfolioId: RAINY_DAY }),
    fill: [button('Add funds')],
    send: [type(/^Amount/, '250'), button('Add funds')],
    done: 'Funds added',
  },
  'a currency exchange': {
    ...transfer,
    open: at(A.CONVERT_CURRENCY, {}),
    fill: [type('Amount in SGD', '100')],
    send: [button('Review'), button('Convert')],
    request: 'POST FOREX_CONVERT',
    done: /^S\$100\.00 converted to/,
  },

  'a deposit that was sent': {
    ...deposit,
    open: at(R.DASHBOARD_CONFIRM_DEPOSIT, {
      portfolioId: KYOTO,
      currency: 'SGD',
      paymentMethod: 'PAYNOW',
    }),
  },
  'a deposit that was sent by PayNow': {
    ...deposit,
    open: at(R.ADD_FUNDS_METHOD, { portfolioId: KYOTO, selectedPaymentMethod: 'PAYNOW' }),
    fill: [],
    send: [button(/^i have funded$/i)],
    done: R.ADD_FUNDS_SUCCESS,
  },
  'a deposit that was sent to the brokerage': {
    ...deposit,
    open: at(A.CONFIRM_DEPOSIT, { currency: 'SGD', paymentMethod: 'PAYNOW' }),
  },
  'a collection from a linked bank': {
    ...collection,
    open: at(R.ADD_FUNDS, { portfolioId: RETIREMENT }),
    request: 'POST EGIRO_COLLECTION_INITIATE',
  },
  'a collection for the brokerage': {
    ...collection,
    open: at(A.ADD_FUNDS, {}),
    request: 'POST TRADE_EGIRO_COLLECTION_INITIATE',
  },
  'a payment from retirement savings': {
    ...transfer,
    as: 'siti',
    open: at(R.ADD_FUNDS, { portfolioId: 100_307 }),
    fill: [button('7'), button('1'), button(/^next$/i)],
    send: [button(/^submit$/i)],
    request: 'POST CONFIRM_DEPOSIT',
    done: 'Your bank pays',
  },
} satisfies Steps;
