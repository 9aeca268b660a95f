import type { ReactNode } from 'react';

import type { FeatureKey } from '@/constants/flags';

import { useFeatureToggle } from './useFeatureToggle';

interface FeatureToggleProps {
  feature: FeatureKey;
  render: () => ReactNode;
  /** Draws where the feature is off. */
  off?: boolean;
}

export function FeatureToggle({ feature, render, off = false }: FeatureToggleProps) {
  const { isEnabled } = useFeatureToggle();
  return isEnabled(feature) === off ? null : render();
}
