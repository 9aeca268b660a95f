import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { GoBackConfirmPopup } from './GoBackConfirmModal';

/** The way back from a page, which asks first where something would be lost. The page draws `question`. */
export function useLeaveQuestion(isNeeded: boolean) {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().kids_portfolio.add_child_screen;
  const [isAsking, ask, stay] = useBooleanState();
  const onBack = () => {
    if (isNeeded) ask();
    else goBack();
  };
  useBackHandler(() => {
    ask();
    return true;
  }, isNeeded);
  return {
    onBack,
    question: (
      <GoBackConfirmPopup
        isVisible={isAsking}
        modalHeading={texts.back_modal_heading}
        modalMessage={texts.back_modal_message}
        onConfirm={() => {
          stay();
          goBack();
        }}
        onDismiss={stay}
      />
    ),
  };
}
