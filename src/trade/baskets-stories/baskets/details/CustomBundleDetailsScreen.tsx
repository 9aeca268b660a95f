/*
 * Reads the route's parameters and passes them to the container, keyed by collection id so that
 * another collection starts afresh on its first tab.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { CustomBundleDetailsContainer } from './CustomBundleDetailsContainer';

export function CustomBundleDetailsScreen() {
  const params = useParams(ActRoutes.CUSTOM_BUNDLE);
  return (
    <ScreenWrapper>
      <CustomBundleDetailsContainer key={params.collectionId} {...params} />
    </ScreenWrapper>
  );
}
