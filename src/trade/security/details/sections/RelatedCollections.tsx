import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RELATED_COLLECTION_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectRelatedCollections } from '@/trade/security/store/selectors';
import type { RelatedCollection } from '@/trade/security/store/slice';

import { CollectionCard } from './CollectionCard';
import { Strip } from './Strip';

export function RelatedCollections({ stockId }: { stockId: string }) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_details_screen;
  const collections = useAppSelector((state) => selectRelatedCollections(state, stockId));
  if (!collections?.some(({ tickerCount }) => tickerCount > 0)) return null;
  const open = ({ id, name, category }: RelatedCollection) => {
    logAnalytics(RELATED_COLLECTION_EVENTS.relatedCollectionClick(name));
    navigation.push(ActRoutes.COLLECTION, {
      collectionId: id,
      collectionType: category,
      sourceScreen: ActRoutes.STOCK_DETAILS,
    });
  };
  return (
    <Strip title={texts.collections_caption}>
      {collections.map((collection) => (
        <CollectionCard key={collection.id} {...collection} onPress={() => open(collection)} />
      ))}
    </Strip>
  );
}
