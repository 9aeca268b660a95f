import { getPortfolioLabels } from '@/app/init/store/selectors';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { FundSuccessModal } from '@/shared/common-wallet/FundSuccessModal';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';
import { getAtPortfolioId } from '@/store/user/selectors';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { useGetGuaranteedTransferPortfolios } from '@/wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios';

import { TransferFundsForm } from './form/TransferFundsForm';
import type { Target } from './form/transferRequest';
import type { InternalTransferParams } from './params';
import { TransferPage } from './TransferPage';
import { useTransfer } from './useTransfer';

/** Moves money from one portfolio to another, or to the brokerage account. */
export function InternalTransfer() {
  const params = useParams(Routes.INTERNAL_TRANSFER);
  const { internalTransfer, forms } = useTranslations();
  const accountId = useAppSelector(getAtPortfolioId);
  // Without the account's id the money could go anywhere.
  const brokerageId = params.isTradeTransfer ? accountId : undefined;
  const title = brokerageId
    ? forms.labels.manage_funds.trade_transfer_text
    : internalTransfer.title;
  const { portfolioId, crossTransferPortfolio } = params;
  const made = useAppSelector((state) => getPortfolio(state, crossTransferPortfolio?.id));
  const { isLoading } = useStoreLoad(loadPortfolios(), {
    key: crossTransferPortfolio?.id,
    isEnabled: Boolean(crossTransferPortfolio) && !made,
  });
  return (
    <TransferPage title={title} portfolioId={portfolioId} isLoading={isLoading}>
      {(portfolio) => (
        <Transfer
          key={[portfolio.id, brokerageId, crossTransferPortfolio?.id].join()}
          title={title}
          portfolio={portfolio}
          brokerageId={brokerageId}
          crossTransferPortfolio={crossTransferPortfolio}
        />
      )}
    </TransferPage>
  );
}

interface TransferProps extends Pick<InternalTransferParams, 'crossTransferPortfolio'> {
  title: string;
  portfolio: Portfolio;
  brokerageId?: string;
}

function Transfer({ title, portfolio, brokerageId, crossTransferPortfolio }: TransferProps) {
  const portfolioLabels = useAppSelector(getPortfolioLabels);
  const portfolios = useGetGuaranteedTransferPortfolios({ sourcePortfolioId: portfolio.id });
  const made = useAppSelector((state) => getPortfolio(state, crossTransferPortfolio?.id));
  const { transfer, isSubmitting, success, goBack } = useTransfer(portfolio, {
    kind: brokerageId ? 'trade_transfer' : 'internal_transfer',
    trace: SENTRY_TRANSACTIONS.WEALTH_INTERNAL_TRANSFER,
    previousScreen: Routes.INTERNAL_TRANSFER,
    isAfterCreation: crossTransferPortfolio !== undefined,
  });
  return (
    <>
      <TransferFundsForm
        title={title}
        portfolio={portfolio}
        portfolios={portfolios}
        portfolioLabels={portfolioLabels}
        isCashTransfer={false}
        brokerageId={brokerageId}
        initialTarget={made ?? toTarget(crossTransferPortfolio)}
        showLoader={isSubmitting}
        onBackPress={goBack}
        onFormSubmit={transfer}
      />
      <FundSuccessModal {...success} />
    </>
  );
}

/** The new portfolio as it was asked for, where its record can't be had. A guaranteed one has no rate without it. */
function toTarget(asked: InternalTransferParams['crossTransferPortfolio']): Target | undefined {
  if (!asked || getIsGuaranteedPortfolio(asked.type)) return undefined;
  const { id, type = '', theme, name = '' } = asked;
  return { id: Number(id), type, theme, name };
}
