import { useEffect } from 'react';

import { useTranslations } from '@/localisation/context';
import { VerifyIdentityPopup } from '@/shared/verification/VerifyIdentityPopup';
import { useAppDispatch } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';

import { OtpPage } from './OtpPage';
import { useDeviceRegistration, type Wish } from './useDeviceRegistration';

/** For somebody who is logged in, and wants to do so with face or finger from now on. */
export function EnrolmentCode({ isBioCheckboxEnabled, shouldRetainPreference }: Wish) {
  const dispatch = useAppDispatch();
  const { dismiss_cta: skip } = useTranslations().otp_screen.fingerprint_login;
  const registration = useDeviceRegistration({ isBioCheckboxEnabled, shouldRetainPreference });
  // The page names the number that the code goes to.
  useEffect(() => dispatch(fetchUserInfoData()), [dispatch]);
  return (
    <OtpPage isLoading={registration.isLoading} isRegistering={registration.isRegistering}>
      <VerifyIdentityPopup onSuccess={(proof) => registration.continueLogin(proof?.access_token)} />
      <ZUITextButton style={{ alignSelf: 'center' }} onPress={registration.skipOnAuthentication}>
        {skip}
      </ZUITextButton>
    </OtpPage>
  );
}
