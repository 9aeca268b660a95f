import { configureStore, type Reducer, type StoreEnhancer } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';

import { apiMiddleware } from '@/app/request/middleware';

import { setStore } from './access';
import { assetPriceMiddleware } from './prices/assetPriceMiddleware';
import { rootReducer, type RootState } from './rootReducer';

// Freezing every list of prices and holdings costs more than it catches.
setAutoFreeze(false);

/** Tests make their own store here; the running app's, which is persisted, is in index.ts. */
export function makeStore(
  reducer: Reducer<RootState> = rootReducer,
  ...enhancers: StoreEnhancer[]
) {
  const store = configureStore({
    reducer,
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(
        apiMiddleware,
        assetPriceMiddleware,
      ),
    enhancers: (getDefault) => getDefault({ autoBatch: false }).concat(enhancers),
  });
  setStore(store);
  return store;
}

export type AppStore = ReturnType<typeof makeStore>;
