import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { type FeatureKey, MetaFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS as TRACES } from '@/constants/names';
import { ProductVertical } from '@/constants/products';
import { type RouteName, Routes } from '@/constants/routes';
import { getIsEmpty } from '@/funding/withdrawals/shared/withdrawableAmounts';
import { useTranslations } from '@/localisation/context';
import { FUND_WITHDRAWAL_EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getFeatureFlagValue } from '@/services/device/clientInfoSlice';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { startTransaction } from '@/services/tracing';
import { useRateConfirmation } from '@/shared/common-wallet/useRateConfirmation';
import { useFunding } from '@/shared/funding/useFunding';
import { useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn, getTransferablePortfoliosCount } from '@/store/portfolio/selectors';
import { useIsProductVisible } from '@/store/products/ProductVisibility';
import {
  getAtPortfolioId,
  selectAccountConfigFeature,
  selectIsTradeBlocked,
} from '@/store/user/selectors';

import { optionClick } from './hubEvents';
import { HubPage } from './HubPage';
import { type FundsOptionKey, getPortfolioHubOptions } from './options';
import { usePlovaYield } from './usePlovaYield';

interface PortfolioHubProps {
  portfolio: Portfolio;
  sourceScreen?: string;
}

/** Where the money of one portfolio can go, and where more can come from. */
function PortfolioHub({ portfolio, sourceScreen }: PortfolioHubProps) {
  const { id, type, currency, status } = portfolio;
  const { navigate } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const texts = useTranslations();
  const has = (feature: string) => isEnabled(`${type}.${feature}` as FeatureKey);

  const showInternalTransfer = useAppSelector((state) =>
    Boolean(getFeatureFlagValue(state, 'internalTransfer')),
  );
  const portfoliosCount = useAppSelector((state) => getTransferablePortfoliosCount(state, type));
  const brokerageId = useAppSelector(getAtPortfolioId);
  const isTradeBlocked = useAppSelector(selectIsTradeBlocked);
  const isBrokerageVisible = useIsProductVisible(ProductVertical.BROKERAGE);
  const hasAutoInvest = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.AUTO_INVEST_FLOW)),
  );
  const isInvestmentPortfolio = has('isInvestmentPortfolio');
  const plovaYield = usePlovaYield(isInvestmentPortfolio);

  const previousScreen = Routes.MANAGE_FUNDS;
  const origin = { sourceScreen: (sourceScreen ?? Routes.TAB_PORTFOLIOS) as RouteName };
  const { openFunding, sheets } = useFunding({ ...origin, previousScreen });
  const rate = useRateConfirmation((confirmed) =>
    openFunding(confirmed, () => {
      startTransaction(TRACES.WEALTH_ADD_FUNDS);
      logAnalytics(optionClick('add', confirmed));
    }),
  );

  useEffect(() => {
    logAnalytics(FUND_WITHDRAWAL_EVENTS.MANAGE_FUNDS(type, id, currency, status));
    // Once, with what was true then.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [id]);

  const proceed = (key: FundsOptionKey) => {
    const params = {
      portfolioId: id,
      previousScreen,
      sourceScreen,
      isTradeTransfer: key === 'trade_transfer',
      skipExplore: hasAutoInvest,
    };
    switch (key) {
      case 'add':
        // Only here the brokerage's cash matters: no other way may depend on it.
        return rate.start(portfolio);
      case 'withdraw':
        navigate(Routes.PRE_WITHDRAW_FUNDS, params);
        startTransaction(TRACES.WEALTH_PRE_WITHDRAWAL);
        break;
      case 'internal_transfer':
        navigate(Routes.INTERNAL_TRANSFER, params);
        startTransaction(TRACES.WEALTH_INTERNAL_TRANSFER);
        break;
      case 'withdraw_to_cash':
        navigate(Routes.WITHDRAW_TO_CASH, params);
        startTransaction(TRACES.WEALTH_WITHDRAW_TO_CASH);
        break;
      case 'recurring_transfer':
        navigate(hasAutoInvest ? Routes.AUTO_INVEST_LIST : Routes.StandingInstructions, params);
        startTransaction(TRACES.WEALTH_STANDING_INSTRUCTIONS);
        break;
      case 'trade_transfer':
        navigate(Routes.INTERNAL_TRANSFER, params);
        break;
    }
    logAnalytics(optionClick(key, portfolio));
  };

  const options = getPortfolioHubOptions(
    {
      isWithdrawalBlocked: portfolio.isWithdrawalBlocked,
      isEmpty: getIsEmpty(portfolio),
      isLockedIn: getIsLockedIn(portfolio),
      isSrsFunded: portfolio.fundSource === FundSource.SRS,
      showInternalTransfer,
      portfoliosCount: portfoliosCount ?? 0,
      supportsQuickWithdraw: has('supportsQuickWithdraw'),
      plovaYield,
      withdrawToPlovaAvailable: isEnabled('withdrawToPlovaAvailable'),
      isInvestmentPortfolio,
      showRecurringTransfer: has('showRecurringTransfer'),
      canTransferToTrade:
        showInternalTransfer &&
        Boolean(brokerageId) &&
        isBrokerageVisible &&
        !portfolio.isTransferToTradeBlocked,
      isTradeBlocked,
    },
    texts,
  );
  return (
    <HubPage portfolio={portfolio} options={options} onChoose={proceed}>
      {rate.sheet}
      {sheets}
    </HubPage>
  );
}

export { PortfolioHub as _ManageFunds };
