/*
 * Shows the first two dates of the history on a card, with a divider between them. It neither
 * sorts nor formats what it gets.
 */
import { Fragment } from 'react';

import { useTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

interface ReblancingHistoryProps {
  /** Dates as they are shown, the latest first. */
  history: string[];
  expandRebalancingHistory: () => void;
}

export function ReblancingHistory({ history, expandRebalancingHistory }: ReblancingHistoryProps) {
  const texts = useTranslations().portfoliosDetailsActive;
  // Rows are keyed by index because two rebalances could show the same date, which would make the
  // dates clash as keys.
  return (
    <SectionCard title={texts.reblancingHistory} onPress={expandRebalancingHistory}>
      {history.slice(0, 2).map((date, index) => (
        <Fragment key={index}>
          {index > 0 && <ZUIDivider />}
          <ZUITextView variant="Body2-Reg">{date}</ZUITextView>
        </Fragment>
      ))}
    </SectionCard>
  );
}
