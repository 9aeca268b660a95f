import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CaptchaModal } from '@/auth/login/captcha/CaptchaModal';
import { SIGNUP_METHOD } from '@/constants/auth';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { Routes } from '@/constants/routes';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useLocale } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Zendesk } from '@/services/supportChat';
import { FailurePopup } from '@/ui/modals/FailurePopup';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { SIGN_UP_ANALYTICS as events } from './analytics';
import { BottomSection } from './BottomSection';
import { PromoPopup } from './promo/PromoPopup';
import { PromoSection } from './promo/PromoSection';
import { signUpForm, type SignUpValues } from './signUpForm';
import { SocialSignUpButtons } from './SocialSignUpButtons';
import type { SocialUserData } from './socialUser';
import { type SignUpAttempt, useSignUp } from './submission/useSignUp';
import { SuccessPopup } from './SuccessPopup';
import { signUpTestIds as ids } from './testIds';
import { TitleSection } from './TitleSection';

const { UNIFIED } = OnboardingFlowTypeVariants;

const clicks = {
  [SIGNUP_METHOD.EMAIL]: events.signUpClick,
  [SIGNUP_METHOD.GOOGLE]: events.googleSignUpClick,
  [SIGNUP_METHOD.APPLE]: events.appleSignUpClick,
};
const signUpEvents = {
  onSuccess: ({ method }: SignUpAttempt) => {
    logAnalytics(events.accountSignupAppsflyerEvent);
    logAnalytics(events.signupMoengageEvent(method, true));
  },
  onFailure: ({ method }: SignUpAttempt, reason: string) => {
    logAnalytics(clicks[method](reason, UNIFIED));
    logAnalytics(events.signupMoengageEvent(method, false));
  },
};

interface SignUpProps extends StepProps {
  promoCode: string;
  isValidPromo: boolean;
  /** The newcomer has entered another one. */
  onPromoCode: (code: string) => void;
}

/** Opens an account by e-mail, with Google or with Apple, on one page. */
export function SignUp({ navigateToKYCScreen, promoCode, isValidPromo, onPromoCode }: SignUpProps) {
  const { navigate } = useAppNavigation();
  const { appCountry, strings } = useLocale();
  const { sign_up_screen: texts } = strings;
  const styles = useStyles();
  const [failure, setFailure] = useState('');
  const [isPromoOpen, setPromoOpen] = useState(false);
  const { signUp, isLoading, isCreated, captcha } = useSignUp({
    navigateToKYCScreen,
    events: signUpEvents,
  });
  const validations = signUpForm.getValidations(texts);
  useEffect(() => logAnalytics(events.screenLoad(UNIFIED)), []);

  const getDetails = (values: SignUpValues) =>
    signUpForm.getPayloadValues(
      { ...values, promoCode },
      appCountry === COUNTRIES.SG && isValidPromo,
    );
  const signUpSocially = (
    method: SignUpAttempt['method'],
    account: SocialUserData,
    values: SignUpValues,
  ) => {
    const details = getDetails(values);
    if (details) void signUp({ method, details: { ...details, ...account }, fail: setFailure });
  };

  return (
    <KeyboardHandledScrollView contentContainerStyle={styles.page}>
      <TitleSection />
      <FormProvider<SignUpValues>
        initialValues={signUpForm.getInitialValues(promoCode)}
        validations={validations}
        validateOnChange
        onSubmit={(values, form) => {
          const details = getDetails(values);
          const fail = (email: string) => {
            form.setErrors({ email });
            form.setTouched({ email: true });
          };
          logAnalytics(events.signUpClick('', UNIFIED));
          return details && signUp({ method: SIGNUP_METHOD.EMAIL, details, fail });
        }}
      >
        {({ values, touched, handleSubmit }) => (
          <View role="form" style={styles.form}>
            {signUpForm.getFields(texts, UNIFIED).map((field) => (
              <FastField
                key={field.name}
                testID={addPrefixToID(field.name)}
                {...field}
                touched={touched[field.name]}
              />
            ))}
            <PromoSection promoCode={promoCode} isValid={isValidPromo} />
            {appCountry !== COUNTRIES.AU && !isValidPromo && (
              <View style={styles.promo}>
                <ZUITextView color="B03">{texts.have_promo_code_text}</ZUITextView>
                <ZUITextButton
                  upperCase
                  testID={ids.APPLY_PROMO}
                  onPress={() => setPromoOpen(true)}
                >
                  {texts.apply_here_text}
                </ZUITextButton>
              </View>
            )}
            <ZUIButton
              testID={ids.SIGN_UP}
              disabled={!validations.isValidSync(values)}
              showLoader={isLoading(SIGNUP_METHOD.EMAIL)}
              // One attempt at a time is taken anyway, and a mistake is mended faster than in a second.
              throttleTime={0}
              onPress={handleSubmit}
            >
              {texts.sign_up_cta}
            </ZUIButton>
            <SocialSignUpButtons
              isLoading={isLoading}
              onSignUp={(method, account) => signUpSocially(method, account, values)}
              onFailure={(method, reason) => {
                setFailure(texts.social_signin_error);
                logAnalytics(clicks[method](reason, UNIFIED));
              }}
            />
          </View>
        )}
      </FormProvider>
      <BottomSection
        onLoginClick={() => {
          logAnalytics(events.loginClick(UNIFIED));
          navigate(Routes.LOGIN);
        }}
        onNeedHelpClick={() => {
          logAnalytics(events.needHelpClick(UNIFIED));
          Zendesk.startChat();
        }}
        onTermsClick={() => logAnalytics(events.tncClick('', UNIFIED))}
        onPrivacyClick={() => logAnalytics(events.privacyPolicyClick('', UNIFIED))}
      />
      <PromoPopup
        isVisible={isPromoOpen}
        onDismiss={() => setPromoOpen(false)}
        onApply={(code) => {
          onPromoCode(code);
          setPromoOpen(false);
        }}
      />
      <CaptchaModal {...captcha} />
      <SuccessPopup isVisible={isCreated} text={texts.account_created_text} />
      <FailurePopup isVisible={failure !== ''} text={failure} onDismiss={() => setFailure('')} />
    </KeyboardHandledScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing.s6 },
  form: { marginTop: spacing.s6, gap: spacing.s5 },
  promo: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
}));
