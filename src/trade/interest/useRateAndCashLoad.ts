import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchTavrelConfig } from '@/store/trade-account/accountDataThunks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import {
  selectIncomeInterestRate,
  selectPortfolioId,
  selectTotalCashBalanceData,
} from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';

const fetchRateAndCash: AppThunk = (dispatch) => {
  dispatch(fetchTotalCashBalance());
  dispatch(fetchTavrelConfig());
};

/** Loads the balance and the rate, also on coming back: money may have come, and nobody agrees to a former rate. */
export function useRateAndCashLoad() {
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isReady = useAppSelector(
    (state) =>
      Boolean(selectTotalCashBalanceData(state)) && selectIncomeInterestRate(state) !== undefined,
  );
  const { isLoading, retry } = useStoreLoad(fetchRateAndCash, {
    isEnabled: hasAccount,
    refreshOnFocus: true,
  });
  return { isReady, hasFailed: !isReady && !isLoading, retry };
}
