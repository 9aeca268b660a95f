import { useState } from 'react';
import { Vibration } from 'react-native';

import type { ApiOptions } from '@/app/request/apiAction';
import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { useCode } from '@/auth/signup/code/useCode';
import { updateDetailsGenerateOtps, updateDetailsValidateOtps } from '@/auth/store/contactRequests';
import { API_STATUS } from '@/constants/apiStatus';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { ERROR_VIBRATION_TIME } from '@/constants/limits';
import { useAppDispatch } from '@/store/hooks';

export type ContactKind = 'phone' | 'email';

type OnFailure = NonNullable<ApiOptions<unknown>['onFailure']>;

/** Sends and checks the code for a customer's new address or number. */
export function useContactCode(
  kind: ContactKind,
  value: string,
  token: string | undefined,
  onUpdated: () => void,
) {
  const dispatch = useAppDispatch();
  const [lastMode, setLastMode] = useState<OtpType>(OTP_TYPES.SMS);
  const options = { version: 2, showLoader: false };
  const modeOf = (mode: OtpType) => (mode === OTP_TYPES.CALL ? { otpMode: mode } : {});

  /** Whoever took too long to prove who they are has to log in again. */
  const unlessExpired =
    (onFailure: OnFailure): OnFailure =>
    (failure, message) => {
      if (failure.response?.data?.code === API_STATUS.TOKEN_VALIDATION_FAILED)
        dispatch(setUserUnauthenticated(true));
      else {
        Vibration.vibrate(ERROR_VIBRATION_TIME);
        onFailure(failure, message);
      }
    };

  return useCode<unknown>({
    check: (otp, { onSuccess, onFailure, onFinish }) => {
      const body = { [kind]: { value, otp, ...modeOf(lastMode) } };
      const fail = unlessExpired(onFailure);
      dispatch(updateDetailsValidateOtps(body, onSuccess, fail, { ...options, onFinish }));
    },
    send: (mode, { onSuccess, onFailure, onFinish }) => {
      const body = { token, [kind]: value, ...modeOf(mode) };
      const fail = unlessExpired(onFailure);
      dispatch(updateDetailsGenerateOtps(body, onSuccess, fail, { ...options, onFinish }));
    },
    onSent: setLastMode,
    onRight: onUpdated,
    onWrong: () => {},
  });
}
