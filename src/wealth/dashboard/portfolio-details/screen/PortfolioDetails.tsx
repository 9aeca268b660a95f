import { getPortfolioLabel } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { getServiceDate } from '@/store/user/selectors';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { useEditPortfolio } from '@/wealth/dashboard/portfolio-screens/edit/useEditPortfolio';
import { GuaranteedBar } from '@/wealth/guaranteed-cash/guaranteed/details/GuaranteedBar';
import { MaturitySheetProvider } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import { hasTerm } from '@/wealth/guaranteed-cash/guaranteed/term';

import { CurrentValue } from './CurrentValue';
import { DetailsSkeleton } from './DetailsSkeleton';
import { Disclaimer } from './Disclaimer';
import { buttonClick } from './events';
import { FundsBar } from './FundsBar';
import { GuaranteedBody } from './GuaranteedBody';
import { Inset } from './Inset';
import { ManagedBody } from './ManagedBody';
import { PortfolioAnimatedWrapper } from './PortfolioAnimatedWrapper';
import { testIds } from './testIds';
import { TopTextBar } from './TopTextBar';
import { type DetailsOptions, usePortfolioDetails } from './usePortfolioDetails';
import { useUpdateMessage } from './useUpdateMessage';

/** All about one portfolio of the customer's. */
export function PortfolioDetails(options: DetailsOptions) {
  const texts = useTranslations().portfolio;
  const { canGoBack, goBack, replace } = useAppNavigation();
  const { portfolio, hasDetails, hasFailed, retry, refreshData } = usePortfolioDetails(options);
  const { isMessageShown, onFetchPrtfSuccessAfterUpdate } = useUpdateMessage(refreshData);
  const label = useAppSelector((state) => getPortfolioLabel(state, options.portfolioId));
  const serviceDate = useAppSelector(getServiceDate);
  const editPortfolio = useEditPortfolio();

  const isGuaranteed = getIsGuaranteedPortfolio(portfolio?.type);
  const isEditable =
    hasDetails && !isGuaranteed && portfolio?.status === PortfolioStatusEnum.ACTIVE;
  const Body = isGuaranteed ? GuaranteedBody : ManagedBody;
  const edit = () => {
    if (!portfolio) return;
    editPortfolio(portfolio);
    logAnalytics(buttonClick('edit_portfolio', portfolio));
  };

  const footer = isGuaranteed
    ? hasDetails && hasTerm(portfolio) && <GuaranteedBar portfolio={portfolio} />
    : portfolio && <FundsBar portfolio={portfolio} />;

  return (
    <MaturitySheetProvider>
      <PortfolioAnimatedWrapper
        testID={testIds.CONTAINER}
        portfolioName={portfolio?.name}
        portfolioType={portfolio?.theme || portfolio?.type}
        portfolioLabel={label}
        portfolioStatus={portfolio?.status}
        portfolioFundSource={portfolio?.fundSource}
        portfolioCurrency={portfolio?.currency}
        footer={footer}
        handleEditPress={isEditable ? edit : undefined}
        onBackPress={() => (canGoBack() ? goBack() : replace(Routes.DASHBOARD))}
      >
        {portfolio && hasDetails ? (
          <>
            {hasFailed && <LoadFailed compact onRetry={retry} />}
            <Body portfolio={portfolio} onFetchPortfolioSuccess={onFetchPrtfSuccessAfterUpdate} />
            <Disclaimer portfolio={portfolio} serviceDate={serviceDate} />
          </>
        ) : (
          <Inset>
            {hasFailed && portfolio && <CurrentValue portfolio={portfolio} />}
            {hasFailed ? <LoadFailed onRetry={retry} /> : <DetailsSkeleton />}
          </Inset>
        )}
      </PortfolioAnimatedWrapper>
      {isMessageShown && (
        <TopTextBar centered>{texts.portfolio_update_success_message_text}</TopTextBar>
      )}
    </MaturitySheetProvider>
  );
}
