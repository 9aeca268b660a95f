import { useState } from 'react';
import { View } from 'react-native';

import { OTP_TYPES } from '@/constants/auth';
import { useTranslations } from '@/localisation/context';
import { useEnteredPhone } from '@/onboarding/flow/common/mobile/useEnteredPhone';
import { type MobileCodeProps, useMobileCode } from '@/onboarding/flow/common/mobile/useMobileCode';
import type { StepProps } from '@/onboarding/flow/step';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import { CodeEntry } from '@/shared/verification/CodeEntry';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import { makeStyles } from '@/ui/theme/useTheme';

import { VerifyMobileNumberTestIds as testIds } from './testIds';

const NOTICE_TIME = 4000;

const ids = {
  CONTAINER: testIds.VERIFY_MOBILE_NUMBER_CONTAINER,
  OTP_INPUT_FIELD: testIds.OTP,
  RESEND_OTP: testIds.RESEND_OTP,
  EDIT: testIds.CHANGE_NUMBER,
  NEED_HELP: testIds.NEED_HELP,
};

/** The code that proves a mobile number. It begins anew when the number was changed. */
export function VerifyMobileNumber({ navigateToKYCScreen }: StepProps) {
  const phone = useEnteredPhone();
  return <Verification key={phone} phone={phone} navigateToKYCScreen={navigateToKYCScreen} />;
}

function Verification(props: MobileCodeProps) {
  const { select_mobile_number_screen: texts } = useTranslations();
  const styles = useStyles();
  const [isCalling, setCalling] = useState(false);
  const code = useMobileCode(props, () => setCalling(true));
  useTimeout(() => setCalling(false), isCalling ? NOTICE_TIME : undefined);

  return (
    <View testID={testIds.VERIFY_MOBILE_NUMBER} style={styles.screen}>
      <CodeEntry
        ids={ids}
        title={texts.verify_title_text}
        sentToText={texts.enter_code_text}
        address={code.address}
        editText={texts.change_number_cta}
        onEdit={code.editNumber}
        code={code}
        resendText={texts.resend_cta}
        onResend={() => code.resendOtp(OTP_TYPES.SMS)}
        otherModes={
          <FeatureToggle
            feature="voiceOtp"
            render={() => (
              <>
                <View style={styles.divider} />
                <ZUITextButton
                  disabled={code.countdown.visible}
                  onPress={() => code.resendOtp(OTP_TYPES.CALL)}
                >
                  {texts.voice_otp_cta}
                </ZUITextButton>
              </>
            )}
          />
        }
      />
      <InformationPopup
        modalVisible={isCalling}
        modalTitle={texts.call_notice_title}
        modalInformation={texts.call_notice_text}
        onClose={() => setCalling(false)}
      />
      <FullScreenSuccessModal isVisible={code.isVerified} caption={texts.success_text} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  screen: { flex: 1 },
  divider: { width: 1, height: 20, backgroundColor: colors.B05 },
}));
