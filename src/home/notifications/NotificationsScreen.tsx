import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';

import { NotificationsContainer } from './NotificationsContainer';

/** Keeps the product that the customer comes from. */
export function NotificationsScreen() {
  const { product } = useProductAndCountry();
  return (
    <ProductContextWrapper product={product}>
      <NotificationsContainer />
    </ProductContextWrapper>
  );
}
