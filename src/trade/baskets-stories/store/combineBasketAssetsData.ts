import { getStockId } from '@/constants/security';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';

import type { BundleSecurities } from './bundlesSlice';

/** Share, yield and returns of a basket's stocks, as the statistics and the bundle editor take them. */
export const combineBasketAssetsData = ({
  composition,
}: Pick<SmartBasket, 'composition'>): BundleSecurities =>
  Object.fromEntries(composition.map(({ ticker, ...figures }) => [getStockId(ticker), figures]));
