import type { ComponentType } from 'react';

import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import type { OverviewParams } from '@/wealth/create/confirm/params';

/** What a host gives an overview: the onboarding all that a step gets, the dashboard its route and a footer. */
export interface OverviewProps {
  route: { params?: OverviewParams };
  navigateToKYCScreen?: NavigateToKYCScreen;
  footer?: ComponentType<StepFooterProps>;
  flowType?: 'dashboard' | 'onboarding';
  /** Wins over the route's. */
  maturityPeriod?: string;
  testID?: string;
}
