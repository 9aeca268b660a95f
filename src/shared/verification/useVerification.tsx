import { useRef, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { captureMessage } from '@/services/crashReporting';
import { getDeviceInfo } from '@/services/device/deviceInfoSlice';
import { networkStatus } from '@/services/network';
import { useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { getVerification, type OnCodeRefused, type Proof } from './proof';
import { getSignedHeaders } from './requests';
import { VerifyOtpContainer } from './VerifyOtpContainer';

type Send = (proof: Proof, onCodeRefused?: OnCodeRefused) => void;

/**
 * Has the customer prove who they are, in the way that they logged in. `verify` hands the proof to the request that
 * needs it. Draw `otpStep` once, and close it when that request has ended with anything but a refused code.
 */
export function useVerification(isSending: boolean) {
  const { general } = useTranslations();
  const { loginMethod, userId } = useAppSelector(getProfile);
  const { credentialId = '' } = useAppSelector(getDeviceInfo);
  const [waiting, setWaiting] = useState<{ send: Send }>();
  const isPrompting = useRef(false);

  const showOtpModal = (send: Send) => setWaiting({ send });
  const closeOtpStep = () => setWaiting(undefined);
  const showFingerprintAuthDialog = async (send: Send) => {
    isPrompting.current = true;
    let headers: Proof['headers'];
    try {
      headers = await getSignedHeaders(userId, credentialId, {
        promptMessage: general.confirm_fingerprint_text,
        cancelButtonText: general.dismiss_cta,
      });
    } catch (error) {
      // It may have lost its key, as when a further finger is added to it. A code does as well.
      captureMessage('Biometric confirmation failed', { error });
      showOtpModal(send);
    } finally {
      isPrompting.current = false;
    }
    // A phone that has only been logged in with signs along with its first code, and alone from then on.
    if (headers)
      send({ headers }, () =>
        showOtpModal((proof, refused) => send({ ...proof, headers }, refused)),
      );
  };

  const verify = (send: Send) => {
    if (isSending || isPrompting.current || !networkStatus.getNetworkStatus()) return;
    const verification = getVerification(loginMethod, credentialId !== '');
    if (verification === 'otp') showOtpModal(send);
    if (verification === 'biometric') void showFingerprintAuthDialog(send);
  };

  const otpStep = (
    <ZUIBottomSheetModal
      avoidKeyboard
      isVisible={waiting !== undefined}
      title={general.otp_section.verify_its_you_caption}
      onDismiss={isSending ? undefined : closeOtpStep}
    >
      <VerifyOtpContainer
        isChecking={isSending}
        onCode={(proof, onCodeRefused) => waiting?.send(proof, onCodeRefused)}
      />
    </ZUIBottomSheetModal>
  );
  return { verify, closeOtpStep, otpStep };
}
