import type { InterestTransaction, MonthlyInterest } from '@/store/trade-account/slice';
import { ownAccount } from '@backend/http/own';
import { flag, oneOf, read } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import { interestPaid, setInterest } from '@backend/world/brokerage/interest';
import { total } from '@backend/world/core/money';
import { latestOf } from '@backend/world/core/movements';
import { portfolioDay } from '@backend/world/managed/trading';
import { dateOf } from '@backend/world/market/hours';

const { get, patch } = service('tavrel');

patch('USER_TRADE_PORTFOLIO_DETAILS', (call) => {
  const account = ownAccount(call, call.path.portfolioId);
  const { isInterestIncomeOptedIn } = read(call.body, { isInterestIncomeOptedIn: flag });
  setInterest(call.world, account, isInterestIncomeOptedIn);
});

/** Interest is paid at midnight in Singapore, when it is still the month before in UTC. */
const dayOf = (time: number) => dateOf(portfolioDay(time));

get('INTEREST_INCOME_TRANSACTIONS', (call: Call<'portfolioId'>): InterestTransaction[] => {
  read(call.query, { transactionType: oneOf(['INTEREST_INCOME']) });
  return interestPaid(call.world, ownAccount(call, call.path.portfolioId)).map(({ payout }) => ({
    id: String(payout.id),
    date: dayOf(latestOf(payout)),
    amount: payout.amount.toFixed(2),
    currency: payout.currency,
  }));
});

get('FETCH_MONTHLY_INTEREST_EARNING', (call): MonthlyInterest => {
  const paid = interestPaid(call.world, ownAccount(call, call.path.portfolioId));
  return {
    totalEarnings: total(paid.map(({ payout }) => payout.amount)).toFixed(2),
    months: paid.map(({ payout, balance }) => ({
      date: dayOf(latestOf(payout)),
      balance: balance.toFixed(2),
      earnings: payout.amount.toFixed(2),
    })),
  };
});
