import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import type { OtpScreenType } from '@/constants/auth';
import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { EditAccountDetailsOtpContainer } from './EditAccountDetailsOtpContainer';

export interface ContactOtpParams {
  screenType: OtpScreenType;
  /** Whichever is to change; each has got a code. */
  email?: string;
  phone?: string;
}

/** Confirms the details that a customer has changed on the page before. */
export function ContactOtpScreen() {
  const navigation = useAppNavigation();
  const params = useParams(Routes.OTP);
  const { title } = useTranslations().editAccountDetailsOtp;
  return (
    <ZUIPageWrapper navigationBarProps={{ title, showBackButton: true }}>
      <EditAccountDetailsOtpContainer
        email={params.email}
        phone={params.phone}
        // The form with the old details closes as well.
        onUpdated={() => navigation.pop(2)}
      />
    </ZUIPageWrapper>
  );
}
