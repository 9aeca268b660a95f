/*
 * Returns a function that opens a collection, sending along the type bound here and the current
 * route's name. It must be used inside a screen, as useRoute requires.
 */
import { useRoute } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { CollectionTypeEnum } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';

export function useOpenCollection(collectionType: CollectionTypeEnum) {
  const navigation = useAppNavigation();
  const sourceScreen = useRoute().name;
  return ({ id: collectionId }: CollectionSummary) =>
    navigation.navigate(ActRoutes.COLLECTION, { collectionId, collectionType, sourceScreen });
}
