import { useState } from 'react';

import { isSignupSecurityEnabled } from '@/app/init/store/selectors';
import { executeRecaptchaAction, RecaptchaDefaultActions } from '@/platform/recaptcha';
import { getFeatureFlagValue } from '@/services/device/clientInfoSlice';
import { useAppSelector } from '@/store/hooks';

const ACTION = RecaptchaDefaultActions.SIGNUP;
/** Comes with the client info: the customer solves a captcha, besides the one that runs unseen. */
const MANUAL_CAPTCHA = 'manualCaptcha';

export interface CaptchaTokens {
  captchaToken?: string;
  captchaActionName?: string;
  manualCaptchaToken?: string;
}

interface CaptchaSettings<Attempt> {
  submit: (attempt: Attempt, tokens: CaptchaTokens) => void;
  /** There is no proof that a person sends this, so it isn't sent. */
  refuse: (attempt: Attempt) => void;
  /** The customer closed the captcha. */
  drop: (attempt: Attempt) => void;
  /** False leaves the manual one to the server, which asks for it when it wants one. */
  hasManualCaptcha?: boolean;
}

/** Gets the proof that a person signs up, before anything is sent. */
export function useSignUpCaptcha<Attempt>({
  submit,
  refuse,
  drop,
  hasManualCaptcha = true,
}: CaptchaSettings<Attempt>) {
  const isSecured = useAppSelector(isSignupSecurityEnabled);
  const isManual =
    useAppSelector((state) => getFeatureFlagValue(state, MANUAL_CAPTCHA)) && hasManualCaptcha;
  const [pending, setPending] = useState<{ attempt: Attempt; tokens: CaptchaTokens }>();

  const verifyCaptcha = async (attempt: Attempt) => {
    const captchaToken = isSecured ? await executeRecaptchaAction(ACTION) : undefined;
    if (captchaToken === null && !isManual) {
      refuse(attempt);
      return;
    }
    const tokens = captchaToken
      ? { captchaToken, captchaActionName: ACTION.toLowerCase() }
      : undefined;
    if (isManual) setPending({ attempt, tokens: tokens ?? {} });
    else submit(attempt, tokens ?? {});
  };

  return {
    verifyCaptcha,
    captcha: {
      isVisible: pending !== undefined,
      onSuccess: (manualCaptchaToken: string) => {
        setPending(undefined);
        if (pending) submit(pending.attempt, { ...pending.tokens, manualCaptchaToken });
      },
      onDismiss: () => {
        setPending(undefined);
        if (pending) drop(pending.attempt);
      },
    },
  };
}
