import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';

import { ActHomeContainer } from './ActHomeContainer';

/** The first tab of the brokerage. */
export const ActHomeScreen = () => (
  <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
    <ActHomeContainer />
  </ProductContextWrapper>
);
