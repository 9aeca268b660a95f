/*
 * Decides whether a portfolio gets a payout card and what a press on it does. The card stays away
 * if the account has the PORTFOLIO_INSIGHTS feature, if the template is a Dadori Vadi one, or if
 * there is no payout to show. A press opens the payout history and logs the click.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { logEvent } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { getIsDadoriVadiPortfolio, getIsIncomePortfolio } from '@/utils/portfolios';
import { sectionClick } from '@/wealth/dashboard/portfolio-details/sections/events';
import type { SectionProps } from '@/wealth/dashboard/portfolio-details/sections/sectionProps';

import { DividendPayoutCard } from './DividendPayoutCard';
import { getNextPayout } from './getNextPayout';

export function DividendPayoutSection({ portfolio }: SectionProps) {
  const { id, type, template, currency, dividendOption, dividendPayout } = portfolio;
  const { navigate } = useAppNavigation();
  const hasInsights = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.PORTFOLIO_INSIGHTS),
  );
  const isIncome = getIsIncomePortfolio(type);
  // Asks getNextPayout with the same income flag that the card gets, so both agree on what is due
  // and the card isn't shown empty. Either a past payout or a due one is enough.
  const hasPayouts = Boolean(dividendPayout?.all.length || getNextPayout(portfolio, isIncome));
  if (!hasPayouts || hasInsights || getIsDadoriVadiPortfolio(template)) return null;
  const openHistory = () => {
    navigate(Routes.PAYOUT_DIVIDEND_HISTORY, { id, currency, type });
    logEvent(...sectionClick('dividend_paid_history_card_click', portfolio));
  };
  return (
    <DividendPayoutCard
      currency={currency}
      dividendOption={dividendOption}
      dividendPayout={dividendPayout}
      isRendoPortfolio={isIncome}
      expandPayout={openHistory}
    />
  );
}
