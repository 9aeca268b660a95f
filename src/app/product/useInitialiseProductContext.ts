import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import { ProductEnum } from '@/constants/products';
import { logger } from '@/services/debugLogger';
import { deleteProductContextIfUnnecessary } from '@/store/account/productContext';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { decrementProductScreen, incrementProductScreen } from '@/store/products/screenCounts';
import {
  getIsCashInitialised,
  getIsManagedInitialised,
  getIsTradeInitialised,
  getIsWealthInitialised,
} from '@/store/user/selectors';
import {
  setCashInitialise,
  setLastAvailableScreenProduct,
  setManagedInitialise,
  setTradeInitialise,
  setWealthInitialise,
} from '@/store/user/slice';

import { addWaitingPage } from './waitingPages';

/** The combined home has no data of its own to wait for. */
const contexts = {
  [ProductEnum.WEALTH]: { initialise: setWealthInitialise, isReady: getIsWealthInitialised },
  [ProductEnum.ACTIVE_TRADING]: { initialise: setTradeInitialise, isReady: getIsTradeInitialised },
  [ProductEnum.MANAGED]: { initialise: setManagedInitialise, isReady: getIsManagedInitialised },
  [ProductEnum.CASH]: { initialise: setCashInitialise, isReady: getIsCashInitialised },
  [ProductEnum.ONEOVRA]: undefined,
};
const isAlwaysReady = () => true;

/** Makes the calling screen one of the product's: as long as there is one, the product's data is kept up. */
export function useInitialiseProductContext(product?: ProductEnum): boolean {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (product) {
      incrementProductScreen(product);
      dispatch(setLastAvailableScreenProduct(product));
    }
    logger.log(`useInitialiseProductContext: ${product}`);
    const initialise = product && contexts[product]?.initialise;
    if (initialise) dispatch(initialise(true));
    return () => {
      if (product) decrementProductScreen(product);
      // A screen that takes this one's place counts itself first.
      queueMicrotask(() => dispatch(deleteProductContextIfUnnecessary()));
      logger.log(`useInitialiseProductContext: Unmounting ... ${product}`);
    };
  }, [product, dispatch]);
  return useAppSelector((product && contexts[product]?.isReady) ?? isAlwaysReady);
}

/**
 * For a page that has nothing to show before the product's portfolios are there. Where they can't be loaded, the error
 * page opens over such a page only. What failed while the customer was elsewhere is asked for again on their return.
 */
export function useAwaitedProduct(product: Exclude<ProductEnum, 'ONEOVRA'>) {
  const dispatch = useAppDispatch();
  const routeKey = use(NavigationRouteContext)?.key;
  const { initialise } = contexts[product];
  useEffect(() => {
    dispatch(initialise(true));
    return addWaitingPage(product, routeKey);
  }, [initialise, product, routeKey, dispatch]);
  useOnReturn(() => dispatch(initialise(true)));
}
