/*
 * Lists a theme's holdings with their shares in a table, where a press goes straight to `onPress`
 * without any logging here.
 */
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { PopupDataContainer } from '@/wealth/information/popup/shared/PopupDataContainer';
import { Table } from '@/wealth/information/popup/shared/Table';

import { useThemeRows } from './shared/compositionRows';

/** What a theme holds. */
export function PopupThemeCompositionCard({
  portfolioType,
  placeHolderRisk,
  onPress,
}: PopupCardProps) {
  const { funds_text, allocation_text } = useTranslations().select_portfolio_new;
  const rows = useThemeRows(portfolioType, placeHolderRisk);
  // In a country other than Singapore and Hong Kong `useThemeRows` gives undefined, so there is no
  // card.
  if (!rows) return null;
  return (
    <PopupDataContainer onPress={onPress}>
      <Table headerLeftLabel={funds_text} headerRightLabel={allocation_text} data={rows} />
    </PopupDataContainer>
  );
}
