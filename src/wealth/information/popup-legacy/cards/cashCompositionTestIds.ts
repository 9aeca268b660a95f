/*
 * Names the parts of the cash composition rows for tests. PortfolioDropdown hands some of these on
 * to its arrow and percentage.
 */
import { addPackage } from '@/ui/testIds';

export const cashCompositionTestIds = addPackage({
  COMPOSITION_CONTAINER: 'cashCompositionContainer',
  BUTTON: 'pressButton',
  TITLE_ROW: 'titleRow',
  TITLE: 'title',
  UP_ICON: 'upIcon',
  PERCENT_CONTAINER: 'percentContainer',
  PERCENT_TEXT: 'percentText',
  PERCENT_SYMBOL: 'percentSymbol',
  CHILDREN: 'children',
  BOTTOM_BORDER: 'bottomBorder',
  DESC_TEXT: 'cashDescText',
  DETAIL_TEXT: 'compDetailText',
});
