import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useAllPortfolios } from '@/funding/recurring/instructions/useAllPortfolios';
import { useInstruction } from '@/funding/recurring/instructions/useInstruction';
import { useTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { TransferForm } from './TransferForm';

/** Sets up a recurring transfer out of a cash portfolio, or changes the one that the route names. */
export function StandingInstructions() {
  const { replace } = useAppNavigation();
  const params = useParams(Routes.StandingInstructions);
  const { portfolioId, standingInstructionId } = params;
  const { recurring, recurring_transfer_form: texts } = useTranslations();
  const isChange = standingInstructionId !== undefined;
  const portfolios = useAllPortfolios(portfolioId);
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const instruction = useInstruction(standingInstructionId);
  const instructions = useStoreLoad(getStandingInstructionDetails(), {
    isEnabled: isChange && !instruction,
  });
  useEffect(() => endTransaction(SENTRY_TRANSACTIONS.WEALTH_STANDING_INSTRUCTIONS), []);
  const isForeign = portfolios.isFetched && Boolean(portfolioId) && !portfolio;
  useEffect(() => {
    if (isForeign) replace(Routes.ERROR_FALLBACK);
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isForeign]);

  const content = () => {
    if (portfolios.hasFailed) return <LoadFailed onRetry={portfolios.retry} />;
    if (!portfolios.isFetched || isForeign) return <Loader />;
    if (!isChange) return <TransferForm key={portfolioId} params={params} portfolio={portfolio} />;
    if (instruction)
      return <TransferForm key={instruction.id} params={params} instruction={instruction} />;
    if (instructions.isLoading) return <Loader />;
    return (
      <LoadFailed
        message={instructions.hasFailed ? undefined : texts.missing_text}
        onRetry={instructions.retry}
      />
    );
  };
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={isChange ? texts.edit_title : recurring.title}>
      {content()}
    </PageWrapper>
  );
}
