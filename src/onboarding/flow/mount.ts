import type { ComponentType } from 'react';

import type { Country } from '@/constants/countries';
import type { FlowId } from '@/constants/onboardingFlowIds';
import type { ProductEnum } from '@/constants/products';
import type { RouteName } from '@/constants/routes';

import type { ComponentsMap, StepProps } from './step';

/** What decides between the looks of one step. */
export interface Setting {
  flow: FlowId;
  region: Country;
  /** The older one serves Australia, the recommender's road and the flows that add the brokerage. */
  design: 'older' | 'newer';
  /** The account has the common onboarding, whichever product is added now. */
  isUnified: boolean;
  /** What the flow opens; `ONEOVRA` for the common onboarding. */
  product: ProductEnum;
  /** A product is added to an account that is open. */
  isExtension: boolean;
}

export interface Mount {
  sourceScreen: RouteName;
  component: ComponentType<StepProps>;
  when: Partial<Setting>;
}

/** Shows a step at a route, wherever all of `when` holds. */
export const mount = (
  sourceScreen: RouteName,
  component: ComponentType<StepProps>,
  when: Partial<Setting> = {},
): Mount => ({ sourceScreen, component, when });

/** Of the lines for one route the first that holds counts. */
export function getComponentsMap(mounts: readonly Mount[], setting: Setting): ComponentsMap {
  const holding = mounts.filter(({ when }) =>
    Object.entries(when).every(([fact, value]) => setting[fact as keyof Setting] === value),
  );
  return holding.filter(
    (line) => holding.find(({ sourceScreen }) => sourceScreen === line.sourceScreen) === line,
  );
}
