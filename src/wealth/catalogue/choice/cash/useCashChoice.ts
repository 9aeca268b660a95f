import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { getOffersSrs, toNewPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import type { FundingOption } from '@/wealth/catalogue/choice/params';
import { useNewcomersWay } from '@/wealth/catalogue/choice/useNewcomersWay';
import { usePendingChoice } from '@/wealth/catalogue/choice/usePendingChoice';

import { useCreateCashPortfolio } from './useCreateCashPortfolio';

export type CashChoiceHost =
  | {
      isDashboardFlow: true;
      /** Opens the terms of a guaranteed portfolio. */
      navigateToKYCScreen: (portfolio: CreatePortfolioRequest) => void;
    }
  | { isDashboardFlow?: false; navigateToKYCScreen: NavigateToKYCScreen };

/** What follows when a cash portfolio is confirmed. Cash suits everybody, so nothing is checked. */
export function useCashChoice(host: CashChoiceHost, sourceScreen?: string) {
  const { navigate } = useAppNavigation();
  const metadata = useAppSelector(getPortfolioMetadata);
  const { createCashPortfolio } = useCreateCashPortfolio({ showLoader: true });
  const openAccount = useNewcomersWay();
  const { updatePendingCashPortfolio } = usePendingChoice((move) => {
    if (!host.isDashboardFlow) host.navigateToKYCScreen(move);
  });

  return function onSubmit(
    type: string,
    config: FundingOption[] = [],
    selectedPortfolioType?: string,
  ) {
    const payload = toNewPortfolio({ type }, metadata);
    const funding = { config, isCash: true, selectedPortfolioType };
    if (!host.isDashboardFlow) {
      if (!getOffersSrs(config)) updatePendingCashPortfolio(type);
      else host.navigateToKYCScreen({ navScreenProps: { isSRS: true, payload, ...funding } });
    } else if (openAccount) openAccount(type);
    else if (getIsGuaranteedPortfolio(type)) host.navigateToKYCScreen(payload);
    else if (getOffersSrs(config))
      navigate(Routes.SELECT_FUND_SOURCE, { ...funding, sourceScreen });
    else createCashPortfolio(type);
  };
}
