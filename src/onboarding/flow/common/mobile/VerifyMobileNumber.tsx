import { View } from 'react-native';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { OTP_TYPES } from '@/constants/auth';
import { OTP_LENGTH } from '@/constants/limits';
import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import { CodeEntry } from '@/shared/verification/CodeEntry';
import { showToast } from '@/ui/feedback/showToast';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { MobileSuccessModal } from './MobileSuccessModal';
import { verifyNumberTestIDs as testIds } from './testIds';
import { useEnteredPhone } from './useEnteredPhone';
import { type MobileCodeProps, useMobileCode } from './useMobileCode';

const ids = {
  CONTAINER: testIds.CONTAINER,
  OTP_INPUT_FIELD: testIds.OTP,
  RESEND_OTP: testIds.RESEND_BUTTON,
  EDIT: testIds.EDIT_NUMBER,
  NEED_HELP: testIds.HELP_BUTON,
};

/** The code that proves a mobile number. It begins anew when the number was changed. */
export function VerifyMobileNumber(props: StepProps) {
  const phone = useEnteredPhone();
  return <Verification key={phone} phone={phone} {...props} />;
}

function Verification({ footer: Footer, ...props }: MobileCodeProps & StepProps) {
  const styles = useStyles();
  const { select_mobile_number_screen: texts } = useTranslations();
  const code = useMobileCode(props, () =>
    showToast(texts.receive_otp_over_call_text, { duration: 'medium' }),
  );
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, code.isChecking);
  const renderCall = () => (
    <>
      <ZUITextButton
        upperCase
        disabled={code.countdown.visible}
        testID={testIds.GET_VOICE_BUTTON}
        onPress={() => code.resendOtp(OTP_TYPES.CALL)}
      >
        {texts.voice_otp_cta}
      </ZUITextButton>
      <View style={styles.divider} />
    </>
  );
  return (
    <>
      <CodeEntry
        ids={ids}
        title={texts.verify_title_text}
        sentToText={texts.enter_code_text}
        address={code.address}
        editText={texts.change_number_cta}
        onEdit={code.editNumber}
        code={code}
        fieldAction={
          <ZUITextButton
            disabled={code.otp === ''}
            testID={testIds.CLEAR_BUTTON}
            containerStyle={styles.clear}
            onPress={() => code.verifyOtp('')}
          >
            {texts.clear_cta}
          </ZUITextButton>
        }
        leadingModes={<FeatureToggle feature="voiceOtp" render={renderCall} />}
        resendText={texts.resend_cta.toUpperCase()}
        onResend={() => code.resendOtp(OTP_TYPES.SMS)}
      />
      {/* The last digit sends the code; the button sends it again after a failure. */}
      <Footer
        primaryText={texts.verify_cta}
        disabled={code.otp.length !== OTP_LENGTH}
        sourceScreen="mobile_verification"
        onPrimarySubmit={() => code.verifyOtp(code.otp)}
      />
      <MobileSuccessModal isVisible={code.isVerified} />
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  clear: { alignSelf: 'flex-end', marginTop: spacing.s2 },
  divider: { width: 1, height: 20, backgroundColor: colors.B05 },
}));
