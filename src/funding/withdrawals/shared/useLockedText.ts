import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';

/** When the money leaves a portfolio whose term still runs; nothing for the others. */
export function useLockedText(portfolio: Portfolio): string | undefined {
  const { locked_text } = useTranslations().managed_withdrawal;
  if (!getIsLockedIn(portfolio)) return undefined;
  const date = getDate(portfolio.guaranteedPortfolioDetails?.maturityDate);
  return interpolate(locked_text, { date });
}
