import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureMessage } from '@/services/crashReporting';
import { useAppSelector } from '@/store/hooks';
import { getTermState } from '@/store/portfolio/term';
import { toNewPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';
import { lockNewPortfolioClick } from '@/wealth/guaranteed-cash/guaranteed/events';
import { useMaturitySheet } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import { getTodaysRate, type TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { BarButton } from './BarButton';

/** Of the older layout: today's rate for money that lies idle, or else for a new portfolio. */
export function TodaysRateButton({ portfolio }: TermProps) {
  const texts = useTranslations().portfolio.guaranteed_details;
  const { navigate } = useAppNavigation();
  const metadata = useAppSelector(getPortfolioMetadata);
  const { sheet, openSheet, closeSheet } = useMaturitySheet();
  const rate = getTodaysRate(portfolio);
  const isReinvest = getTermState(portfolio) === GuaranteedPortfolioStates.MATURED;
  if (rate === undefined) return null;

  const toggleIdleFunds = () => {
    if (sheet !== 'idleFunds') return openSheet('idleFunds');
    captureMessage('Error: Trigerring open reinvest show popup when it’s true');
    closeSheet();
  };
  const handlePortfolioNudge = (maturityPeriod: string, label: string) => {
    if (isReinvest) return toggleIdleFunds();
    navigate(Routes.PORTFOLIO_OVERVIEW, {
      portfolio: toNewPortfolio({ type: portfolio.type }, metadata),
      maturityPeriod,
      sourceScreen: Routes.PORTFOLIO_ACTIVE,
    });
    logAnalytics(lockNewPortfolioClick(label));
  };
  return (
    <BarButton
      variant={isReinvest ? 'contained' : 'outlined'}
      onPress={() => handlePortfolioNudge(getMaturityPeriod(portfolio), portfolio.type)}
    >
      {interpolate(isReinvest ? texts.reinvest_cta : texts.new_portfolio_cta, { rate })}
    </BarButton>
  );
}
