/*
 * Names test ids for the page, its bars and its sections; useSections passes four of them down as
 * props.
 */
import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  DISCOVER_CONTENT: 'discover_content',
  TAB_BAR: 'tab_bar',
  NAV_BAR: 'nav_bar',
  SEARCH: 'discover_search_bar',
  SECTION_WRAPPER: 'section_wrapper',
  MOST_POPULAR_SECTION: 'most_popular_section',
  TOP_MOVERS_SECTION: 'top_movers_section',
  THEME_SECTION: 'theme_section',
  MARKET_VIEW_SECTION: 'market_view_section',
});
