import { renderHook } from '@testing-library/react-native';

import * as analytics from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';

import { useImpression } from './useImpression';

const IN_VIEW = { y: 400, height: 600 };
const HALF_IN_VIEW = { y: 0, height: 600 };

function show() {
  const log = jest.spyOn(analytics, 'logAnalytics').mockClear();
  const hook = renderHook(
    (isInFront: boolean) => useImpression(STOCK_DETAILS_EVENTS.newsSectionView(), isInFront),
    { initialProps: true },
  );
  hook.result.current.placeCard({ y: 500, height: 200 });
  const stay = (place: typeof IN_VIEW, time: number) => {
    hook.result.current.placeWindow(place);
    jest.advanceTimersByTime(time);
  };
  return { ...hook, log, stay };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a card counts once, after two whole seconds in view', () => {
  const { log, stay } = show();
  stay(IN_VIEW, 1900);
  stay(HALF_IN_VIEW, 5000);
  stay(IN_VIEW, 1900);
  expect(log).not.toHaveBeenCalled();
  stay(IN_VIEW, 100);
  stay(HALF_IN_VIEW, 100);
  stay(IN_VIEW, 5000);
  expect(log).toHaveBeenCalledTimes(1);
});

test.each(['covered', 'gone'])('a card that is %s before that doesn’t count', (how) => {
  const { log, stay, rerender, unmount } = show();
  stay(IN_VIEW, 1000);
  if (how === 'covered') rerender(false);
  else unmount();
  jest.advanceTimersByTime(5000);
  expect(log).not.toHaveBeenCalled();
});
