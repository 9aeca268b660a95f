import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getApiUrl } from '@/app/request/urls/selectors';
import { analytics } from '@/auth/login/analytics';
import { isEmail, withoutSpaces } from '@/auth/login/email';
import { requestLoginCode } from '@/auth/login/loginCalls';
import { type LoginAttempt, useLoginAttempts } from '@/auth/login/useLoginAttempts';
import type { AuthErrorBody, LoginResponse } from '@/auth/store/requests';
import { enterApp, storeSession } from '@/auth/store/session';
import { API_STATUS } from '@/constants/apiStatus';
import {
  isMethodSocial,
  LOGIN_METHOD,
  type OtpType,
  SIGNUP_METHOD,
  type SignupMethod,
} from '@/constants/auth';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureMessage } from '@/services/crashReporting';
import { getDeviceInfo } from '@/services/device/deviceInfoSlice';
import { networkDiagnostics } from '@/services/networkDiagnostics';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { endTransaction, startTransaction } from '@/services/tracing';
import { getOtpSourceAction, otpSourceEvent } from '@/shared/verification/otpSource';
import { hasCode } from '@/shared/verification/useCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { updateUserProfile } from '@/store/user/slice';

const API_NAME = '/login - password';

interface Given {
  password: string;
  isBioCheckboxEnabled: boolean;
}

/** The road of somebody whom the phone remembers: the address is known. */
export function usePasswordLogin({ password, isBioCheckboxEnabled }: Given) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { login_screen: texts, errors } = useTranslations();
  const baseUrl = useAppSelector(getApiUrl);
  const { email = '', loginMethod } = useAppSelector(getProfile);
  const { credentialId } = useAppSelector(getDeviceInfo);

  const otpParams = {
    sourceScreen: Routes.LOGIN_PASSWORD,
    isBioCheckboxEnabled,
    shouldRetainPreference: loginMethod === LOGIN_METHOD.PREFERENCES && Boolean(credentialId),
  };

  const enter = (answer: LoginResponse | undefined, method: SignupMethod) => {
    if (!answer?.user?.email) return;
    const events = analytics(Routes.LOGIN_PASSWORD, method);
    logAnalytics(events.LOGIN_EVENT());
    logAnalytics(events.MOENGAGE_LOGIN_EVENT(true));
    dispatch(storeSession(answer, { signupMethod: method }));
    // A phone that logs in by itself takes a code first, also where the login has none.
    if (isBioCheckboxEnabled)
      navigation.navigate(Routes.BR_OTP, { ...otpParams, isLoggedIn: true });
    else dispatch(enterApp());
  };

  const generateOtp = async (token: string, otpModes: OtpType[] = []) => {
    const status = keyValueStorage.getString(STORAGE_KEYS.ANALYTICS_BIOMETRICS_STATUS) ?? '';
    logAnalytics(otpSourceEvent(status));
    const failure = await requestLoginCode({ token }, baseUrl);
    const { code, message, details } = failure?.refusal ?? {};
    if (failure && !code)
      captureMessage('Generate OTP API request failed', { error: failure.error });
    navigation.navigate(Routes.BR_OTP, {
      ...otpParams,
      otpModes,
      isCodeSent: !failure || hasCode(failure.refusal, false),
      errorMessage: failure && (message ?? errors.unknown_error_text),
      timer: details?.waitTime,
      otpSourceAnalytics: { eventName: getOtpSourceAction(status), reasonLabel: status },
    });
  };

  /** What the server has to say. Answers what to tell the customer. */
  const handleErrorResponse = async (refusal: AuthErrorBody, method: SignupMethod) => {
    const { code, message = errors.unknown_error_text, details = {} } = refusal;
    const events = analytics(Routes.LOGIN_PASSWORD, method);
    if (code === API_STATUS.OTP_VERIFY && details.mfa_token) {
      logAnalytics(events.LOGIN_EVENT());
      dispatch(
        updateUserProfile({
          token: details.mfa_token,
          mobile: details.phone,
          encodedEmail: details.email,
          isSocialSignin: isMethodSocial(method),
        }),
      );
      await generateOtp(details.mfa_token, details.otpModes);
      return undefined;
    }
    logAnalytics(events.LOGIN_EVENT(message));
    logAnalytics(events.MOENGAGE_LOGIN_EVENT(false));
    return message;
  };

  const attempts = useLoginAttempts(password, async (outcome, { method }, fail) => {
    if (outcome.kind === 'in') {
      enter(outcome.answer, method);
      return;
    }
    endTransaction(SENTRY_TRANSACTIONS.LOGIN_COMMON, false);
    if (outcome.kind === 'offline') return;
    networkDiagnostics.processNetworkErrorData({ apiName: API_NAME, error: outcome.error });
    if (outcome.kind === 'refused') {
      const text = await handleErrorResponse(outcome.refusal, method);
      if (text) fail(method, { text, isPassword: true });
    } else if (outcome.kind !== 'captcha') {
      networkDiagnostics.setLoginSuccess(false);
      captureMessage('Login API request failed', { error: outcome.error });
    }
  });

  const login = (attempt: LoginAttempt) => {
    startTransaction(SENTRY_TRANSACTIONS.LOGIN_COMMON);
    return attempts.login(attempt);
  };
  const validate = () => {
    if (!isEmail(email)) return undefined;
    if (password.trim() !== '')
      return login({ idToken: '', method: SIGNUP_METHOD.EMAIL, email: withoutSpaces(email) });
    attempts.setError({ text: texts.password_required_text, isPassword: true });
    return undefined;
  };
  return { ...attempts, login, validate };
}
