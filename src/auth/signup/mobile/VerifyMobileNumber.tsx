import { useState } from 'react';
import { View } from 'react-native';

import { CodeEntry } from '@/auth/signup/code/CodeEntry';
import { InformationPopup } from '@/auth/signup/information/InformationPopup';
import { showSuccess } from '@/auth/signup/showSuccess';
import { OTP_TYPES } from '@/constants/auth';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAtKycDetails, fetchWealthKycDetails } from '@/store/user/kycThunks';
import { selectCurrentProduct } from '@/store/user/selectors';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { mobileAnalytics } from './analytics';
import { VerifyMobileNumberTestIds as testIds } from './testIds';
import { useMobileCode } from './useMobileCode';

const ids = {
  CONTAINER: testIds.VERIFY_MOBILE_NUMBER_CONTAINER,
  OTP_INPUT_FIELD: testIds.OTP,
  RESEND_OTP: testIds.RESEND_OTP,
  EDIT: testIds.CHANGE_NUMBER,
  NEED_HELP: testIds.NEED_HELP,
};

/** The code that proves a mobile number. */
export function VerifyMobileNumber({ navigateToKYCScreen }: StepProps) {
  const dispatch = useAppDispatch();
  const { select_mobile_number_screen: texts } = useTranslations();
  const product = useAppSelector(selectCurrentProduct);
  const styles = useStyles();
  const [isVerified, setVerified] = useState(false);

  const goOn = () => {
    logAnalytics(mobileAnalytics.successScreenLoad);
    navigateToKYCScreen();
    const isWealth = product === ProductEnum.WEALTH;
    dispatch(isWealth ? fetchWealthKycDetails() : fetchAtKycDetails());
  };
  const code = useMobileCode(() => showSuccess(setVerified, goOn));

  return (
    <View testID={testIds.VERIFY_MOBILE_NUMBER} style={styles.screen}>
      <CodeEntry
        ids={ids}
        title={texts.verify_title_text}
        sentToText={texts.enter_code_text}
        address={code.phone.replace('-', ' ')}
        editText={texts.change_number_cta}
        onEdit={() => navigateToKYCScreen({ navScreenProps: { isEditNumber: true } })}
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
        modalVisible={code.isCalling}
        modalTitle={texts.call_notice_title}
        modalInformation={texts.call_notice_text}
        onClose={code.hideCallNotice}
      />
      <FullScreenSuccessModal isVisible={isVerified} caption={texts.success_text} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  screen: { flex: 1 },
  divider: { width: 1, height: 20, backgroundColor: colors.B05 },
}));
