/*
 * Puts the sector rows for the card's type and risk into a table inside a `CardBody`, with no
 * press action.
 */
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CardBody } from './CardBody';
import { useSectorRows } from './shared/compositionRows';
import { sectorsTestIds as testIds } from './shared/testIds';

/** The sectors of the asset classes. */
export function SectorAllocations({ portfolioType, placeHolderRisk }: PopupCardProps) {
  const { sector_text, allocation_text } = useTranslations().select_portfolio_new;
  // This hook returns an array even when there are no sectors, so no null check is needed and the
  // table may get empty data.
  const rows = useSectorRows(portfolioType, placeHolderRisk);
  return (
    <CardBody testID={testIds.CONTAINER}>
      <Table headerLeftLabel={sector_text} headerRightLabel={allocation_text} data={rows} />
    </CardBody>
  );
}
