/*
 * Hands the ids by which tests find the parts of a security's price and graph to `addPackage`, and
 * exports the result.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'stock_price_container',
  CURRENT_PRICE: 'stock_price_current_price',
  CHANGE: 'stock_price_change',
  AT_CLOSE_PRICE: 'at_close_price',
  OPENING: 'next_opening',
  PRE_POST_MARKET_HOURS_PRICE: 'pre_post_market_hours_price',
  PRE_POST_MARKET_HOURS_PRICE_VALUE: 'pre_post_market_hours_price_value',
  GRAPH: 'stock_graph',
});
