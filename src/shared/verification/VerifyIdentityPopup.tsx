import { AxiosError } from 'axios';

import { useSubmit } from '@/app/product/useSubmit';
import type { ApiOptions, Failure } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { useAppDispatch } from '@/store/hooks';

import { VerifyOtpContainer } from './VerifyOtpContainer';

/** Allows another contact detail, phone or authenticator, for a few minutes. */
export interface IdentityProof {
  access_token?: string;
}

const verifyIdentity = (
  data: { otp: string; otpMode: string },
  onSuccess: (proof?: IdentityProof) => void,
  onFailure: ApiOptions<unknown>['onFailure'],
) =>
  sendOnce({
    url: ApiUrls.IDENTITY_VERIFY_OTP,
    data,
    isWantedOnce: true,
    onSuccess: (proof) => onSuccess(proof as IdentityProof | undefined),
    onFailure,
  });

interface VerifyIdentityPopupProps {
  onSuccess: (proof?: IdentityProof) => void;
  onFailure?: () => void;
}

/** Asks for a code that went to the customer's number, and hands on what it proves. */
export function VerifyIdentityPopup({ onSuccess, onFailure }: VerifyIdentityPopupProps) {
  const dispatch = useAppDispatch();
  const { submit, isSubmitting } = useSubmit();
  return (
    <VerifyOtpContainer
      isChecking={isSubmitting}
      onCode={({ code }, onRefused) => {
        if (!code) return;
        submit<IdentityProof | undefined>(
          (done, failed) => dispatch(verifyIdentity(code, done, failed)),
          {
            lookAt: null,
            onDone: onSuccess,
            onRefused: (_, failure) => {
              // Every ending stands under the code, also that there was no answer.
              onRefused(failure ?? (new AxiosError() as Failure));
              onFailure?.();
            },
          },
        );
      }}
    />
  );
}
