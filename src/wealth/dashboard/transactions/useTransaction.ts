import { useAppSelector } from '@/store/hooks';
import { selectPortfolioTransactionDetailsByIdAndDate } from '@/store/portfolio/selectors';

import type { TransactionParams } from './params';

/** The row that a screen was opened for, as the store has it now. */
export const useTransaction = ({
  id,
  transactionDate = '',
  transactionId = '',
}: TransactionParams) =>
  useAppSelector((state) =>
    selectPortfolioTransactionDetailsByIdAndDate(state, id, transactionDate, transactionId),
  );
