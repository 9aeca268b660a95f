import { isSignupSecurityEnabled } from '@/app/init/store/selectors';
import { DeepLinkService } from '@/app/links/deepLinkService';
import { navigation, navigationRef } from '@/app/navigation/navigation';
import { signUpApi, type SignUpReply } from '@/auth/store/signUpApi';
import { SIGNUP_METHOD } from '@/constants/auth';
import { PREFERRED_LANGUAGE } from '@/constants/countries';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { DEV_ROUTES } from '@/constants/routes';
import { executeRecaptchaAction, RecaptchaDefaultActions } from '@/platform/recaptcha';
import { getStore } from '@/store/access';
import { forgetCustomer } from '@/store/account/logout';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import { getAccessToken, selectUserEmailToken, getProfile } from '@/store/user/selectors';
import { setKycDetails, updateUserDetails } from '@/store/user/slice';
import { getTestCode, getTestPassword } from '@/store/user/testLogin';

import { type AutomatedOnboardingStep, runSteps } from './automatedSteps';

/** With the server's message, where it sent one, as long as the account isn't there. */
type OnFailure = (reason?: unknown) => void;

/** Logging out takes every screen away, that of this run included: it opens again among the guests' screens. */
function reopenAfterLogout() {
  const route = DEV_ROUTES.AUTOMATED_ONBOARDING;
  const stop = navigationRef.addListener('state', () => {
    if (navigation.getCurrentRoute()?.name === route) return;
    stop();
    navigation.navigate(route);
  });
}

/** Signs a test account up, verifies its address and takes it through the steps. Every ending calls one of the two. */
export function createAccount(
  email: string,
  steps: readonly AutomatedOnboardingStep[],
  onSuccess: () => void,
  onFailure: OnFailure,
) {
  const store = getStore();
  const { dispatch } = store;

  const answerSteps = () => {
    if (steps.length === 0) onSuccess();
    else void runSteps(steps, onSuccess, onFailure);
  };

  const verifyEmail = (address: string) => {
    const state = store.getState();
    const proof = {
      token: selectUserEmailToken(state) ?? '',
      otp: getTestCode(),
      email: address,
    };
    const enter = (answer: Partial<SignUpReply>) => {
      const { user, access_token: accessToken = '' } = answer;
      if (!user) return onFailure('');
      const { id: userId, firstName, lastName } = user;
      const known = getProfile(state);
      dispatch(updateUserDetails({ ...known, firstName, lastName, accessToken, userId }));
      dispatch(fetchUserInfoData(answerSteps, () => onFailure('')));
      dispatch(fetchAccountConfig());
    };
    dispatch(signUpApi.validateEmail(proof, (answer) => enter({ ...answer }), onFailure));
  };

  const storeAccount = (reply: SignUpReply) => {
    const { user, emailToken, emailVerified, access_token: accessToken = '' } = reply;
    const { id: userId, email: address, firstName, lastName } = user;
    DeepLinkService.resetPromoDeepLink();
    dispatch(
      updateUserDetails({
        signupMethod: SIGNUP_METHOD.EMAIL,
        emailVerified: Boolean(emailVerified),
        email: address,
        emailToken,
        firstName,
        lastName,
        userId,
        accessToken,
      }),
    );
    dispatch(setKycDetails({}));
    verifyEmail(address);
  };

  const signUp = (captchaToken?: string) => {
    const { appCountry, appLanguage } = store.getState().appReducer;
    void dispatch(
      signUpApi.postSignUp(
        {
          email,
          password: getTestPassword(),
          subscribeToMarketingCommunications: true,
          partner: null,
          channel: null,
          referrerSource: null,
          channelInfo: { landingPage: '/login' },
          raFlowVersion: 2,
          preferredLanguage: PREFERRED_LANGUAGE[appCountry][appLanguage],
          onboardingFlowType: OnboardingFlowTypeVariants.UNIFIED,
        },
        {
          signupMethod: SIGNUP_METHOD.EMAIL,
          captchaToken,
          captchaActionName: RecaptchaDefaultActions.SIGNUP.toLowerCase(),
          version: 2,
        },
        {
          onSuccess: (reply) => (reply?.user ? storeAccount(reply) : onFailure('')),
          onFailure: ({ response }) => onFailure(response?.data?.message ?? ''),
        },
      ),
    );
  };

  const start = async () => {
    const isSecured = isSignupSecurityEnabled(store.getState());
    const token = isSecured
      ? ((await executeRecaptchaAction(RecaptchaDefaultActions.SIGNUP)) ?? undefined)
      : undefined;
    if (!getAccessToken(store.getState())) return signUp(token);
    if (getIsUserAuthenticated(store.getState())) reopenAfterLogout();
    return dispatch(
      forgetCustomer(
        () => signUp(token),
        () => onFailure(),
      ),
    );
  };
  void start();
}
