/*
 * Shows the first years of the type's dividend list in a `PeriodTable`, and hands a press to
 * `expandDividendYield`, which logs it before the detail page opens.
 */
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { PeriodTable } from './PeriodTable';
import { expandDividendYield } from './shared/cardEvents';
import { useDividendRows } from './shared/returnRows';

/** What the portfolio paid out in the latest years. */
export function PopupDividendYieldCard(card: PopupCardProps) {
  const { dividend_yield_text } = useTranslations().select_portfolio_new;
  const rows = useDividendRows(card.portfolioType);
  // Only a missing list hides the card; an empty one is still truthy and goes on to the table.
  if (!rows) return null;
  return (
    <PeriodTable
      heading={dividend_yield_text}
      rows={rows}
      onPress={() => expandDividendYield(card)}
    />
  );
}
