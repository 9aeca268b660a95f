import { use } from 'react';

import { FeatureToggleContext } from './FeatureToggleWrapper';

/** `isEnabled('transferPlan')`, `isEnabled('REITS.isFeeCharged')` */
export function useFeatureToggle() {
  const { features, isFeatureEnabled } = use(FeatureToggleContext);
  return { isEnabled: isFeatureEnabled(features) };
}
