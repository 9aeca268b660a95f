import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';

import { NewsContainer } from './NewsContainer';

export function NewsScreen() {
  const { routeKey } = useParams(ActRoutes.NEWS);
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <NewsContainer key={routeKey} routeKey={routeKey} />
    </ProductContextWrapper>
  );
}
