import { useState } from 'react';

import { OtpComponent } from '@/auth/login/otp/OtpComponent';
import { useTranslations } from '@/localisation/context';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { updateMobileDetailsInStore, updateUserProfile } from '@/store/user/slice';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { type ContactKind, useContactCode } from './useContactCode';

const testIds = addPackage({
  CONTAINER: 'edit_account_otp_container',
  PHONE_OTP_CONTAINER: 'phone_otp_container',
  EMAIL_OTP_CONTAINER: 'email_otp_container',
});

/** Keeps a detail that the server has changed. */
const storeContact =
  (kind: ContactKind, value: string): AppThunk =>
  (dispatch) => {
    // The phone was enrolled under the old details.
    dispatch(updateDeviceInfo({ credentialId: undefined }));
    if (kind === 'email') {
      dispatch(updateUserProfile({ email: value, isLoggedIn: false }));
      return;
    }
    const [mobileCountryCode, mobileNumber] = value.replace('+', '').split('-');
    dispatch(updateMobileDetailsInStore({ mobileCountryCode, mobileNumber, mobileVerified: true }));
  };

interface EditAccountDetailsOtpContainerProps {
  /** The new number, as "+65-81234567". */
  phone?: string;
  /** The new address. */
  email?: string;
  /** Of the identity check, where there was one. */
  token?: string;
  /** Called once everything new is confirmed. */
  onUpdated: () => void;
}

/** Asks for the codes that went to a customer's new number and address. */
export function EditAccountDetailsOtpContainer({
  phone,
  email,
  token,
  onUpdated,
}: EditAccountDetailsOtpContainerProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTranslations().editAccountDetailsOtp;
  const [open, setOpen] = useState(() =>
    [
      { kind: 'phone' as const, value: phone },
      { kind: 'email' as const, value: email },
    ].flatMap(({ kind, value }) => (value ? { kind, value } : [])),
  );
  const finish = (kind: ContactKind, value: string) => {
    dispatch(storeContact(kind, value));
    const text = kind === 'email' ? texts.emailSuccessMsg : texts.mobileSuccessMsg;
    ZUIToast.show(text, { type: 'success', showInfoIcon: true });
    const left = open.filter((one) => one.kind !== kind);
    if (left.length > 0) setOpen(left);
    else onUpdated();
  };
  return (
    <KeyboardHandledScrollView testID={testIds.CONTAINER} contentContainerStyle={styles.page}>
      {open.map(({ kind, value }, index) => (
        <ContactCode
          key={kind}
          kind={kind}
          value={value}
          token={token}
          autoFocus={index === 0}
          onUpdated={() => finish(kind, value)}
        />
      ))}
    </KeyboardHandledScrollView>
  );
}

interface ContactCodeProps {
  kind: ContactKind;
  value: string;
  token?: string;
  autoFocus: boolean;
  onUpdated: () => void;
}

function ContactCode({ kind, value, token, autoFocus, onUpdated }: ContactCodeProps) {
  const code = useContactCode(kind, value, token, onUpdated);
  return (
    <OtpComponent
      type={kind}
      value={value.replace('-', ' ')}
      otp={code.otp}
      otpError={code.error}
      timer={code.countdown.time}
      loaderOn={code.countdown.visible}
      canResendOtp={!code.countdown.visible}
      autoFocus={autoFocus}
      testID={kind === 'phone' ? testIds.PHONE_OTP_CONTAINER : testIds.EMAIL_OTP_CONTAINER}
      onChangeSingle={code.verifyOtp}
      resendOtp={code.resendOtp}
      onTimerFinish={code.allowResend}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s10, padding: spacing.s6 },
}));
