import type { Failure } from '@/app/request/apiAction';
import { OrderSideEnum, SUMMARY_STATUS } from '@/constants/money';
import { FUNDS, PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { ExchangeEnum } from '@/constants/trade';
import {
  initiateEgiroCollection,
  mandateCreationBankRedirection,
} from '@/funding/recurring/store/egiroThunks';
import {
  editStandingInstruction,
  postStandingInstructionRequest,
} from '@/funding/recurring/store/standingInstructionThunks';
import { addBankDetail, updateBankDetail } from '@/store/account/bankThunks';
import { cancelTransaction, sendDeposit, withdrawFunds } from '@/store/account/transferThunks';
import { createBasket } from '@/store/portfolio/basketThunks';
import { addCashFromBuyingPower, withdrawFundsWithAuth } from '@/store/portfolio/cashThunks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import { addKidInfo } from '@/store/portfolio/kidsThunks';
import { lockInPortfolio, updatePortfolioInfo } from '@/store/portfolio/thunks';
import { createTargetPriceAlert } from '@/store/trade-account/alertThunks';
import {
  cancelOrder,
  placeBasketOrder,
  placeBasketRecurringOrder,
  placeOrder,
} from '@/store/trade-account/orderThunks';
import { forexConvert, withdrawFundsV3 } from '@/store/trade-account/transferThunks';
import type { AppThunk } from '@/store/types';
import { createATPortfolio, createWealthUser } from '@/store/user/accountThunks';
import { updateExistingTransferSummary } from '@/store/user/transferPlanThunks';
import { saveBundle } from '@/trade/baskets-stories/store/bundlesThunks';
import { deleteRecurringBuy, placeOrder as placeRecurringOrder } from '@/trade/orders/store/thunks';

/** Something that must happen once, below the screens that send it. */
export interface Change {
  send: (done: () => void, failed: (failure?: Failure) => void) => AppThunk<unknown>;
  /** What a success brings: a record with its id, nothing, or nothing but perhaps a verdict. */
  answers: 'record' | 'nothing' | 'verdict';
}

const PORTFOLIO = 100_101;
const withdrawal = { type: FUNDS.PARTIAL_WITHDRAW, amount: 200, currency: 'SGD', bankId: 1 };
const brokerageWithdrawal = {
  bankId: 1,
  wealthPortfolioId: null,
  currency: 'SGD',
  amount: '50',
  remarks: '',
  transferToWealth: false,
};
const instruction = {
  fromPortfolioId: 100_107,
  toPortfolioId: PORTFOLIO,
  amount: 20,
  currency: 'SGD',
  frequency: 'Monthly',
  dayOrDate: 5,
} as const;
const order = {
  side: OrderSideEnum.BUY,
  ticker: 'AAPL',
  country: ExchangeEnum.US,
  value: '100',
};
const ticker = { symbol: 'AAPL', country: ExchangeEnum.US };
const basket = { basketIdentifier: 'steady-growth', value: '250' };
const recurrenceRule = 'RRULE:FREQ=DAILY;INTERVAL=1';
const collection = {
  portfolioId: String(PORTFOLIO),
  amount: 500,
  method: 'EGIRO',
  mandateId: 'mandate',
} as const;

export const changes = {
  'a withdrawal': {
    send: (done, failed) => withdrawFundsWithAuth({}, PORTFOLIO, withdrawal, done, failed),
    answers: 'verdict',
  },
  'a transfer of a portfolio’s money': {
    send: (done, failed) =>
      withdrawFunds({ portfolioId: PORTFOLIO, requestData: withdrawal }, done, failed),
    answers: 'nothing',
  },
  'taking a withdrawal back': {
    send: (done, failed) => cancelTransaction(PORTFOLIO, 7, done, failed),
    answers: 'nothing',
  },
  'a deposit': {
    send: (done, failed) =>
      sendDeposit(
        PORTFOLIO,
        { amount: 500, transferType: 'PAYNOW', currency: 'SGD' },
        done,
        failed,
      ),
    answers: 'verdict',
  },
  'a collection': {
    send: (done, failed) => initiateEgiroCollection(collection, undefined, done, failed),
    answers: 'record',
  },
  'a collection for the brokerage': {
    send: (done, failed) =>
      initiateEgiroCollection(collection, ProductEnum.ACTIVE_TRADING, done, failed),
    answers: 'record',
  },
  'a link to a bank': {
    send: (done, failed) =>
      mandateCreationBankRedirection({ bankCode: 'DBS', expiry: '' }, done, failed),
    answers: 'record',
  },
  'a bank account': {
    send: (done, failed) =>
      addBankDetail(
        {
          accountName: 'Mei',
          accountNumber: '1',
          bankAccountName: null,
          bsbCode: null,
          bankName: 'DBS',
          swiftCode: null,
          ibanNumber: null,
          fundSource: 'CASH',
        },
        done,
        failed,
      ),
    answers: 'record',
  },
  'deleting a bank account': {
    send: (done, failed) => updateBankDetail({ deleted: true }, 1, done, failed),
    answers: 'nothing',
  },

  'a withdrawal from the brokerage': {
    send: (done, failed) => withdrawFundsV3(brokerageWithdrawal, done, failed),
    answers: 'nothing',
  },
  'brokerage cash into a portfolio': {
    send: (done, failed) =>
      addCashFromBuyingPower(
        'account',
        {
          ...brokerageWithdrawal,
          bankId: null,
          wealthPortfolioId: PORTFOLIO,
          amount: 50,
          transferToWealth: true,
        },
        done,
        failed,
      ),
    answers: 'nothing',
  },
  'a currency exchange': {
    send: (done, failed) => forexConvert('USD', 'SGD', 10, 'quote', '1.3', done, failed),
    answers: 'nothing',
  },

  'an order': { send: (done, failed) => placeOrder(order, done, failed), answers: 'record' },
  'an order of a basket': {
    send: (done, failed) => placeBasketOrder(basket, done, failed),
    answers: 'record',
  },
  'cancelling an order': {
    send: (done, failed) => cancelOrder('7', undefined, done, failed),
    answers: 'nothing',
  },
  'a recurring buy': {
    send: (done, failed) =>
      placeRecurringOrder(
        {
          ...order,
          ticker,
          recurrenceRule,
          deviceId: 'deviceId',
        },
        done,
        failed,
      ),
    answers: 'verdict',
  },
  'a recurring buy of a basket': {
    send: (done, failed) => placeBasketRecurringOrder({ ...basket, recurrenceRule }, done, failed),
    answers: 'verdict',
  },
  'deleting a recurring buy': {
    send: (done, failed) => deleteRecurringBuy('7', done, failed),
    answers: 'nothing',
  },

  'a portfolio': {
    send: (done, failed) => createPortfolio({ type: PORTFOLIO_TYPES.CORE_GROWTH }, done, failed),
    answers: 'record',
  },
  'a recommended basket': {
    send: (done, failed) =>
      createBasket(
        { basketType: 'RECOMMENDATION_BASKET', portfolioDetails: [], isCKAPassed: true },
        done,
        failed,
      ),
    answers: 'record',
  },
  'a rate that is locked in': {
    send: (done, failed) => lockInPortfolio(PORTFOLIO, {}, done, failed),
    answers: 'nothing',
  },
  'what happens to a portfolio’s money': {
    send: (done, failed) =>
      updatePortfolioInfo(PORTFOLIO, { hidden: true }, done, failed, { isAct: true }),
    answers: 'nothing',
  },
  'a standing instruction': {
    send: (done, failed) => postStandingInstructionRequest(instruction, done, failed),
    answers: 'record',
  },
  'deleting a standing instruction': {
    send: (done, failed) => editStandingInstruction('7', { delete: true }, done, failed),
    answers: 'nothing',
  },
  'a transfer by the plan': {
    send: (done, failed) =>
      updateExistingTransferSummary(
        'plan',
        'summary',
        { status: SUMMARY_STATUS.CONFIRMED_BY_USER },
        done,
        failed,
      ),
    answers: 'record',
  },

  'a child': {
    send: (done, failed) => addKidInfo({ name: 'Ada', dateOfBirth: '2020-02-03' }, done, failed),
    answers: 'record',
  },
  'a price alert': {
    send: (done, failed) =>
      createTargetPriceAlert({ alertType: 'TARGET_PRICE', ticker, value: '300' }, done, failed),
    answers: 'nothing',
  },
  'a basket of one’s own': { send: saveBundle, answers: 'record' },
  'an account for managed portfolios': {
    send: (done, failed) => createWealthUser(null, done, failed),
    answers: 'nothing',
  },
  'an account for trading': {
    send: (done, failed) => createATPortfolio(done, false, failed),
    answers: 'nothing',
  },
} satisfies Record<string, Change>;
