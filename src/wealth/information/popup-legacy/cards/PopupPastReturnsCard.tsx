/*
 * Lists a portfolio's past returns by period, with a note below that applies to all of them. Rows
 * come from the hook as bare values, get their percent sign here and are drawn by the shared row
 * list. A press expands the card through the event helper.
 */
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { PopupDataContainer } from '@/wealth/information/popup-legacy/shared/PopupDataContainer';
import { expandPastReturns } from '@/wealth/information/popup/cards/shared/cardEvents';
import { usePastReturnRows } from '@/wealth/information/popup/cards/shared/returnRows';
import { withPercent } from '@/wealth/information/popup/cards/shared/ShownRow';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';
import { PopupTextRows } from './PopupTextRows';

/** What the portfolio returned a year, over a few periods. */
export function PopupPastReturnsCard(card: PopupCardProps) {
  const { past_returns_note_text } = useTranslations().select_portfolio_popup_tabs;
  const { description } = CARD_THEMES[card.theme ?? 'light'];
  const rows = usePastReturnRows(card.portfolioType, card.placeHolderRisk);
  // Hides the note too, as it would have nothing to refer to.
  if (!rows) return null;
  // Each row is copied with its new value, which leaves the hook's rows unchanged; adding the sign
  // in place could add it again on the next render. The list and the note each carry the frame
  // style, so their edges line up.
  return (
    <PopupDataContainer onPress={() => expandPastReturns(card)}>
      <PopupTextRows
        rows={rows.map((row) => ({ ...row, value: withPercent(row.value) }))}
        theme={card.theme}
        style={cardStyles.framed}
      />
      <AppText variant="caption1" color={description} style={cardStyles.framed}>
        {past_returns_note_text}
      </AppText>
    </PopupDataContainer>
  );
}
