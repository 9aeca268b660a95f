import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { addPackage } from '@/ui/testIds';

import { EmailCode, type EmailParams } from './EmailCode';
import { useEmailCode } from './useEmailCode';

const testIds = addPackage({
  OTP_INPUT_FIELD: 'otp_input_field',
  CONTAINER: 'verify_email_container',
  RESEND_OTP_BUTTON: 'resend_otp_button',
});

const ids = { ...testIds, RESEND_OTP: testIds.RESEND_OTP_BUTTON };

function Page(props: StepProps<EmailParams>) {
  const { success_text: success } = useTranslations().verify_email_screen;
  const code = useEmailCode(props.route.params?.codeRefusal);
  return (
    <>
      <EmailCode {...props} ids={ids} code={code} />
      <FullScreenSuccessModal isVisible={code.isVerified} caption={success} />
    </>
  );
}

/** The code for a new address. Another address begins anew. */
export const VerifyEmail = (props: StepProps<EmailParams>) => (
  <Page key={props.route.params?.email} {...props} />
);
