import { addPackage } from '@/ui/testIds';

export const ACCORDIAN_WIDGET_TESTID = addPackage({
  CONTAINER: 'accordion_container',
  BUTTON: 'accordion_button',
  LABEL: 'accordion_label',
  DATA: 'accordion_data',
  ICON: 'accordion_icon',
  MORE_DATA: 'accordion_more_data',
});

/** The brokerage's overview tiles, and the facts on a portfolio's page. */
export const OVERVIEW_TILE_TEST_ID = addPackage({
  LABEL: 'label',
  VALUE: 'value',
  HELP_ICON: 'help_icon',
});
