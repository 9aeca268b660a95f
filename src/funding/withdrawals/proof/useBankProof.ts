import { useTranslations } from '@/localisation/context';

import { FundWithdrawalOtpContainer } from './FundWithdrawalOtpContainer';
import { useProvenSubmit } from './useProvenSubmit';

/** For a new bank account, and for one that becomes another: money may go there later without a further question. */
export function useBankProof() {
  const { general } = useTranslations();
  return useProvenSubmit({
    OtpContainer: FundWithdrawalOtpContainer,
    signingFailure: 'Biometric confirmation of a bank account failed',
    prompt: general.confirm_fingerprint_text,
  });
}
