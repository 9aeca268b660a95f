import { createSelector } from '@reduxjs/toolkit';

import { useAppSelector } from '@/store/hooks';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';

const selectPopularBaskets = createSelector([selectSmartBasketsData], (baskets) =>
  baskets?.filter(({ isPopular }) => isPopular),
);

/** In the server's order; nothing until the list has arrived. */
export const useGetPopularBaskets = () => useAppSelector(selectPopularBaskets);
