import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import type { KidRecord } from '@/goals-kids/store/kidsSlice';
import type { CreatePortfolioRequest, WithdrawalRequest } from '@/store/portfolio/records';

import { FUNDS } from './portfolios';

// What tells a request from others, for the app and for the service that it is sent to: what the customer has typed or
// chosen. What a form fills in by itself may be another when the same is sent again, and would make it be done twice.

/** The service checks them later. */
type Body<Request> = { [Field in keyof Request]?: unknown };

/** However it was typed. */
const plain = (amount: unknown) => Number(amount) || amount;

/** For another reason, or with other documents, it is the same money; all of it is, whatever it is worth by then. */
export const askedByWithdrawal = (withdrawal: Body<WithdrawalRequest>) => [
  withdrawal.type === FUNDS.FULL_WITHDRAW || plain(withdrawal.amount),
  withdrawal.currency,
  withdrawal.bankId,
  withdrawal.transferToPortfolioId,
  withdrawal.transferToTrade,
  withdrawal.portfolioName,
];

/**
 * Whatever else the bank account's record says by then. The cash portfolio that pays isn't in it: the form proposes the
 * fullest, or one is made for it.
 */
export const askedByInstruction = ({
  amount,
  linkedBankAccount,
  fromPortfolioId: _,
  createPortfolioDto: __,
  ...rest
}: Body<StandingInstructionRequest>) => [
  plain(amount),
  (linkedBankAccount as StandingInstructionRequest['linkedBankAccount'])?.bankAccountNumber,
  rest,
];

/** Each check of what suits the customer has another id. */
export const askedByPortfolio = ({
  suitabilityDataId: _,
  ...portfolio
}: Body<CreatePortfolioRequest>) => portfolio;

/** Each upload gives the same photo another address. */
export const askedByChild = ({ displayImageUrl: _, ...child }: Body<KidRecord>) => child;

/** On whichever day of the week or month: the form proposes today's. One that was chosen counts in the app. */
export const askedByRecurringBuy = <Request extends { recurrenceRule?: unknown }>({
  recurrenceRule,
  ...order
}: Request) => [order, String(recurrenceRule).replaceAll(/;BY\w+=[^;]*/g, '')];
