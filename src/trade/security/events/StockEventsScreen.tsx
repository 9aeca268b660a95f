/*
 * Takes the stock id from the route's parameters and shows that security's events within the
 * active trading product's context, which is asked to wait for its initialisation.
 */
import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';

import { StockEventsContainer } from './StockEventsContainer';

export function StockEventsScreen() {
  const { stockId } = useParams(ActRoutes.STOCK_EVENTS);
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING} waitForInit>
      <StockEventsContainer stockId={stockId} />
    </ProductContextWrapper>
  );
}
