/*
 * Feeds the country rows of a portfolio into the shared text-row list, adding only the test id and
 * the tall list style.
 */
import { useCountryRows } from '@/wealth/information/popup/cards/shared/compositionRows';
import { countriesTestIds as testIds } from '@/wealth/information/popup/cards/shared/testIds';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { cardStyles } from './cardThemes';
import { PopupTextRows } from './PopupTextRows';

/** Where the money is invested. */
export function CountriesData({ portfolioType, placeHolderRisk, theme }: PopupCardProps) {
  // Both arguments go to the hook untouched; choosing and ordering the rows is left to it.
  const rows = useCountryRows(portfolioType, placeHolderRisk);
  return (
    <PopupTextRows
      rows={rows}
      theme={theme}
      testID={testIds.CONTAINER}
      style={cardStyles.tallList}
    />
  );
}
