import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CONTAINER: 'container',
  SEARCH_TEXT_INPUT: 'search_text_input',
  FILTER_CHIP: 'filter_chip',
});

export const trendingSearchesTestIds = addPackage({
  CONTAINER: 'trending_search_container',
  STOCK_CARD: 'trending_search_stock_card',
  TITLE: 'trending_search_title',
});
