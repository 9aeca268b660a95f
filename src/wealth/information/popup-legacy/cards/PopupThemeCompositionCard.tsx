/*
 * Fetches the rows of a theme through a hook and draws them as text rows in the older frame.
 */
import { PopupDataContainer } from '@/wealth/information/popup-legacy/shared/PopupDataContainer';
import { useThemeRows } from '@/wealth/information/popup/cards/shared/compositionRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { cardStyles } from './cardThemes';
import { PopupTextRows } from './PopupTextRows';

/** What a theme holds. */
export function PopupThemeCompositionCard(card: PopupCardProps) {
  const rows = useThemeRows(card.portfolioType, card.placeHolderRisk);
  // Without rows the frame is left out too. An empty array would pass this check and draw an empty
  // frame.
  if (!rows) return null;
  return (
    <PopupDataContainer onPress={card.onPress}>
      <PopupTextRows rows={rows} theme={card.theme} style={cardStyles.framed} />
    </PopupDataContainer>
  );
}
