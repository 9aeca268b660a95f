import { useParams } from '@/app/navigation/useParams';
import { useLookOut } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch } from '@/store/hooks';
import { fetchWithdrawableBalance } from '@/store/trade-account/cashThunks';
import { fetchWithdrawablePortfolioDetails } from '@/store/trade-user/thunks';
import type { AppThunk } from '@/store/types';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { WithdrawalForm } from './WithdrawalForm';

const loadAll =
  (isWealthTransfer: boolean): AppThunk =>
  (dispatch) => {
    dispatch(fetchWithdrawableBalance());
    dispatch(isWealthTransfer ? fetchWithdrawablePortfolioDetails() : fetchBankDetail());
  };

/** Moves the account's idle cash to a bank, or into one of the customer's portfolios. */
export function FundWithdrawal() {
  const dispatch = useAppDispatch();
  const { isWealthTransfer = false, ...reason } = useParams(ActRoutes.FUND_WITHDRAWAL);
  const texts = useActTranslations().fund_withdrawal_screen;
  const { isLoading, hasFailed, hasRefreshFailed, retry } = useStoreLoad(
    loadAll(isWealthTransfer),
    {
      key: isWealthTransfer,
      refreshOnFocus: true,
    },
  );
  // Money may arrive while the form is open. A failure of `retry` would take the bank account away.
  useLookOut(true, () => dispatch(fetchWithdrawableBalance()));
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.ACTIVE_TRADING}
      title={isWealthTransfer ? texts.transfer_title_text : texts.title_text}
    >
      {isLoading ? (
        <Loader />
      ) : hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <WithdrawalForm
          key={String(isWealthTransfer)}
          isWealthTransfer={isWealthTransfer}
          onRetry={hasRefreshFailed ? retry : undefined}
          {...reason}
        />
      )}
    </AnimatedBarWrapper>
  );
}
