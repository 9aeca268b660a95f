import type { PortfolioSwitches } from '@/constants/flags';
import type { PortfolioType } from '@/constants/portfolios';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';

/** Whether the region has a switch on for a type of portfolio. A type that it doesn't know has none. */
export function useTypeSwitch(type: string, name: keyof PortfolioSwitches) {
  return useFeatureToggle().isEnabled(`${type as PortfolioType}.${name}`);
}
