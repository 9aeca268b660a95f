import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { analytics } from './analytics';
import { CaptchaModal } from './captcha/CaptchaModal';
import { isEmail } from './email';
import { LoginErrorLine } from './LoginErrorLine';
import { LoginPage } from './LoginPage';
import { PasswordField } from './PasswordField';
import { retrieveDeviceInfo } from './retrieveDeviceInfo';
import { SocialButtons } from './social/SocialButtons';
import { SocialErrorPopup } from './social/SocialErrorPopup';
import { loginTestIds } from './testIds';
import { useBackToLeave } from './useBackToLeave';
import { useLogin } from './useLogin';
import { useRegister } from './useRegister';

const events = analytics(Routes.LOGIN);

interface LoginNewProps {
  /** Leaves the phone's back button to the navigator. */
  disableBackHandling?: boolean;
}

/** The form for somebody whom the phone doesn't know. */
export function LoginNew({ disableBackHandling }: LoginNewProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { login_screen: texts, general } = useTranslations();
  const styles = useStyles();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInput>(null);
  const resetBackPresses = useBackToLeave({ isOff: disableBackHandling });
  const register = useRegister(events);
  const road = useLogin(email, password, resetBackPresses);
  const { error, loading } = road;

  useEffect(() => {
    logAnalytics(events.SCREEN_LOAD_EVENT);
    dispatch(retrieveDeviceInfo());
  }, [dispatch]);

  const typeEmail = (text: string) => {
    setEmail(text);
    if (isEmail(text)) road.setEmailWrong(false);
  };
  const typePassword = (text: string) => {
    setPassword(text);
    if (error?.isPassword) road.setError(undefined);
  };
  const openForgotPassword = () => {
    logAnalytics(events.FORGOT_PASSWORD_CLICK_EVENT);
    navigation.navigate(Routes.FORGOT_PASSWORD);
  };
  return (
    <LoginPage
      title={texts.title_text}
      description={texts.description_text}
      onHelp={() => logAnalytics(events.NEED_HELP_CLICK_EVENT)}
      onCreateAccount={() => {
        resetBackPresses();
        register();
      }}
      isBusy={loading !== undefined}
    >
      <View role="form" style={styles.form}>
        <ZelTextInput
          label={texts.email_label}
          value={email}
          state={road.isEmailWrong ? 'error' : 'default'}
          infoMessage={road.isEmailWrong && texts.emailError}
          inputMode="email"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          enterKeyHint="next"
          submitBehavior="submit"
          testID={loginTestIds.EMAIL}
          onChangeText={typeEmail}
          onBlur={() => road.setEmailWrong(email !== '' && !isEmail(email))}
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
        <PasswordField
          ref={passwordInput}
          value={password}
          state={error?.isPassword ? 'error' : 'default'}
          infoMessage={error?.isPassword && error.text}
          onChangeText={typePassword}
          onToggle={(isShown) => logAnalytics(events.SHOW_PASSWORD_CLICK_EVENT(isShown))}
          onSubmitEditing={() => void road.validate()}
        />
      </View>
      <ZUITextButton
        textVariant="Label-Bolder-Lg"
        testID={loginTestIds.FORGOT_PASSWORD}
        style={styles.forgotPassword}
        onPress={openForgotPassword}
      >
        {texts.forgot_password_cta}
      </ZUITextButton>
      <LoginErrorLine error={error} />
      <ZelButton
        testID={loginTestIds.LOGIN_CTA}
        showLoader={loading === 'EMAIL'}
        disabled={loading !== undefined}
        // The road itself takes one attempt at a time, and a mistake is mended faster than in a second.
        throttleTime={0}
        containerStyle={styles.login}
        onPress={road.validate}
      >
        {general.login_cta}
      </ZelButton>
      <SocialButtons loading={loading} onSignIn={road.login} onFailure={road.failSocial} />
      <SocialErrorPopup
        {...road.social}
        onShow={(message) => logAnalytics(events.GOOGLE_ERROR_LOAD(message))}
      />
      <CaptchaModal {...road.captcha} />
    </LoginPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { marginTop: spacing.s8, gap: spacing.s5 },
  login: { marginTop: spacing.s5 },
  forgotPassword: { alignSelf: 'flex-end', marginTop: spacing.s3 },
}));
