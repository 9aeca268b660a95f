import { StockCurrencyEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectTotalCashBalanceData } from '@/store/trade-account/selectors';
import { sum } from '@/utils/decimal';

import { getNotOptedUserStatus } from './interestRules';

/** The dollars that count towards interest, as the store holds them. It sends no request. */
export function useSettledUsdBalance() {
  const cash = useAppSelector((state) => selectTotalCashBalanceData(state));
  const balance = cash?.withdrawableBalanceSplit?.[StockCurrencyEnum.USD];
  return { balance, status: getNotOptedUserStatus(sum([balance]).toNumber()), isLoading: !cash };
}
