import { VerifyOtpContainer } from '@/shared/verification/VerifyOtpContainer';

/** Asks for the code that releases money from a managed portfolio. */
export const FundWithdrawalOtpContainer = VerifyOtpContainer;
