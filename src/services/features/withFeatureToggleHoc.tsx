import type { ComponentType } from 'react';

import { useFeatureToggle } from './useFeatureToggle';

type FeatureCheck = ReturnType<typeof useFeatureToggle>;

/** Gives a component `isEnabled`, unless its caller passes one. */
export function withFeatureToggleHoc<Props extends object>(
  Component: ComponentType<Props & FeatureCheck>,
) {
  return function WithFeatureToggle(props: Props) {
    return <Component {...useFeatureToggle()} {...props} />;
  };
}
