import { addPackage } from '@/ui/testIds';
import {
  VerifyOtpContainer,
  type VerifyOtpContainerProps,
} from '@/shared/verification/VerifyOtpContainer';

const testIds = addPackage({
  CONTAINER: 'edit_account_otp_container',
  PHONE_OTP_CONTAINER: 'phone_otp_container',
  INLINE_LOADER: 'inline-loader',
});

/** Asks for the code that releases money from a managed portfolio. */
export const FundWithdrawalOtpContainer = (props: Omit<VerifyOtpContainerProps, 'ids'>) => (
  <VerifyOtpContainer {...props} ids={testIds} />
);
