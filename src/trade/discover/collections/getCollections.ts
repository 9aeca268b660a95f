import type { CollectionTypeEnum } from '@/constants/discover';
import type { CollectionSummary, DiscoverData } from '@/trade/discover/store/discoverSlice';

const NONE: readonly CollectionSummary[] = [];

/** A market's collections of one kind. */
export const getCollections = (data: DiscoverData | undefined, kind: CollectionTypeEnum) =>
  data?.collections?.find(({ category }) => category === kind)?.customCollectionsList ?? NONE;
