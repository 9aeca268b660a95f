import type { StepProps } from '@/onboarding/flow/step';
import type { CreationRoad } from '@/wealth/create/confirm/params';
import type { ForecastResultParams } from '@/wealth/information/params';

export type SelectionParams = Pick<
  CreationRoad,
  'sourceScreen' | 'withdrawingPortfolioId' | 'isKidsFlow'
> &
  ForecastResultParams;
export type SelectionProps = Omit<StepProps<SelectionParams>, 'footer'>;

/** The older one serves the dashboard, the newer one Singapore's onboarding, the tabs Hong Kong's. */
export type SelectionDesign = 'older' | 'newer' | 'tabs';
