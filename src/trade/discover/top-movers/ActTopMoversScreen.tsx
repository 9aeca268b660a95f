/*
 * Puts the movers container inside the active trading product context, so that everything below it
 * renders for that product.
 */
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';

import { TopMoversContainer } from './TopMoversContainer';

export const ActTopMoversScreen = () => (
  <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
    <TopMoversContainer />
  </ProductContextWrapper>
);
