import type { InterestTransaction, MonthlyInterest } from '@/store/trade-account/slice';
import { ownAccount } from '@backend/http/own';
import { flag, oneOf, read } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import type { World } from '@backend/world';
import { type BrokerageAccount, cashPot } from '@backend/world/brokerage/accounts';
import { cashMovements } from '@backend/world/brokerage/cash';
import { change, history } from '@backend/world/core/ledger';
import { total } from '@backend/world/core/money';
import { latestOf } from '@backend/world/core/movements';
import { portfolioDay } from '@backend/world/managed/trading';
import { dateOf } from '@backend/world/market/hours';

const { get, patch } = service('tavrel');

patch('USER_TRADE_PORTFOLIO_DETAILS', (call) => {
  const account = ownAccount(call, call.path.portfolioId);
  const { isInterestIncomeOptedIn } = read(call.body, { isInterestIncomeOptedIn: flag });
  account.isInterestOptedIn = isInterestIncomeOptedIn;
});

const interestOf = (world: World, account: BrokerageAccount) =>
  cashMovements(world, account).filter(({ kind }) => kind === 'interest');

/** Interest is paid at midnight in Singapore, when it is still the month before in UTC. */
const dayOf = (time: number) => dateOf(portfolioDay(time));

get('INTEREST_INCOME_TRANSACTIONS', (call: Call<'portfolioId'>): InterestTransaction[] => {
  read(call.query, { transactionType: oneOf(['INTEREST_INCOME']) });
  return interestOf(call.world, ownAccount(call, call.path.portfolioId)).map((movement) => ({
    id: String(movement.id),
    date: dayOf(latestOf(movement)),
    amount: movement.amount.toFixed(2),
    currency: movement.currency,
  }));
});

get('FETCH_MONTHLY_INTEREST_EARNING', (call): MonthlyInterest => {
  const { world, path } = call;
  const account = ownAccount(call, path.portfolioId);
  const paid = interestOf(world, account);
  const pot = cashPot(account);
  const balanceAt = (time: number) =>
    total(
      history(world, pot)
        .filter((posting) => posting.time < time)
        .map((posting) => change(posting, pot, 'USD')),
    );
  return {
    totalEarnings: total(paid.map(({ amount }) => amount)).toFixed(2),
    months: paid.map((movement) => ({
      date: dayOf(latestOf(movement)),
      balance: balanceAt(latestOf(movement)).toFixed(2),
      earnings: movement.amount.toFixed(2),
    })),
  };
});
