/*
 * Turns the sector rows of a portfolio type and risk into a themed list of text rows. Unlike the
 * theme composition card, it draws no frame and has no expand button, so onPress goes unused.
 */
import { useSectorRows } from '@/wealth/information/popup/cards/shared/compositionRows';
import { sectorsTestIds as testIds } from '@/wealth/information/popup/cards/shared/testIds';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { cardStyles } from './cardThemes';
import { PopupTextRows } from './PopupTextRows';

/** The sectors of the asset classes. */
export function SectorAllocations({ portfolioType, placeHolderRisk, theme }: PopupCardProps) {
  const rows = useSectorRows(portfolioType, placeHolderRisk);
  return (
    <PopupTextRows
      rows={rows}
      theme={theme}
      testID={testIds.CONTAINER}
      style={cardStyles.tallList}
    />
  );
}
