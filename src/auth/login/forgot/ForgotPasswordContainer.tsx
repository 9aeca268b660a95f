import { useEffect, useState } from 'react';
import { Linking, View } from 'react-native';

import { getApiUrl } from '@/app/request/urls/selectors';
import { isEmail, withoutSpaces } from '@/auth/login/email';
import { WhatsAppHelpIconButton } from '@/auth/login/help/WhatsAppHelpIconButton';
import { requestPasswordReset } from '@/auth/login/loginCalls';
import { useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureException, captureMessage } from '@/services/crashReporting';
import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { useAppSelector } from '@/store/hooks';
import { selectUserEmail } from '@/store/user/selectors';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { ForgotPasswordEvents } from './analytics';

export function ForgotPasswordContainer() {
  const { countryConstants, strings } = useLocale();
  const { new_forgot_password_screen: texts, login_screen: login, errors } = strings;
  const { SUPPORT_EMAIL, SUPPORT_EMAIL_LINK, WHATSAPP_HELP_LINK } = countryConstants;
  const baseUrl = useAppSelector(getApiUrl);
  const [email, setEmail] = useState(useAppSelector(selectUserEmail) ?? '');
  const [error, setError] = useState('');
  const [isSending, setSending] = useState(false);
  const [isSent, setSent] = useState(false);
  const styles = useStyles();

  useEffect(() => logAnalytics(ForgotPasswordEvents.SCREEN_LOAD), []);

  const submit = async () => {
    if (isSending) return;
    if (!isEmail(email)) {
      setError(login.emailError);
      return;
    }
    setError('');
    setSending(true);
    const failure = await requestPasswordReset(withoutSpaces(email), baseUrl);
    setSending(false);
    setSent(!failure);
    if (failure) {
      setError(failure.refusal.message ?? errors.unknown_error_text);
      captureMessage('Forgot password request failed', { error: failure.error });
    } else logAnalytics(ForgotPasswordEvents.ON_SUCCESS);
  };
  const writeToSupport = () => {
    logAnalytics(ForgotPasswordEvents.SUPPORT_EMAIL_CLICK);
    Linking.openURL(SUPPORT_EMAIL_LINK).catch((cause: unknown) => captureException(cause));
  };

  const HelpButton = WHATSAPP_HELP_LINK ? WhatsAppHelpIconButton : HelpIconButton;
  return (
    <View style={styles.page}>
      <KeyboardHandledScrollView contentContainerStyle={styles.content}>
        <ZUITextView variant="Price3-Reg" role="heading">
          {texts.title}
        </ZUITextView>
        <ZUIFormTextInput
          label={texts.description}
          aria-label={login.email_label}
          value={email}
          error={error}
          inputMode="email"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          enterKeyHint="send"
          containerStyle={styles.field}
          onChangeText={(text) => {
            setEmail(text);
            setError('');
            setSent(false);
          }}
          onSubmitEditing={() => void submit()}
        />
        <ZUIButton showLoader={isSending} throttleTime={0} onPress={submit}>
          {texts.submit_cta}
        </ZUIButton>
        <Announced onlyChanges>
          <View style={styles.result}>
            {isSent && (
              <ZUIBanner type="success" showInfoIcon text={texts.reset_instructions_text} />
            )}
          </View>
        </Announced>
        <ZUITextView color="B03" style={styles.forgotEmail}>
          <Interpolate
            str={texts.forgot_email_text}
            values={{ supportEmail: SUPPORT_EMAIL }}
            components={{
              parent: <ZUITextView color="B03" />,
              highlight: <ZUITextView variant="Sub3-Semi" color="B07" onPress={writeToSupport} />,
            }}
          />
        </ZUITextView>
      </KeyboardHandledScrollView>
      <HelpButton onPress={() => logAnalytics(ForgotPasswordEvents.HELP_BUTTON_CLICK)} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { padding: spacing.s6 },
  field: { marginVertical: spacing.s6 },
  result: { marginTop: spacing.s4 },
  forgotEmail: { marginTop: spacing.s6, textAlign: 'center' },
}));
