import { useRoute } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { CollectionTypeEnum } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import type { ExchangeEnum } from '@/constants/trade';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';

/** The market that a collection's securities are traded on. */
export const exchangeOf = ({ logoTickers }: CollectionSummary) =>
  logoTickers[0]?.country as ExchangeEnum | undefined;

export function useOpenCollection(collectionType: CollectionTypeEnum) {
  const navigation = useAppNavigation();
  const sourceScreen = useRoute().name;
  return (collection: CollectionSummary, exchange = exchangeOf(collection)) =>
    navigation.navigate(ActRoutes.COLLECTION, {
      collectionId: collection.id,
      collectionType,
      exchange,
      sourceScreen,
    });
}
