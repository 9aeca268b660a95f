import { ActRoutes as A } from '@/constants/routes';
import { DAY } from '@backend/world/market/hours';

import { button, radio, slide } from './acts';
import { at, type Step, type Steps } from './tryEach';

const customBasket = {
  basketDisplayString: 'Big two',
  collectionType: 'THEME',
  weighting: 'By size',
  currency: 'USD',
  exchange: 'US',
  minimumOrderValue: '0',
  parsedComposition: [
    { ticker: 'AAPL', exchange: 'US', percentage: 60 },
    { ticker: 'MSFT', exchange: 'US', percentage: 40 },
  ],
} as const;

const order = {
  as: 'mei',
  send: [slide, button('Confirm')],
  request: 'POST PLACE_ORDER',
  count: ({ orders }) => orders.length,
  done: /^Your order (to (buy|sell) )?has been placed$/,
} satisfies Partial<Step>;
const recurring = {
  as: 'mei',
  open: at(A.RECURRING_BUY_STOCK, {}),
  send: [button(/^confirm$/i)],
} satisfies Partial<Step>;
const change = button(/^Change Vanguard S&P/);

export const orders = {
  'buying a share': {
    ...order,
    open: at(A.TRADE_EXECUTION, { stockId: 'AAPL:US', orderSide: 'BUY' }),
    fill: [button('US$100')],
  },
  'selling a share': {
    ...order,
    open: at(A.TRADE_EXECUTION, {
      stockId: 'AAPL:US',
      orderSide: 'SELL',
      initialOrderType: 'MARKET_SHARE',
    }),
    fill: [button('3')],
  },
  'a limit order': {
    ...order,
    open: at(A.TRADE_EXECUTION, {
      stockId: 'AAPL:US',
      orderSide: 'BUY',
      initialOrderType: 'LIMIT',
    }),
    fill: [button('2')],
  },
  'an option order': {
    ...order,
    open: at(A.OPTIONS_LIST, { stockId: 'AAPL:US' }),
    fill: [button(/^235/), button('Buy'), button(/^Limit order/), button('2')],
  },
  'an exercise': {
    ...order,
    as: 'daniel',
    open: at(A.OPTION_HOLDINGS, { status: 'READY_FOR_EXERCISE' }),
    fill: [button(/Put/), button('Exercise')],
    send: [slide],
    done: 'Your exercise request has been placed',
    isUnique: true,
  },
  'a basket': {
    ...order,
    open: at(A.SMART_BASKET_DETAILS, { basketIdentifier: 'steady-growth' }),
    fill: [button('Buy'), button('US$250')],
    request: 'POST PLACE_BASKET_ORDER',
    done: 'Your basket order has been placed',
  },
  'a collection as a basket': {
    ...order,
    open: at(A.TRADE_EXECUTION, { customBasket }),
    fill: [button('US$100')],
    request: 'POST PLACE_CUSTOM_BASKET_ORDER',
    done: 'Your basket order has been placed',
  },
  'cancelling an order': {
    ...order,
    as: 'daniel',
    open: at(A.ORDERS, undefined),
    fill: [button(/Microsoft/), button('Cancel order')],
    send: [button('Confirm')],
    request: 'PATCH CANCEL_ORDER',
    count: ({ orders }) => orders.filter(({ status }) => /CANCEL/.test(status)).length,
    done: 'Being cancelled',
    isState: true,
    isUnique: true,
  },

  'a recurring buy': {
    ...order,
    open: at(A.TRADE_EXECUTION, {
      stockId: 'AAPL:US',
      orderSide: 'BUY',
      orderBuyOption: 'RECURRING',
      defaultOrderType: 'Monthly',
    }),
    fill: [button('5'), button('0')],
    request: 'POST CREATE_RECURRING_BUY_DATA',
    count: ({ recurringOrders }) => recurringOrders.length,
    done: 'Your recurring buy is set up',
  },
  'a recurring buy of a basket': {
    ...order,
    open: at(A.SMART_BASKET_DETAILS, { basketIdentifier: 'steady-growth' }),
    fill: [button('Buy'), button('US$250'), radio('Monthly')],
    request: 'POST CREATE_RECURRING_BUY_DATA',
    count: ({ recurringOrders }) => recurringOrders.length,
    done: 'Your recurring buy is set up',
  },
  'another amount for a recurring buy': {
    ...recurring,
    fill: [change, button(/^Edit amount/), button('0')],
    send: [button('Save')],
    request: 'PATCH UPDATE_RECURRING_BUY_DATA',
    count: ({ recurringOrders }) => recurringOrders.filter(({ value }) => value.eq(2000)).length,
    done: /updated/,
    isUnique: true,
  },
  'skipping a recurring buy': {
    ...recurring,
    fill: [change, button('Skip the next order')],
    request: 'PATCH SKIP_RECURRING_BUY_DATA',
    // Due on the 15th of each month: the count of days starts anew on the 16th.
    count: ({ recurringOrders: [first] }) =>
      new Date(((first?.from ?? 0) + 16) * DAY).getUTCMonth(),
    done: 'Next order skipped',
    isUnique: true,
  },
  'deleting a recurring buy': {
    ...recurring,
    fill: [change, button('Delete')],
    request: 'DELETE DELETE_RECURRING_BUY_DATA',
    count: ({ recurringOrders }) => -recurringOrders.length,
    done: 'Recurring buy deleted',
    isUnique: true,
  },
} satisfies Steps;
