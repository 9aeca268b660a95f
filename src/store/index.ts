import type { Reducer } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';

import { askEarly } from '@/app/init/getInitDetails';
import { setUatTokenHeader } from '@/app/request/client';
import { getUATToken } from '@/app/request/urls/selectors';
import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { followPhone } from '@/localisation/store/thunks';
import { SentryServiceClass } from '@/services/crashReportingSetup';

import { makeStore } from './makeStore';
import { persistConfig } from './persistence';
import { paceTicks } from './prices/paceTicks';
import { rootReducer, type RootState } from './rootReducer';

/** The running app's store. Only the app's entry imports it: it reads what is stored. */
export const store = makeStore(
  persistReducer<RootState>(persistConfig, rootReducer) as unknown as Reducer<RootState>,
  paceTicks,
);

export const persistor = persistStore(store, undefined, () => {
  store.dispatch(followPhone());
  if (!IS_BUILD_FOR_STORE) {
    const state = store.getState();
    setUatTokenHeader(getUATToken(state));
    SentryServiceClass.updateTags(state.urlReducer.uats);
  }
  store.dispatch(askEarly());
});

/** Deletes the stored copy; what is in memory stays. */
export const clearPersistedStoreData = () => persistor.purge();
/** @alias */
export const clearPersistedReduxData = clearPersistedStoreData;
