/*
 * Holds the test ids of the template widgets, one group for each widget or part, and passes every
 * group through addPackage before exporting it. Tests should look elements up through these
 * constants and not through the bare strings, so that both sides change together. No two strings
 * here are equal, which keeps a lookup from landing on another widget's element.
 */
import { addPackage } from '@/ui/testIds';

export const BadgeListWidgetTestIds = addPackage({
  CONTAINER: 'badge_container',
  BADGE: 'badge_label',
});
export const BulletPointsWidgetTestIds = addPackage({
  CONTAINER: 'bullet_point_container',
  TITLE: 'bullet_title',
  TEXT: 'bullet_text',
});
export const CutoffDateWidgetTestIds = addPackage({
  CONTAINER: 'cuttoff_container',
  INDICATOR: 'cuttoff_indicator',
  LABEL: 'cuttoff_label',
});
export const DocumentsListWidgetTestIds = addPackage({
  CONTAINER: 'document_list_container',
  TITLE: 'document_list_title',
  LINK: 'document_list_link',
  LINK_LABEL: 'document_list_link_label',
  DOWNLOAD_ICON: 'document_list_download_icon',
});
export const DownloadWidgetTestIds = addPackage({
  CONTAINER: 'download_widget_container',
  HEADER_TITLE: 'download_widget_header_title',
  DOWNLOAD_BUTTON: 'download_widget_download_icon',
  IMAGE: 'download_widget_image',
});
/**
 * The template test waits for PORTFOLIO_NAME before it looks for any other text.
 */
export const HeaderWidgetTestIds = addPackage({
  CONTAINER: 'header_widget_container',
  PORTFOLIO_NAME: 'header_widget_poertfolio_name',
  LOGO: 'header_widget_logo',
});
export const PresentationButtonWidgetTestIds = addPackage({
  FUND_BUTTON: 'presentation_fund_button',
});
export const TabBarComponentTestIds = addPackage({
  CONTAINER: 'tab_bar_container',
  TAB_ITEM: 'tab_bar_item',
  TAB_LABEL: 'tab_bar_label',
  TAB_HIGHLIGHTER: 'tab_bar_highlighter',
});
/**
 * The prefixes tab_bar, tab_section and tab_widget keep the bar, a single section and the whole
 * apart.
 */
export const TabSectionWidgetTestIds = addPackage({
  CONTAINER: 'tab_section_container',
  HEADER_TITLE: 'tab_section_header_title',
});
export const TabsWidgetTestIds = addPackage({ CONTAINER: 'tab_widget_container' });
export const TextWidgetTestIds = addPackage({ TEXT_LABEL: 'text_widget_label' });
export const TileListWidgetTestIds = addPackage({
  CONTAINER: 'tile_list_container',
  ITEM: 'tile_list_item',
});
export const TopSectionWidgetTestIds = addPackage({ CONTAINER: 'top_section_widget_container' });
