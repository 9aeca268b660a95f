import { addPackage } from '@/ui/testIds';

export const stockNavBarTestIDs = addPackage({
  BAR: 'stock_nav_bar',
  BACK_BUTTON: 'stock_nav_bar_back_button',
  CURRENT_PRICE: 'stock_nav_bar_current_price',
  STOCK_PRICE_CHANGE: 'stock_nav_bar_price_change',
});
