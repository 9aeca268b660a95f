/*
 * Two question sheets and a success modal, none of which keeps any state. Visibility and presses
 * come in as props and the wording comes from the translations, so whoever renders them decides
 * when they open and close.
 */
import { useTranslations } from '@/localisation/context';
import { QuestionSheet } from '@/onboarding/identity/my-info/QuestionSheet';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';

interface ManualFlowPopupProps {
  isVisible: boolean;
  onManualVerifyPress: () => void;
  onBackPress: () => void;
}

export function ManualFlowPopup({
  isVisible,
  onManualVerifyPress,
  onBackPress,
}: ManualFlowPopupProps) {
  const texts = useTranslations().singpass_data_modal;
  return (
    <QuestionSheet
      isVisible={isVisible}
      text={texts.continue_manual_flow_text}
      primaryText={texts.switch_to_manual_text}
      onPrimaryPress={onManualVerifyPress}
      secondaryText={texts.go_back_text}
      onSecondaryPress={onBackPress}
      onHardwareBackPress={onBackPress}
    />
  );
}

interface SingpassRetryPopupProps {
  isVisible: boolean;
  onTryAgainPress: () => void;
  onEnterManuallyPress: () => void;
}

/**
 * Here the secondary button starts manual entry instead of going back. No handler for the hardware
 * back button is passed, whereas the manual sheet treats that button as its "go back" answer.
 */
export function SingpassRetryPopup({
  isVisible,
  onTryAgainPress,
  onEnterManuallyPress,
}: SingpassRetryPopupProps) {
  const texts = useTranslations().registration_screen.retry_popup;
  return (
    <QuestionSheet
      isVisible={isVisible}
      text={texts.description_text}
      primaryText={texts.try_again_cta}
      onPrimaryPress={onTryAgainPress}
      secondaryText={texts.enter_manually_cta}
      onSecondaryPress={onEnterManuallyPress}
    />
  );
}

/**
 * It takes no press or close callback, so it goes away only when the caller turns `isVisible` to
 * false.
 */
export function RegistrationSuccessModal({ isVisible }: { isVisible: boolean }) {
  const { caption, description } = useTranslations().registration_screen.success_modal;
  return (
    <FullScreenSuccessModal isVisible={isVisible} caption={caption} subCaption={description} />
  );
}
