import { useEffect } from 'react';

import { surveys } from './marketing';

interface SurveySheetProps {
  /** What the service picks the survey by. */
  trigger: string;
  isVisible: boolean;
  onClose: () => void;
}

/** The survey service's own sheet, which comes with its client. Without it there is nothing to ask. */
export function SurveySheet({ trigger, isVisible, onClose }: SurveySheetProps) {
  useEffect(() => {
    if (!isVisible) return;
    const survey = { trigger, close: onClose };
    surveys.open = survey;
    return () => {
      if (surveys.open === survey) surveys.open = undefined;
    };
  }, [trigger, isVisible, onClose]);
  return null;
}
