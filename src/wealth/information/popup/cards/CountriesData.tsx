/*
 * Lists countries with their shares in a two-column table. The rows come ready to show from
 * `useCountryRows`, which takes the portfolio type and the risk passed to the card; nothing is
 * sorted, formatted or filtered here.
 */
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CardBody } from './CardBody';
import { useCountryRows } from './shared/compositionRows';
import { countriesTestIds as testIds } from './shared/testIds';

/** Where the money is invested. */
export function CountriesData({ portfolioType, placeHolderRisk }: PopupCardProps) {
  const { country_text, allocation_text } = useTranslations().select_portfolio_new;
  const rows = useCountryRows(portfolioType, placeHolderRisk);
  return (
    <CardBody testID={testIds.CONTAINER}>
      <Table headerLeftLabel={country_text} headerRightLabel={allocation_text} data={rows} />
    </CardBody>
  );
}
