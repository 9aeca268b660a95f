/*
 * Runs the pacing enhancer in a store under fake timers and compares the price in the state with
 * the prices that the one listener hears.
 */
import { updateTickerPrice } from '@/store/actions';
import { makeStore } from '@/store/makeStore';
import { rootReducer } from '@/store/rootReducer';

import { DRAWING_PAUSE, paceTicks } from './paceTicks';
import { selectTickerPrice } from './selectors';
import { updateTicksUrl } from './slice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function watchPrice() {
  const store = makeStore(rootReducer, paceTicks);
  const price = () => selectTickerPrice(store.getState(), 'AAPL', 'US');
  const heard: unknown[] = [];
  store.subscribe(() => heard.push(price()));
  const tick = (cp: number) =>
    store.dispatch(updateTickerPrice({ 'AAPL:US': { s: 'AAPL', c: 'US', cp, lp: 1, t: cp } }));
  return { store, price, heard, tick };
}

// 1 is told and starts a pause, in which 2 and 3 only reach the state. Its end tells 3 and starts
// another; as nothing changes during that one, 4 is told at once.
test('of a burst the first and the last price are told, while the state has each at once', () => {
  const { price, heard, tick } = watchPrice();
  [1, 2, 3].forEach(tick);
  expect(price()).toBe(3);
  expect(heard).toEqual([1]);

  jest.advanceTimersByTime(2 * DRAWING_PAUSE);
  expect(heard).toEqual([1, 3]);
  tick(4);
  expect(heard).toEqual([1, 3, 4]);
});

test('no other action waits for the pause', () => {
  const { store, heard, tick } = watchPrice();
  [1, 2].forEach(tick);
  store.dispatch(updateTicksUrl('/other'));
  expect(heard).toEqual([1, 2]);
});
