/*
 * Shows an introduction, a row for each payout figure and one line of small print.
 * `useMonthlyPayout` supplies the figures with their press handlers as well as the `explanation`,
 * which replaces the general information text while it is set and is wrapped in `Announced`.
 */
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CardBody } from './CardBody';
import { Dividend } from './Dividend';
import { useMonthlyPayout } from './shared/useMonthlyPayout';

/** What an income portfolio aims to pay out. */
export function MonthlyPayout({ portfolioType }: PopupCardProps) {
  const { texts, figures, explanation } = useMonthlyPayout(portfolioType);
  return (
    <CardBody>
      <ZUITextView variant="Body2-Reg">{texts.payout_text}</ZUITextView>
      {figures.map((figure) => (
        <Dividend key={figure.caption} {...figure} />
      ))}
      <Announced onlyChanges>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {explanation ?? texts.info_text}
        </ZUITextView>
      </Announced>
    </CardBody>
  );
}
