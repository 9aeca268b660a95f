import { useTranslations } from '@/localisation/context';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';

export function MobileSuccessModal({ isVisible }: { isVisible: boolean }) {
  const { mobile_verification_success_text } = useTranslations().select_mobile_number_screen;
  return (
    <FullScreenSuccessModal isVisible={isVisible} caption={mobile_verification_success_text} />
  );
}
