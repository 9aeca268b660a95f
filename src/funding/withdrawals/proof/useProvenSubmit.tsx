import { type ComponentType, useRef, useState } from 'react';

import { type SubmitOptions, useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isCodeRefusal } from '@/app/request/isCodeRefusal';
import { LOGIN_METHOD } from '@/constants/auth';
import { otpHeaderKey, otpModeHeaderKey } from '@/constants/headers';
import { useTranslations } from '@/localisation/context';
import { captureMessage } from '@/services/crashReporting';
import { deviceInfo } from '@/services/device/deviceInfo';
import { getDeviceInfo } from '@/services/device/deviceInfoSlice';
import type { OnCodeRefused } from '@/shared/verification/proof';
import type { VerifyOtpContainerProps } from '@/shared/verification/VerifyOtpContainer';
import { useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { useBiometricForWithdrawal } from './useBiometricForWithdrawal';

type ProofHeaders = Record<string, string>;

interface ProvenRequest<Answer> extends SubmitOptions<Answer> {
  /** Sends the request with the headers that prove who asks for it. */
  send: (
    proof: ProofHeaders,
    done: (answer: Answer) => void,
    failed: (failure?: Failure) => void,
  ) => unknown;
}

interface ProofSettings {
  /** The sheet's content, which asks for a code. */
  OtpContainer: ComponentType<Omit<VerifyOtpContainerProps, 'ids'>>;
  /** What crash reporting hears when the phone couldn't sign, and a code was asked for instead. */
  signingFailure: string;
  /** What the phone asks, where it isn't a withdrawal. */
  prompt?: string;
}

/**
 * Sends what moves money out: the enrolled phone signs for it, any other asks for a code. From the confirmation to
 * the final outcome, prompt and code included, it is busy and swallows a second press. The caller draws `otpSheet`.
 */
export function useProvenSubmit({ OtpContainer, signingFailure, prompt }: ProofSettings) {
  const { general } = useTranslations();
  const { loginMethod } = useAppSelector(getProfile);
  const { credentialId } = useAppSelector(getDeviceInfo);
  const withdrawWithBiometric = useBiometricForWithdrawal(prompt);
  const { submit, isSubmitting } = useSubmit();
  const [isBusy, setBusy] = useState(false);
  // The state comes too late for a second tap in the same frame.
  const isTaken = useRef(false);
  const [askForCode, setAskForCode] =
    useState<(proof: ProofHeaders, onCodeRefused: OnCodeRefused) => void>();

  const setTaken = (taken: boolean) => {
    isTaken.current = taken;
    setBusy(taken);
  };
  const end = () => {
    setAskForCode(undefined);
    setTaken(false);
  };

  function submitWithProof<Answer = unknown>({ send, ...options }: ProvenRequest<Answer>) {
    if (isTaken.current) return;
    setTaken(true);
    const sendWith = (proof: ProofHeaders, onCodeRefused?: OnCodeRefused) =>
      submit<Answer>((done, failed) => send(proof, done, failed), {
        ...options,
        onDone: (answer) => {
          setAskForCode(undefined);
          if (!options.staysBusy) setTaken(false);
          options.onDone?.(answer);
        },
        onRefused: (message, failure) => {
          // A wrong code can be typed again, and a code asked for when the signature won’t do.
          if (onCodeRefused && failure && isCodeRefusal(failure)) return onCodeRefused(failure);
          end();
          if (options.onRefused) options.onRefused(message, failure);
          else showToast(message, { type: 'error' });
        },
        onUnknown: () => {
          end();
          options.onUnknown?.();
        },
      });
    // A phone that has only been logged in with signs along with its first code, and alone from then on.
    const openOtpSheet = (signed?: ProofHeaders) =>
      setAskForCode(
        () => (proof: ProofHeaders, onCodeRefused: OnCodeRefused) =>
          sendWith({ ...signed, ...proof }, onCodeRefused),
      );

    const isEnrolled =
      Boolean(credentialId) &&
      deviceInfo.isPinOrFingerprintSet() &&
      loginMethod === LOGIN_METHOD.PREFERENCES;
    if (!isEnrolled) return openOtpSheet();
    let isCancelled = true;
    void withdrawWithBiometric(
      (headers) => {
        isCancelled = false;
        sendWith(headers, () => openOtpSheet(headers));
      },
      (error) => {
        isCancelled = false;
        captureMessage(signingFailure, { error });
        openOtpSheet();
      },
    ).then(() => isCancelled && end());
  }

  const otpSheet = (
    <ZUIBottomSheetModal
      avoidKeyboard
      showCloseBtn
      isVisible={askForCode !== undefined}
      title={general.otp_section.verify_its_you_caption}
      onDismiss={isSubmitting ? undefined : end}
    >
      <OtpContainer
        isChecking={isSubmitting}
        onCode={({ code }, onCodeRefused) =>
          code &&
          askForCode?.(
            { [otpHeaderKey]: code.otp, [otpModeHeaderKey]: code.otpMode },
            onCodeRefused,
          )
        }
      />
    </ZUIBottomSheetModal>
  );
  return { submitWithProof, isBusy, otpSheet };
}
