import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';

import { RelatedNewsContainer } from './RelatedNewsContainer';

export function RelatedNewsScreen() {
  const { collectionId, stockId } = useParams(ActRoutes.RELATED_NEWS);
  return <RelatedNewsContainer collectionId={collectionId} stockId={stockId} />;
}
