import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioTransactionDetailsByIdAndDate } from '@/store/portfolio/selectors';

import type { TransactionParams } from './params';

/** The row that a screen was opened for, as the store has it now. */
export function useTransaction({
  id,
  transactionDate = '',
  transactionId = '',
}: TransactionParams) {
  useFreshMoney(id);
  return useAppSelector((state) =>
    selectPortfolioTransactionDetailsByIdAndDate(state, id, transactionDate, transactionId),
  );
}
