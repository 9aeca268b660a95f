import { useEffect } from 'react';
import { StatusBar, View } from 'react-native';

import { enterApp } from '@/auth/store/session';
import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { useTranslations } from '@/localisation/context';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setKycCheckCompleteStatus } from '@/store/ui/slice';
import { getAccessToken } from '@/store/user/selectors';
import { kycInProgressStatus } from '@/store/user/slice';
import { Announced } from '@/ui/feedback/Announced';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { EMAIL_VERIFIED_LOAD } from './analytics';

const TITLE = 'Email OTP Verify Success';
const READING_TIME = 2000;

/** Says on a whole page that the address is verified, then opens the app for whoever has a session. */
export function VerifyEmailOTPSuccess() {
  const dispatch = useAppDispatch();
  const texts = useTranslations().verify_email_screen;
  const hasSession = useAppSelector(getAccessToken) !== '';
  const { isDark } = useTheme();
  const styles = useStyles();

  useEffect(() => {
    logAnalyticsScreenView(TITLE);
    logAnalytics(EMAIL_VERIFIED_LOAD);
  }, []);
  useTimeout(
    () => {
      dispatch(setKycCheckCompleteStatus(false));
      dispatch(kycInProgressStatus(true));
      dispatch(enterApp());
    },
    hasSession ? READING_TIME : undefined,
  );

  return (
    <View style={styles.page}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <ZUIIcon source={CheckCircleFilled} size={180} color="GR02" />
      <Announced>
        <ZUITextView variant="Body1-Reg" style={styles.text}>
          {texts.verified_page_text}
        </ZUITextView>
      </Announced>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, alignItems: 'center', paddingTop: '40%', backgroundColor: colors.G01 },
  text: { marginTop: spacing.s10, paddingHorizontal: spacing.s4, textAlign: 'center' },
}));
