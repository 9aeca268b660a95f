import { ActFundWithdrawalReasonContainer } from './ActFundWithdrawalReasonContainer';

export function ActFundWithdrawalReason() {
  return <ActFundWithdrawalReasonContainer />;
}
