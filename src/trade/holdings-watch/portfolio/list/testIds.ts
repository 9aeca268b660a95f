/*
 * Gathers the test ids of the portfolio cards, one set for a security's card and one for the
 * option cards nested in it.
 */
import { testIds } from '@/trade/holdings-watch/holdings/testIds';
import { addPackage } from '@/ui/testIds';

/**
 * The shared holdings ids come first, so a key repeated below would replace the shared one.
 */
export const aggregatedHoldingsCardTestIds = {
  ...testIds,
  ...addPackage({
    AVG_COST: 'avg_cost',
    NESTED_CARD: 'nested_card',
    EXPAND_CTA: 'expand_cta',
    ICON_EXPAND: 'icon_expand',
    ICON_COLLAPSE: 'icon_collapse',
  }),
};

export const nestedHoldingsCardTestIds = addPackage({
  CONTAINER: 'nested_holdings_card_container',
  NAME: 'nested_holdings_card_name',
  QTY: 'nested_holdings_card_qty',
  CURRENT_VALUE: 'nested_holdings_card_current_value',
  CHANGE_VALUE: 'nested_holdings_card_change_value',
  ITM_LABEL: 'nested_holdings_card_itm_label',
  AVG_COST: 'nested_holdings_card_avg_cost',
});
