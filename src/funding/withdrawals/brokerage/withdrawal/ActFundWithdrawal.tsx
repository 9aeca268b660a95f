import { FundWithdrawal } from './FundWithdrawal';

export function ActFundWithdrawal() {
  return <FundWithdrawal />;
}
