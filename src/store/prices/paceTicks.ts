import { isAnyOf, type StoreEnhancer } from '@reduxjs/toolkit';

import { updateTickerPrice } from '@/store/actions';

import { updateOursideMarketHoursPrice, updatePrice } from './slice';

/** In ms. Nobody reads a figure that changes more often, and each drawing takes time from scrolling. */
export const DRAWING_PAUSE = 250;

const isAboutPrices = isAnyOf(updateTickerPrice, updatePrice, updateOursideMarketHoursPrice);

/**
 * The state has each price at once, but the screens hear of a busy market only a few times a second. After a quiet
 * spell they hear without a pause, and any other action brings them up to date.
 */
export const paceTicks: StoreEnhancer = (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState);
  const listeners = new Set<() => void>();
  let told = store.getState();
  let isPausing = false;

  const tell = () => {
    told = store.getState();
    for (const listener of listeners) listener();
  };
  const tellAndPause = () => {
    isPausing = store.getState() !== told;
    if (!isPausing) return;
    setTimeout(tellAndPause, DRAWING_PAUSE);
    tell();
  };

  return {
    ...store,
    dispatch(action) {
      const result = store.dispatch(action);
      if (!isAboutPrices(action)) tell();
      else if (!isPausing) tellAndPause();
      return result;
    },
    subscribe(listener) {
      // Of its own, since the same listener may subscribe twice.
      const subscription = () => listener();
      listeners.add(subscription);
      return () => void listeners.delete(subscription);
    },
  };
};
