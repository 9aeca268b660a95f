import { setInlineLoader } from '@/app/init/inlineLoader';
import { SuccessPopup } from '@/auth/signup/SuccessPopup';
import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { Loader } from '@/ui/feedback/Loader';

import { EmailCode, type EmailParams } from './EmailCode';
import { verifyEmailTestIds } from './testIds';
import { useEmailCode } from './useEmailCode';

const ids = {
  ...verifyEmailTestIds,
  TITLE: verifyEmailTestIds.OTP_TEXT_TITLE,
  ADDRESS: verifyEmailTestIds.USER_EMAIL_TXT,
  EDIT: verifyEmailTestIds.EDIT_TXT,
  RESEND_ROW: verifyEmailTestIds.GET_NEW_CODE,
  RESEND_OTP: verifyEmailTestIds.RESEND_OTP_BUTTON,
};

function Page(props: StepProps<EmailParams>) {
  const dispatch = useAppDispatch();
  const { success_text: success } = useTranslations().verify_email_screen;
  const isLoading = useAppSelector((state) => selectInlineLoaders(state)[LOADER_TAG.VERIFY_EMAIL]);
  const code = useEmailCode(props.route.params?.codeRefusal, (isOn) =>
    dispatch(setInlineLoader(LOADER_TAG.VERIFY_EMAIL, isOn)),
  );
  return (
    <>
      <EmailCode {...props} ids={ids} code={code} />
      {isLoading && !code.isVerified && <Loader withOverlay />}
      <SuccessPopup isVisible={code.isVerified} text={success} />
    </>
  );
}

/** The same step in Singapore's managed-portfolio sign-up. */
export const VerifyEmailNew = (props: StepProps<EmailParams>) => (
  <Page key={props.route.params?.email} {...props} />
);
