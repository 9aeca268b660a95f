import { useEffect } from 'react';
import { View } from 'react-native';

import { OTP_TYPES } from '@/constants/auth';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as lock } from '@/forms-charts/icons/phosphor/lock-simple';
import { useTranslations } from '@/localisation/context';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { OtpComponent } from '@/shared/verification/OtpComponent';
import { useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { otpAnalytics } from './analytics';
import type { OtpParams } from './OtpScreen';
import { OtpSuccessPopup } from './OtpSuccessPopup';
import { useDeviceRegistration } from './useDeviceRegistration';
import { useLoginOtp } from './useLoginOtp';

const Lock = createIcon(lock, phosphor);

export function OtpContainer({ params }: { params: OtpParams }) {
  const { otp_screen: texts, general } = useTranslations();
  const { mobile = '', encodedEmail = '' } = useAppSelector(getProfile);
  const styles = useStyles();
  const registration = useDeviceRegistration(params);
  const codes = useLoginOtp(params, registration.continueLogin);
  const isByEmail = codes.otpType === OTP_TYPES.EMAIL;

  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.LOGIN_COMMON, false);
    logAnalyticsScreenView('Login OTP');
  }, []);

  return (
    <View style={styles.page}>
      <KeyboardHandledScrollView contentContainerStyle={styles.content}>
        <ZUITextView variant="Price3-Reg" role="heading" style={styles.title}>
          {general.otp_section.title_text}
        </ZUITextView>
        <OtpComponent
          type={isByEmail ? 'email' : 'phone'}
          value={isByEmail ? encodedEmail : mobile}
          otp={codes.otp}
          otpError={codes.error}
          timer={codes.countdown.time}
          round={codes.countdown.round}
          loaderOn={codes.countdown.visible}
          canResendOtp={codes.canResend}
          modes={params.otpModes?.length ? params.otpModes : undefined}
          onChangeSingle={codes.changeOtp}
          resendOtp={codes.sendOTP}
          onTimerFinish={codes.allowResend}
        />
        <View style={styles.safety}>
          <ZUIIcon source={Lock} size={16} color="B03" />
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.safetyText}>
            {general.otp_section.safety_text}
          </ZUITextView>
        </View>
      </KeyboardHandledScrollView>
      <HelpIconButton onPress={() => logAnalytics(otpAnalytics.HELP_CLICK)} />
      {(codes.isLoading || registration.isLoading) && <Loader withOverlay />}
      <OtpSuccessPopup isVisible={registration.isRegistering} text={texts.verified_text} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  // On small phones the last line would end up behind the help button.
  content: { padding: spacing.s6, paddingBottom: 150 },
  title: { marginBottom: spacing.s2 },
  safety: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    marginTop: spacing.s4,
  },
  safetyText: { flexShrink: 1 },
}));
