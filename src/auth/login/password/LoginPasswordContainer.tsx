import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { analytics } from '@/auth/login/analytics';
import { CaptchaModal } from '@/auth/login/captcha/CaptchaModal';
import { LoginErrorLine } from '@/auth/login/LoginErrorLine';
import { LoginPage } from '@/auth/login/LoginPage';
import { PasswordField } from '@/auth/login/PasswordField';
import { retrieveDeviceInfo } from '@/auth/login/retrieveDeviceInfo';
import { SocialButtons } from '@/auth/login/social/SocialButtons';
import { SocialErrorPopup } from '@/auth/login/social/SocialErrorPopup';
import { loginTestIds } from '@/auth/login/testIds';
import { useBackToLeave } from '@/auth/login/useBackToLeave';
import { useRegister } from '@/auth/login/useRegister';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { endTransaction, logCrashlytics } from '@/services/tracing';
import { forgetCustomer } from '@/store/account/logout';
import { resetAppWithUser } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BiometricButton } from './BiometricButton';
import type { LoginPasswordParams } from './LoginPassword';
import { useBiometricLogin } from './useBiometricLogin';
import { useBiometricWish } from './useBiometricWish';
import { usePasswordLogin } from './usePasswordLogin';
import { useSignInMethod } from './useSignInMethod';

const events = analytics(Routes.LOGIN_PASSWORD);
/** How long the notice about the ended session stays. */
const NOTICE_TIME = 2000;

export function LoginPasswordContainer({ sessionExpired = false }: LoginPasswordParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { login_password_screen: texts, login_screen: login, general } = useTranslations();
  const { email, firstName } = useAppSelector(getProfile);
  const isFocused = useIsFocused();
  const styles = useStyles();
  const [password, setPassword] = useState('');
  const [isNoticeShown, setNoticeShown] = useState(sessionExpired);
  const passwordInput = useRef<TextInput>(null);
  const resetBackPresses = useBackToLeave();
  const register = useRegister(events);
  const signInMethodData = useSignInMethod();
  const biometrics = useBiometricLogin();
  const wish = useBiometricWish();
  const { isBioCheckboxEnabled } = wish;
  const road = usePasswordLogin({ password, isBioCheckboxEnabled });
  const { error, loading } = road;
  const isBusy = loading !== undefined || biometrics.isAuthorising;
  const isPasswordEntry = !isNoticeShown && !biometrics.isAuthorising;

  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.APP_START);
    logCrashlytics('loginPassword: mounted');
    dispatch(retrieveDeviceInfo());
    logAnalyticsScreenView('LoginPassword');
    logAnalytics(events.SCREEN_LOAD_EVENT);
  }, [dispatch]);
  useEffect(() => {
    // Covered, it leaves alone whoever signs up meanwhile.
    if (!email && isFocused) navigation.reset({ index: 0, routes: [{ name: Routes.LOGIN }] });
  }, [email, isFocused, navigation]);
  useTimeout(() => setNoticeShown(false), NOTICE_TIME);
  useEffect(() => {
    if (isPasswordEntry) passwordInput.current?.focus();
  }, [isPasswordEntry]);

  const redirectToNotYou = () => {
    // First, since it ends the session at the server, which the reset forgets.
    void dispatch(forgetCustomer());
    dispatch(resetAppWithUser());
    navigation.reset({ index: 0, routes: [{ name: Routes.LOGIN }] });
    logAnalytics(events.NOT_YOU_CLICK);
  };
  const logIn = () => {
    resetBackPresses();
    return wish.checkFaceIdPermission(road.validate);
  };
  const openForgotPassword = () => {
    logAnalytics(events.FORGOT_PASSWORD_CLICK_EVENT);
    navigation.navigate(Routes.FORGOT_PASSWORD);
  };
  return (
    <LoginPage
      title={firstName ? interpolate(texts.title_text, { name: firstName }) : login.title_text}
      onHelp={() => logAnalytics(events.NEED_HELP_CLICK_EVENT)}
      onCreateAccount={register}
      isBusy={isBusy}
    >
      <View style={styles.account}>
        <TextView color="materialOnSurfaceVariant" style={styles.email}>
          {email}
        </TextView>
        <ZUITextButton
          testID={loginTestIds.NOT_YOU}
          // The login would go on, and open the account of whoever has just been forgotten.
          disabled={isBusy}
          onPress={redirectToNotYou}
        >
          {texts.not_you_cta}
        </ZUITextButton>
      </View>
      {isNoticeShown && sessionExpired && (
        <Announced>
          <ZUIBanner type="warning" showInfoIcon text={texts.session_expired_text} />
        </Announced>
      )}
      {/* Nothing in the form can be touched while a login is under way. */}
      <View style={[styles.form, { pointerEvents: isBusy ? 'none' : 'auto' }]}>
        <PasswordField
          ref={passwordInput}
          value={password}
          state={error?.isPassword ? 'error' : 'default'}
          infoMessage={error?.isPassword && error.text}
          onChangeText={(text) => {
            setPassword(text);
            if (error?.isPassword) road.setError(undefined);
          }}
          onToggle={(isShown) => logAnalytics(events.SHOW_PASSWORD_CLICK_EVENT(isShown))}
          onSubmitEditing={() => void logIn()}
        />
        <ZUITextButton
          textVariant="Label-Bolder-Lg"
          testID={loginTestIds.FORGOT_PASSWORD}
          style={styles.forgotPassword}
          onPress={openForgotPassword}
        >
          {login.forgot_password_cta}
        </ZUITextButton>
        {biometrics.canEnrol && (
          <CheckboxWithLabel
            testID={loginTestIds.BIOMETRIC_CHECKBOX}
            label={texts.biometric_checkbox_label}
            labelProps={{ variant: 'Body2-Reg' }}
            value={isBioCheckboxEnabled}
            onChange={(isTicked) => void wish.toggleSwitchFingerprint(isTicked)}
          />
        )}
      </View>
      <LoginErrorLine
        error={error ?? (biometrics.error ? { text: biometrics.error } : undefined)}
      />
      <ZelButton
        testID={loginTestIds.LOGIN_CTA}
        showLoader={loading === 'EMAIL'}
        disabled={isBusy}
        throttleTime={0}
        containerStyle={styles.login}
        onPress={logIn}
      >
        {general.login_cta}
      </ZelButton>
      {biometrics.isSetUp && (
        <BiometricButton
          isBusy={isBusy}
          onPress={() => {
            // The last attempt’s error would hide why this one fails.
            road.setError(undefined);
            return biometrics.startAuthentication(true);
          }}
        />
      )}
      {signInMethodData.isSocial && (
        <SocialButtons
          only={signInMethodData.method}
          loading={loading}
          onSignIn={road.login}
          onFailure={road.failSocial}
        />
      )}
      <SocialErrorPopup
        {...road.social}
        onShow={(message) => logAnalytics(events.GOOGLE_ERROR_LOAD(message))}
      />
      <CaptchaModal {...road.captcha} />
    </LoginPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  account: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s2,
    marginBottom: spacing.s4,
  },
  email: { flexShrink: 1 },
  form: { marginTop: spacing.s4 },
  forgotPassword: {
    alignSelf: 'flex-end',
    marginTop: spacing.s3,
    marginBottom: spacing.s3,
  },
  login: { marginTop: spacing.s5 },
}));
