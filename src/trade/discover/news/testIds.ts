import { addPackage } from '@/ui/testIds';

export const newsTestIds = addPackage({ NEWS_ITEM_TITLE: 'news_item_title' });

export const newsDetailsTestIds = addPackage({
  CONTAINER: 'news_details_container',
  LOADER: 'news_details_loader',
  MORE_NEWS: 'news_details_more_news',
  ERROR_TEXT: 'news_details_error_text',
  DETAILS_HEADER: 'news_details_header',
  SHARE_BUTTON: 'share_button',
});

export const newsDetailsHeaderTestIds = addPackage({
  AUTHOR: 'news_details_header_author',
  CONTAINER: 'news_details_header_container',
  PUBLISHED_DATE: 'news_details_header_published_date',
  RELATED_STOCK: 'news_details_header_related_stock',
  TITLE: 'news_details_header_title',
});
