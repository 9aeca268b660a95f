import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useLoad } from '@/app/request/useLoad';
import { Routes } from '@/constants/routes';
import type { TransferPlanParams } from '@/funding/recurring/transfer-plan/params';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { getTransferPlans } from '@/store/user/transferPlanThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Screen } from '@/ui/wrappers/Screen';

import { SavePlanFooter } from './SavePlanFooter';
import { TransferPlanForm } from './TransferPlanForm';

interface PlanPageProps {
  caption: string;
  params: TransferPlanParams;
  onGoBack?: () => void;
}

/** The plan's form for a customer whose account is open. It leads on to the instruction. */
export function PlanPage({ caption, params, onGoBack }: PlanPageProps) {
  const dispatch = useAppDispatch();
  const page = usePageStyles();
  const { returnTo } = useAppNavigation();
  // After a failure the form starts from what the store holds, and stays while this loads again.
  const { isLoading } = useLoad(
    (done) => dispatch(getTransferPlans(done, () => done(), true, false)),
    // Whether money is under way decides what may be changed.
    { refreshOnFocus: true },
  );
  // The form is built once, and needs the portfolios for it.
  const portfolios = useLoad((done, failed) =>
    dispatch(fetchAccountPortfolios(() => done(), failed, { showLoader: false })),
  );
  const isFetched = useAppSelector(getIsPortfoliosInfoFetched);
  const isMissing = portfolios.hasFailed && !isFetched;
  useFreshMoney();
  if (isLoading || portfolios.isLoading || isMissing)
    return (
      <Screen product={null} title={caption} style={page.paper} onBackPress={onGoBack}>
        {isMissing ? <LoadFailed onRetry={portfolios.retry} /> : <Loader />}
      </Screen>
    );
  return (
    <TransferPlanForm
      showWrapper
      caption={caption}
      highlightedPortfolioId={params.portfolioId}
      footer={(props) => <SavePlanFooter {...props} />}
      onGoBack={onGoBack}
      onSuccess={(done) => {
        returnTo(Routes.TRANSFER_INSTRUCTION, params);
        done();
      }}
    />
  );
}
