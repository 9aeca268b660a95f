/*
 * Shows the yearly returns for the card's type and risk in a `PeriodTable` with a note, and passes
 * a press to `expandPastReturns`.
 */
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { PeriodTable } from './PeriodTable';
import { expandPastReturns } from './shared/cardEvents';
import { usePastReturnRows } from './shared/returnRows';

/** What the portfolio returned a year, over a few periods. */
export function PopupPastReturnsCard(card: PopupCardProps) {
  const texts = useTranslations();
  const rows = usePastReturnRows(card.portfolioType, card.placeHolderRisk);
  // Undefined means the type has no record. A record without figures for this risk gives an empty
  // array, which passes.
  if (!rows) return null;
  return (
    <PeriodTable
      heading={texts.select_portfolio_new.return_text}
      note={texts.select_portfolio_popup_tabs.past_returns_note_text}
      rows={rows}
      onPress={() => expandPastReturns(card)}
    />
  );
}
