/*
 * Draws a portfolio's transactions as plain rows inside one pressable card. The selector gives
 * them grouped by day, and they are flattened into a single list in the same order. The rows get
 * no press handler, so a press anywhere belongs to the card.
 */
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getSlicedTransactions } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { addPackage } from '@/ui/testIds';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import { GroupedTransactionsRow } from './GroupedTransactionsRow';

const testIds = addPackage({ CONTAINER: 'grouped_transactions_card' });

interface GroupedTransactionsCardProps {
  currency: string | undefined;
  portfolioId: PortfolioId;
  onExpandTransactions: () => void;
}

/** A portfolio's latest transactions; nothing while it has none. */
export function GroupedTransactionsCard({
  currency,
  portfolioId,
  onExpandTransactions,
}: GroupedTransactionsCardProps) {
  const { title } = useTranslations().transactions;
  const days = useAppSelector((state) => getSlicedTransactions(state, portfolioId));
  const rows = days.flatMap(({ data }) => data);
  // The check is on rows and not on days, so days without any data also leave the card out.
  if (rows.length === 0) return null;
  return (
    <SectionCard title={title} onPress={() => onExpandTransactions()} testID={testIds.CONTAINER}>
      {rows.map((row, index) => (
        <GroupedTransactionsRow
          key={row.transaction_id ?? index}
          currency={currency}
          transaction={row}
        />
      ))}
    </SectionCard>
  );
}
