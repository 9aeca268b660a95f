import { addPackage } from '@/ui/testIds';

export const OptionsStockHeaderTestIDs = addPackage({
  CONTAINER: 'options_stock_header_container',
  BACK_BUTTON: 'options_stock_header_back_button',
  PRICE: 'options_stock_header_price',
});

export const DateListTestIDs = addPackage({
  CONTAINER: 'date_list_container',
  DATE_PILL: 'date_list_date_pill',
  DAY: 'date_list_day',
  MONTH: 'date_list_month',
  YEAR: 'date_list_year',
});

export const OptionsListTestIDs = addPackage({ LIST: 'options_list', CARD: 'options_list_card' });

export const OptionPerformanceGraphTestIDs = addPackage({
  MAX_PROFIT_LABEL: 'max_profit_label',
  MAX_PROFIT_VALUE: 'max_profit_value',
  MAX_LOSS_LABEL: 'max_loss_label',
  MAX_LOSS_VALUE: 'max_loss_value',
  BREAKEVEN_LABEL: 'breakeven_label',
  BREAKEVEN_VALUE: 'breakeven_value',
});

export const KeyMetricsSectionTestIDs = addPackage({
  CONTAINER: 'key_metrics_section_container',
  ROW: 'key_metrics_section_row',
  ROW_LABEL: 'key_metrics_section_row_label',
  ROW_VALUE: 'key_metrics_section_row_value',
});

export const GreeksSectionsTestIDs = addPackage({
  CONTAINER: 'greeks_sections_container',
  PILL: 'greeks_sections_pill',
  PILL_TITLE: 'greeks_sections_pill_title',
  PILL_VALUE: 'greeks_sections_pill_value',
});

export const StaticHeaderTestIDs = addPackage({
  CONTAINER: 'static_header_container',
  BACK_BUTTON: 'static_header_back_button',
  TITLE: 'static_header_title',
});
