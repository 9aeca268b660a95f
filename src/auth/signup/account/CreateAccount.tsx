import { getPromoCode } from '@/auth/signup/promo/getPromoCode';
import { useSignUp } from '@/auth/signup/submission/useSignUp';
import { selectSignUpProduct } from '@/auth/signup/submission/useSignUpContext';
import { SIGNUP_METHOD } from '@/constants/auth';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import type { CreateAccountProps } from './account.types';
import { accountEvents } from './accountEvents';
import { AccountPage } from './AccountPage';
import { FIELDS, INITIAL_VALUES, PAYLOAD, VALIDATIONS } from './CreateAccountFormConfig';
import type { AccountValues } from './form';
import { Button } from './signupButton';

const testIds = addPackage({
  CONTAINER: 'create_account',
  SIGNUP_CTA: 'signup_cta',
  LOGIN_CTA: 'login_cta',
  DISCLAIMER: 'disclaimer_cta',
});

/** A code that the server hasn't confirmed holds the form back. */
const isPromoOpen = ({ promoCode, isValidPromoCode }: AccountValues) =>
  promoCode.trim() !== '' && !isValidPromoCode;

/** The region's own form, for a sign-up by e-mail. */
export function CreateAccount({ route, navigateToKYCScreen }: CreateAccountProps) {
  const { appCountry, strings } = useLocale();
  const texts = strings.create_account_screen;
  const { colors } = useTheme();
  const product = useAppSelector(selectSignUpProduct);
  const { signUp, isCreated } = useSignUp({
    navigateToKYCScreen,
    events: accountEvents(product),
    // Here the server itself asks for one when it wants it.
    hasManualCaptcha: false,
  });
  const validations = VALIDATIONS[appCountry](texts);

  return (
    <AccountPage ids={testIds} product={product} isCreated={isCreated}>
      <FormProvider<AccountValues>
        initialValues={INITIAL_VALUES[appCountry](getPromoCode(route.params))}
        validations={validations}
        validateOnChange
        onSubmit={(values, form) => {
          const payload = PAYLOAD[appCountry](values);
          if (!payload || isPromoOpen(values)) return undefined;
          const details = {
            ...payload,
            subscribeToMarketingCommunications: values.isMarketingCommunication,
          };
          const fail = (email: string) => {
            form.setErrors({ email });
            form.setTouched({ email: true });
          };
          return signUp({ method: SIGNUP_METHOD.EMAIL, details, fail });
        }}
      >
        {({ values, touched, handleSubmit }) => {
          const isReady = validations.isValidSync(values) && !isPromoOpen(values);
          return (
            <>
              {FIELDS[appCountry](texts, product, SIGNUP_METHOD.EMAIL).map((field) => (
                <FastField key={field.name} {...field} touched={touched[field.name]} />
              ))}
              <Button
                filled
                disabled={!isReady}
                customStyle={{ height: 48 }}
                buttonColor={isReady ? colors.B07 : colors.neutralContainerHigh}
                textColor={isReady ? colors.W01 : colors.neutralNeutral}
                testID={testIds.SIGNUP_CTA}
                onPress={handleSubmit}
              >
                {texts.signup_cta}
              </Button>
            </>
          );
        }}
      </FormProvider>
    </AccountPage>
  );
}
