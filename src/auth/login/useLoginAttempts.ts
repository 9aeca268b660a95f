import { useRef, useState } from 'react';

import { getApiUrl } from '@/app/request/urls/selectors';
import { API_STATUS } from '@/constants/apiStatus';
import { isMethodSocial, type SignupMethod } from '@/constants/auth';
import { useTranslations } from '@/localisation/context';
import { automaticPrompt } from '@/services/biometrics/automaticPrompt';
import { networkStatus } from '@/services/network';
import { useAppSelector } from '@/store/hooks';
import { useTimeout } from '@/ui/hooks/useTimeout';

import { type LoginOutcome, sendLogin } from './loginCalls';
import { useStateOfRegion } from './useStateOfRegion';

export interface LoginAttempt {
  /** Of Google or Apple; empty for a login with a password. */
  idToken: string;
  /** Only Apple's. */
  authorizationCode?: string;
  method: SignupMethod;
  email: string;
  /** In place of the typed one. */
  password?: string;
}

export interface LoginError {
  text: string;
  /** The password field is marked as well. */
  isPassword?: boolean;
  /** Seconds after which it no longer holds. */
  waitTime?: number;
}

const isWrongPassword = (outcome: LoginOutcome) =>
  outcome.kind === 'refused' && outcome.refusal.code === API_STATUS.INVALID_CREDENTIALS;

/** Shows why an attempt failed: at the form, or in the pop-up of Google and Apple. */
type Fail = (method: SignupMethod, error: LoginError) => void;

/**
 * What both login screens do with an attempt: one at a time, again with the captcha's token where the server
 * wants one. What the answer means is up to the screen, which gets each outcome.
 */
export function useLoginAttempts(
  password: string,
  follow: (outcome: LoginOutcome, attempt: LoginAttempt, fail: Fail) => unknown,
) {
  const { login_screen: texts, errors } = useTranslations();
  const baseUrl = useAppSelector(getApiUrl);
  const [error, setError] = useStateOfRegion<LoginError | undefined>(undefined);
  const [socialError, setSocialError] = useState('');
  const [loading, setLoading] = useState<SignupMethod>();
  const [waiting, setWaiting] = useState<LoginAttempt>();
  const isBusy = useRef(false);
  useTimeout(() => setError(undefined), error?.waitTime && error.waitTime * 1000);

  const fail: Fail = (method, failure) =>
    isMethodSocial(method) ? setSocialError(failure.text) : setError(failure);

  const messages: Partial<Record<LoginOutcome['kind'], string>> = {
    offline: texts.offline_text,
    timeout: texts.timeout_text,
    failed: errors.unknown_error_text,
  };
  const send = async (attempt: LoginAttempt, captchaToken?: string): Promise<LoginOutcome> => {
    const { idToken, authorizationCode, method, email } = attempt;
    if (!networkStatus.getNetworkStatus()) return { kind: 'offline', error: 'offline' };
    setLoading(method);
    const data = idToken
      ? { idToken, authorizationCode }
      : { email, password: attempt.password ?? password };
    return sendLogin(data, method, baseUrl, captchaToken);
  };

  const login = async (given: LoginAttempt, captchaToken?: string) => {
    if (isBusy.current) return;
    isBusy.current = true;
    automaticPrompt.preventAutoBiometrics = false;
    setError(undefined);
    try {
      // Blanks around it have been pasted along, or belong to an older password. A wrong try may count towards a block.
      const trimmed = password.trim();
      const isTypedOne = !given.idToken && given.password === undefined;
      const hasBlanks = isTypedOne && trimmed !== password;
      let attempt = given;
      let outcome = await send(hasBlanks ? { ...given, password: trimmed } : given, captchaToken);
      if (hasBlanks && isWrongPassword(outcome)) {
        const typed = { ...given, password };
        const other = await send(typed);
        if (!isWrongPassword(other)) [attempt, outcome] = [typed, other];
      }
      if (outcome.kind === 'captcha') setWaiting(attempt);
      const text = messages[outcome.kind];
      if (text) fail(attempt.method, { text });
      await follow(outcome, attempt, fail);
    } finally {
      isBusy.current = false;
      setLoading(undefined);
    }
  };

  return {
    login,
    /** The method whose button shows that it is busy. */
    loading,
    error,
    setError,
    social: {
      message: socialError,
      onDismiss: () => setSocialError(''),
    },
    /** Google or Apple themselves failed. */
    failSocial: () => setSocialError(errors.unknown_error_text),
    captcha: {
      isVisible: waiting !== undefined,
      onSuccess: (token: string) => {
        setWaiting(undefined);
        if (waiting) void login(waiting, token);
      },
      onDismiss: () => setWaiting(undefined),
    },
  };
}
