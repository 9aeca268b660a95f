import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { logger } from '@/services/debugLogger';
import { getProductScreenCount } from '@/store/products/screenCounts';
import type { AppThunk } from '@/store/types';
import { getInitialiseTrade, getInitialiseWealth, selectUserFlag } from '@/store/user/selectors';
import {
  setIsTradeInitialised,
  setIsWealthInitialised,
  setTradeInitialise,
  setWealthInitialise,
} from '@/store/user/slice';

/**
 * Stops keeping a product's data up to date once none of its screens is open. The combined home shows all
 * products and needs them all the time.
 */
export const deleteProductContextIfUnnecessary = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT) === ProductEnum.ONEOVRA) return;
  if (getProductScreenCount(ProductEnum.WEALTH) === 0 && getInitialiseWealth(state)) {
    logger.log('Triggering WEALTH context deletion ..... ');
    dispatch(setWealthInitialise(false));
    dispatch(setIsWealthInitialised(false));
  }
  if (getProductScreenCount(ProductEnum.ACTIVE_TRADING) === 0 && getInitialiseTrade(state)) {
    logger.log('Triggering TRADE context deletion ..... ');
    dispatch(setTradeInitialise(false));
    dispatch(setIsTradeInitialised(false));
  }
};
