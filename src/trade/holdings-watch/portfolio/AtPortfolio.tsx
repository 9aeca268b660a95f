import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';

import { PortfolioContainer } from './PortfolioContainerAt';

export function AtPortfolio() {
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <PortfolioContainer />
    </ProductContextWrapper>
  );
}
