/*
 * Checks what happens to trade pages that stay open while time passes. The first test moves
 * Date.now during an absence and counts the requests to one endpoint; the second moves the timers
 * and the backend's clock together across a collection time.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';

const MINUTE = 60_000;

afterEach(() => void jest.useRealTimers());

test.each([
  ['a security', 'mei', ActRoutes.STOCK_DETAILS, { securityId: 'AAPL:US' }, 'SECURITY_METRICS'],
  ['a market', 'mei', ActRoutes.DISCOVER, {}, 'DISCOVER_DATA'],
  ['the funds', 'mei', ActRoutes.DISCOVER, { exchange: 'UCITS' }, 'UCITS_LIST'],
  ['the baskets', 'olivia', ActRoutes.DISCOVER, { exchange: 'smart-baskets' }, 'SMART_BASKETS'],
] as const)(
  'the page of %s that was left open asks for what is old by now, and keeps it if that fails',
  async (_, customer, route, params, endpoint) => {
    const { backend } = await openScreen(customer, route, params);
    // Kept before the spy replaces it; calling Date.now inside the mock would call the mock
    // itself. Both pauses thus count from the real time.
    const now = Date.now;
    const asked = async (pause: number) => {
      // Read and dropped, so that requests from the opening don't count in the read after the
      // absence.
      backend.requests();
      await whileAway(() => {
        jest.spyOn(Date, 'now').mockImplementation(() => now() + pause);
      });
      return backend.requests().filter((request) => request.endpoint === endpoint).length;
    };
    expect(await asked(MINUTE)).toBe(0);
    backend.faults.next(endpoint, { status: 500 });
    // Two days make the data old, and the one request fails with 500; the page must still show no
    // button to reload.
    expect(await asked(2 * 24 * 60 * MINUTE)).toBe(1);
    expect(screen.queryByRole('button', { name: /^(reload|retry)$/i })).toBeNull();
  },
);

test('a fund’s order names its own execution, also once the orders of the day have been collected', async () => {
  const now = Date.parse('2026-03-05T13:59:00Z');
  const doNotFake = ['nextTick', 'setImmediate', 'queueMicrotask'] as const;
  jest.useFakeTimers({ now, advanceTimers: true, doNotFake: [...doNotFake] });
  const order = { stockId: 'CSPX:UCITS', orderSide: 'BUY' } as const;
  // The backend's clock starts at the same instant as the faked timers.
  const { backend } = await openScreen('mei', ActRoutes.TRADE_EXECUTION, order, ({ clock }) =>
    clock.set(now),
  );
  fireEvent.press(await screen.findByRole('button', { name: 'US$1,000' }));
  await settle();
  fireEvent(screen.getByRole('button', { name: /^Slide to/ }), 'accessibilityAction');
  await settle();
  expect(tellPage()).toContain('Expected on 05/03/2026 23:00');

  // From 13:59 to 14:01 UTC the expected execution moves from 5 to 6 March, so both clocks have to
  // pass that point.
  backend.clock.advance('2 minutes');
  act(() => jest.advanceTimersByTime(2 * MINUTE));
  await settle();
  expect(tellPage()).toContain('Expected on 06/03/2026 23:00');
});
