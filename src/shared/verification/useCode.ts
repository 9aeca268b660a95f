import { useRef, useState } from 'react';

import type { ApiOptions, Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import type { CodeRefusal, OtpWaitReply } from '@/auth/store/signUpApi';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { OTP_LENGTH, OTP_RESEND_SECONDS } from '@/constants/limits';
import { useTranslations } from '@/localisation/context';

type Callbacks<Reply> = Required<Pick<ApiOptions<Reply>, 'onSuccess' | 'onFailure' | 'onFinish'>>;

interface CodeSettings<Reply> {
  /** Both send a request and hand on what comes back. */
  check: (otp: string, callbacks: Callbacks<Reply>) => void;
  send: (mode: OtpType, callbacks: Callbacks<OtpWaitReply>) => void;
  onRight: (reply: Reply) => void;
  onWrong: (message: string) => void;
  /** A further code is on its way, or may be. */
  onSent?: (mode: OtpType) => void;
  /** Why the first one wasn't sent. */
  refusal?: CodeRefusal;
}

/** The entry of a code that proves an address or a number. The first one is on its way already, or goes out with `sendOtp`. */
export function useCode<Reply>({
  check,
  send,
  onRight,
  onWrong,
  onSent,
  refusal,
}: CodeSettings<Reply>) {
  const { unknown_error_text: unknownError } = useTranslations().errors;
  const [otp, setOtp] = useState('');
  const [error, setError] = useState(refusal?.message ?? '');
  const [isSent, setSent] = useState(!refusal);
  const [isWrong, setWrong] = useState(false);
  const [countdown, setCountdown] = useState({
    time: refusal?.details?.waitTime ?? OTP_RESEND_SECONDS,
    visible: true,
    round: 0,
  });
  const isChecking = useRef(false);
  const isSending = useRef(false);

  const waitFor = (time: number) =>
    setCountdown(({ round }) => ({ time, visible: true, round: round + 1 }));
  const allowResend = () => {
    setCountdown((last) => ({ ...last, visible: false }));
    // It may have said how long to wait.
    setError('');
    setWrong(false);
  };

  const verifyOtp = (code: string) => {
    // What is typed too much doesn't take the place of the code that is being checked.
    if (isChecking.current) return;
    setOtp(code);
    setWrong(false);
    if (code.length !== OTP_LENGTH) return;
    isChecking.current = true;
    setError('');
    let isRight = false;
    check(code, {
      onSuccess: (reply) => {
        isRight = true;
        onRight(reply);
      },
      onFailure: ({ response }: Failure, message = unknownError) => {
        const { waitTime } = response?.data?.details ?? {};
        // Whoever has to wait needn't look for a mistake in the code.
        if (typeof waitTime === 'number') waitFor(waitTime);
        else setWrong(true);
        setError(message);
        onWrong(message);
      },
      // The right code counts once.
      onFinish: () => (isChecking.current = isRight),
    });
  };

  const sendOtp = (mode: OtpType) => {
    if (isSending.current) return;
    isSending.current = true;
    setOtp('');
    setError('');
    setWrong(false);
    send(mode, {
      onSuccess: (reply) => {
        if (reply?.data) {
          // Nothing went out: the code that somebody has already still counts.
          setError(reply.data.message);
          waitFor(reply.data.details?.waitTime ?? OTP_RESEND_SECONDS);
        } else {
          waitFor(OTP_RESEND_SECONDS);
          setSent(true);
          onSent?.(mode);
        }
      },
      onFailure: (failure, message = unknownError) => {
        const { waitTime } = failure.response?.data?.details ?? {};
        if (typeof waitTime === 'number') waitFor(waitTime);
        else allowResend();
        setError(message);
        // A text message may come all the same, and would be refused as the code of an earlier call.
        if (mode === OTP_TYPES.SMS && isUnknown(failure)) onSent?.(mode);
      },
      onFinish: () => (isSending.current = false),
    });
  };
  const resendOtp = (mode: OtpType) => {
    if (!countdown.visible) sendOtp(mode);
  };

  return { otp, error, isWrong, isSent, countdown, verifyOtp, sendOtp, resendOtp, allowResend };
}
