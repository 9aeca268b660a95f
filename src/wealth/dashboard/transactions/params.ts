import type { RouteName } from '@/constants/routes';

export interface TransactionsParams {
  /** The portfolio's. A link brings it as text. */
  id: number | string;
  currency?: string;
  type?: string;
  status?: string;
  previousScreen?: RouteName;
}

/** One row of the list, with all that the list was opened with. */
export interface TransactionParams extends TransactionsParams {
  transactionDate?: string;
  transactionId?: string;
  /** The name that the row shows. */
  transactionType: string;
}
