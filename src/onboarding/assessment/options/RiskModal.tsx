import { useTranslations } from '@/localisation/context';
import { FailSheet } from '@/onboarding/assessment/knowledge/FailSheet';

interface RiskModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  redoPress: () => void;
  explorePress: () => void;
  /** It was the account review that failed, not the questionnaire. */
  isCarFlow?: boolean;
}

/** Tells an applicant that their answers don't allow options. */
export function RiskModal({
  isVisible,
  onDismiss,
  redoPress,
  explorePress,
  isCarFlow = false,
}: RiskModalProps) {
  const texts = useTranslations().options.risk_modal;
  return (
    <FailSheet
      isVisible={isVisible}
      title={texts.title_text}
      text={isCarFlow ? texts.body_car_text : texts.body_text}
      primaryButtonText={texts.redo_cta}
      primaryButtonAction={redoPress}
      secondaryButtonText={texts.explore_cta}
      secondaryButtonAction={explorePress}
      onDismiss={onDismiss}
    />
  );
}
