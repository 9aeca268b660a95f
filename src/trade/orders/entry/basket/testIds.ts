import { addPackage } from '@/ui/testIds';

export const BasketCompositionListTestIds = addPackage({
  CONTAINER: 'basket_composition_list_container',
  HEADER_ASSETS: 'basket_composition_list_header_assets',
  HEADER_PRICE: 'basket_composition_list_header_price',
  STOCK_CARD: 'basket_composition_list_stock_card',
});

export const BasketDetailsStockCardTestIds = addPackage({
  COMPOSITION: 'basket_details_stock_card_composition',
  CONTAINER: 'basket_details_stock_card_container',
  EXCHANGE: 'basket_details_stock_card_exchange',
  NAME: 'basket_details_stock_card_name',
  TICKER: 'basket_details_stock_card_ticker',
  PRICE: 'basket_details_stock_card_price',
  TICKER_IMAGE: 'basket_details_stock_card_ticker_image',
});
