import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { FundWithdrawalSuccessView } from './FundWithdrawalSuccessView';

export function ActFundWithdrawalSuccess() {
  return (
    <ScreenWrapper>
      <FundWithdrawalSuccessView />
    </ScreenWrapper>
  );
}
