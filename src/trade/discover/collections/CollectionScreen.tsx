import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { CollectionContainer } from './CollectionContainer';

export function CollectionScreen() {
  const params = useParams(ActRoutes.COLLECTION);
  return (
    <ScreenWrapper>
      <CollectionContainer key={params.collectionId} {...params} />
    </ScreenWrapper>
  );
}
