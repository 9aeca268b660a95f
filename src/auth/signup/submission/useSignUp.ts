import { useRef, useState } from 'react';

import { setInlineLoader } from '@/app/init/inlineLoader';
import { DeepLinkService } from '@/app/links/deepLinkService';
import { getCodeOfLink } from '@/auth/signup/promo/getPromoCode';
import { showSuccess } from '@/auth/signup/showSuccess';
import { enterApp, storeSession } from '@/auth/store/session';
import { signUpApi, type SignUpReply, type SignUpRequest } from '@/auth/store/signUpApi';
import { SIGNUP_METHOD, type SignupMethod } from '@/constants/auth';
import { UserFlags } from '@/constants/flags';
import { LOADER_TAG } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { setAnalyticsUserId, setMoengageUserProps } from '@/services/analytics/identity';
import { logEvent } from '@/services/analytics/logEvent';
import { Blitzllama } from '@/services/surveys';
import { forgetCustomer } from '@/store/account/logout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { getAccessToken } from '@/store/user/selectors';
import { setKycDetails, setUserFlag, updateUserProfile } from '@/store/user/slice';

import { type CaptchaTokens, useSignUpCaptcha } from './useSignUpCaptcha';
import { dropInvitation, selectSignUpProduct, useCircumstances } from './useSignUpContext';

const LOADERS = {
  [SIGNUP_METHOD.EMAIL]: LOADER_TAG.SIGNUP_SELECT_MANUAL,
  [SIGNUP_METHOD.GOOGLE]: LOADER_TAG.SIGNUP_SELECT_GOOGLE,
  [SIGNUP_METHOD.APPLE]: LOADER_TAG.SIGNUP_SELECT_APPLE,
};

export interface SignUpAttempt {
  method: SignupMethod;
  /** What the form, or Google or Apple, say about the newcomer. */
  details: Pick<SignUpRequest, 'email' | 'subscribeToMarketingCommunications'> &
    Partial<SignUpRequest>;
  /** Shows what went wrong. */
  fail: (message: string) => void;
}

/** What a screen logs about its sign-ups. */
export interface SignUpEvents {
  onSuccess: (attempt: SignUpAttempt) => void;
  onFailure: (attempt: SignUpAttempt, reason: string) => void;
  /** Whoever needn't prove the address is let in at once. */
  onEntered?: () => void;
}

interface SignUpSettings {
  navigateToKYCScreen: NavigateToKYCScreen;
  events: SignUpEvents;
  hasManualCaptcha?: boolean;
}

/** Keeps the new account, with the session if there is one. */
const storeAccount =
  (reply: SignUpReply, signupMethod: SignupMethod, product: ProductEnum): AppThunk =>
  (dispatch) => {
    const { user, emailToken, emailVerified, access_token } = reply;
    const known = { signupMethod, emailToken, emailVerified: Boolean(emailVerified) };
    if (access_token) dispatch(storeSession({ access_token, user }, known));
    else {
      const { id: userId, email, firstName, lastName } = user;
      dispatch(updateUserProfile({ ...known, userId, email, firstName, lastName }));
    }
    dispatch(setKycDetails({}));
    dispatch(setUserFlag({ flag: UserFlags.LAST_VISITED_PRODUCT, value: product }));
    dispatch(setUserFlag({ flag: UserFlags.ONBOARDING_ENTRY_PRODUCT, value: null }));
  };

/** Opens an account: captcha, request, and what follows from the answer. One attempt at a time. */
export function useSignUp({ navigateToKYCScreen, events, hasManualCaptcha }: SignUpSettings) {
  const dispatch = useAppDispatch();
  const { unknown_error_text: unknownError } = useTranslations().errors;
  const product = useAppSelector(selectSignUpProduct);
  const isLoginHeld = useAppSelector(getAccessToken) !== '';
  const loaders = useAppSelector(selectInlineLoaders);
  const getCircumstances = useCircumstances();
  const [isCreated, setCreated] = useState(false);
  const isBusy = useRef(false);
  const isDone = useRef(false);

  const setLoading = (method: SignupMethod, isOn: boolean) =>
    dispatch(setInlineLoader(LOADERS[method], isOn));
  const finish = ({ method }: SignUpAttempt) => {
    isBusy.current = false;
    setLoading(method, false);
  };

  const goOn = ({ user, emailToken, access_token }: SignUpReply, { method }: SignUpAttempt) => {
    if (access_token) {
      dropInvitation();
      dispatch(enterApp());
      events.onEntered?.();
      return;
    }
    // Whoever comes back to the form may sign up with another address.
    isDone.current = false;
    const isEditEmail = method === SIGNUP_METHOD.EMAIL;
    navigateToKYCScreen({ navScreenProps: { emailToken, email: user.email, isEditEmail } });
  };

  const succeed = (reply: SignUpReply, attempt: SignUpAttempt) => {
    const { id, email, firstName, lastName } = reply.user;
    isDone.current = true;
    // One that didn't come with the sign-up waits for its customer, who can still redeem it.
    if (attempt.details.promoCode === getCodeOfLink(DeepLinkService.url))
      DeepLinkService.resetPromoDeepLink();
    dispatch(storeAccount(reply, attempt.method, product));
    showSuccess(setCreated, () => goOn(reply, attempt));
    setAnalyticsUserId(id);
    void Blitzllama.createUser(id, email, firstName, lastName);
    void setMoengageUserProps(id, firstName, lastName, email);
    events.onSuccess(attempt);
    logEvent('af_complete_registration', '', [], '', '');
  };

  const failWith = (attempt: SignUpAttempt, message = unknownError, reason = 'others') => {
    attempt.fail(message);
    events.onFailure(attempt, reason);
  };
  const send = (attempt: SignUpAttempt, tokens: CaptchaTokens) => {
    const { method, details } = attempt;
    const isAt = product === ProductEnum.ACTIVE_TRADING;
    dispatch(setUserFlag({ flag: UserFlags.ONBOARDING_ENTRY_PRODUCT, value: product }));
    void dispatch(
      signUpApi.postSignUp(
        { ...getCircumstances(), ...details },
        { ...tokens, isAt, signupMethod: method },
        {
          onSuccess: (reply) => (reply ? succeed(reply, attempt) : failWith(attempt)),
          onFailure: (_, message) => failWith(attempt, message, message),
          onFinish: () => finish(attempt),
        },
      ),
    );
  };

  const { verifyCaptcha, captcha } = useSignUpCaptcha<SignUpAttempt>({
    // Somebody else may still be logged in on this phone.
    submit: (attempt, tokens) => {
      const giveUp = () => {
        finish(attempt);
        failWith(attempt);
      };
      if (isLoginHeld) void dispatch(forgetCustomer(() => send(attempt, tokens), giveUp));
      else send(attempt, tokens);
    },
    refuse: (attempt) => {
      finish(attempt);
      attempt.fail(unknownError);
    },
    drop: finish,
    hasManualCaptcha,
  });

  const signUp = (attempt: SignUpAttempt) => {
    if (isBusy.current || isDone.current) return undefined;
    isBusy.current = true;
    setLoading(attempt.method, true);
    return verifyCaptcha(attempt);
  };

  return {
    signUp,
    captcha,
    /** The account is there; the next step opens by itself. */
    isCreated,
    isLoading: (method: SignupMethod) => loaders[LOADERS[method]] ?? false,
  };
}
