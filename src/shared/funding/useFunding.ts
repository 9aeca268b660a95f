import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { type RouteName, Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useBrokerageFunding } from '@/shared/common-wallet/useBrokerageFunding';
import type { WalletFeedback } from '@/shared/common-wallet/useWalletFeedback';
import { useAppSelector } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { takesNoPlan } from '@/store/portfolio/takesNoPlan';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { useOpenPlan } from './useOpenPlan';

/** Where the funding screens lead back to. */
interface Origin {
  sourceScreen: RouteName;
  previousScreen: RouteName;
}
const CARDS: Origin = { sourceScreen: Routes.TAB_PORTFOLIOS, previousScreen: Routes.TAB_HOME };

/** Leads to the way in which a portfolio is funded. The caller draws `sheets`. */
export function useFunding(origin = CARDS, host?: WalletFeedback) {
  const { navigate } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const openPlan = useOpenPlan();
  const { offer, sheets } = useBrokerageFunding(host);
  const hasAutoInvest = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.AUTO_INVEST_FLOW),
  );

  const openBankFunding = ({ id }: Portfolio, onOpened?: () => void) => {
    const params = { portfolioId: id, ...origin };
    if (isEnabled('transferPlan')) return openPlan(params);
    navigate(Routes.ADD_FUNDS, params);
    onOpened?.();
  };

  /** `onOpened` hears when it goes on to the bank transfer: the brokerage's cash may be offered first. */
  const openFunding = (portfolio: Portfolio, onOpened?: () => void) => {
    if (takesNoPlan(portfolio.type))
      navigate(Routes.ADD_FUNDS_METHOD, { portfolioId: portfolio.id, portfolio });
    else offer(portfolio, () => openBankFunding(portfolio, onOpened));
  };

  const onNavigateToAddFunds = (portfolio: Portfolio) => {
    const { id, type, currency, status } = portfolio;
    const event =
      status === PortfolioStatusEnum.ACTIVE
        ? EVENTS.ACTIVE_PORTFOLIO_CARD_ADD_FUNDS_CLICK
        : EVENTS.INACTIVE_PORTFOLIO_CARD_ADD_FUNDS_CLICK;
    logAnalytics(event(id, type, currency, status));
    openFunding(portfolio);
  };
  const handleRecurringTransfer = ({ id }: Portfolio) =>
    hasAutoInvest
      ? navigate(Routes.AUTO_INVEST, { portfolioId: id })
      : navigate(Routes.StandingInstructions, { portfolioId: id });
  return { onNavigateToAddFunds, handleRecurringTransfer, openFunding, sheets };
}
