import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getCashProjectedYield, getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';

import { getProjectedReturnsData } from './cashReturnRows';

/** From the tier's own figures where it has any, else from everybody's. Nothing without figures. */
export function useCashReturnRows(type: string, tier = 'overall') {
  const texts = useTranslations();
  const byTier = useAppSelector(
    (state) => getCashProjectedYield(state, type)?.[String(getPlaceholderRisk(state, type))],
  );
  const figures = byTier?.[tier] ?? byTier?.overall;
  return (
    figures && getProjectedReturnsData(type, figures, texts).filter(({ value }) => value !== '0%')
  );
}
