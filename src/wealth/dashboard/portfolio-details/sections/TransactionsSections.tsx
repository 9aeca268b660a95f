import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { TransactionsEntry } from '@/wealth/dashboard/transactions/TransactionsEntry';

import type { SectionProps } from './sectionProps';

export function TransactionsSections({ portfolio }: SectionProps) {
  const { isEnabled } = useFeatureToggle();
  return isEnabled('showGroupedTransactions') ? <TransactionsEntry portfolio={portfolio} /> : null;
}
