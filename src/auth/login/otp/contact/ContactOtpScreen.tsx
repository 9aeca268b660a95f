import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { OtpScreenType } from '@/constants/auth';
import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { EditAccountDetailsOtpContainer } from './EditAccountDetailsOtpContainer';

interface ContactOtpParams {
  screenType: OtpScreenType;
  /** Whichever is to change; each has got a code. */
  email?: string;
  phone?: string;
}

/** Confirms the details that a customer has changed on the page before. */
export function ContactOtpScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Otp: ContactOtpParams }, 'Otp'>>();
  const { title } = useTranslations().editAccountDetailsOtp;
  return (
    <ZUIPageWrapper navigationBarProps={{ title, showBackButton: true }}>
      <EditAccountDetailsOtpContainer
        email={params.email}
        phone={params.phone}
        // The form with the old details closes as well.
        onUpdated={() => navigation.dispatch(StackActions.pop(2))}
      />
    </ZUIPageWrapper>
  );
}
