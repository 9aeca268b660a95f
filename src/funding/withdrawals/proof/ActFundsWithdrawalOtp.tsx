import { ActFundsWithdrawalOtpTestIDs } from '@/funding/withdrawals/shared/testIds';
import {
  VerifyOtpContainer,
  type VerifyOtpContainerProps,
} from '@/shared/verification/VerifyOtpContainer';

/** Asks for the code that releases the brokerage account's cash. */
export const ActFundsWithdrawalOtp = (props: Omit<VerifyOtpContainerProps, 'ids'>) => (
  <VerifyOtpContainer {...props} ids={ActFundsWithdrawalOtpTestIDs} />
);
