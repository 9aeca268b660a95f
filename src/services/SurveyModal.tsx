import { useState } from 'react';

import { MetaFlags } from '@/constants/flags';
import { SurveySheet } from '@/platform/SurveySheet';
import { useAppSelector } from '@/store/hooks';
import { selectIsBlitzllamaInitialized } from '@/store/ui/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Asks the customer what they think, where the account takes part in surveys. Closed, it stays closed. */
export function SurveyModal({ trigger }: { trigger: string }) {
  const isOffered = useAppSelector(
    (state) =>
      selectIsBlitzllamaInitialized(state) &&
      Boolean(selectAccountConfigFeature(state, MetaFlags.BLITZLLAMA_ENABLED)),
  );
  const [showSurvey, setShowSurvey] = useState(true);
  if (!isOffered) return null;
  return (
    <SurveySheet trigger={trigger} isVisible={showSurvey} onClose={() => setShowSurvey(false)} />
  );
}
