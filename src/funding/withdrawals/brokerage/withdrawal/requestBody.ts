import type { DestinationPortfolio } from '@/funding/withdrawals/brokerage/params';
import type { TradeWithdrawalRequest } from '@/store/trade-account/transferThunks';
import type { BankAccount } from '@/store/user/records';
import { toPlainAmount } from '@/utils/decimal';

export interface WithdrawalValues {
  /** As typed, with thousands separators. */
  amount: string;
  currency: string;
  bankAccount?: BankAccount;
  portfolio?: DestinationPortfolio;
  reason: string;
  otherReason: string;
}

const idOf = ({ portfolioId, id }: DestinationPortfolio) => portfolioId || Number(id);

export const toRequestBody = (
  { amount, currency, bankAccount, portfolio, reason, otherReason }: WithdrawalValues,
  isWealthTransfer: boolean,
): TradeWithdrawalRequest => ({
  bankId: isWealthTransfer ? null : (bankAccount?.id ?? null),
  wealthPortfolioId: isWealthTransfer && portfolio ? idOf(portfolio) : null,
  currency,
  amount: toPlainAmount(amount),
  remarks: reason === 'OTHER' ? otherReason : reason,
  transferToWealth: isWealthTransfer,
});
