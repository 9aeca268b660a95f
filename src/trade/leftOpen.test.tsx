import { screen } from '@testing-library/react-native';

import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { whileAway } from '@/testing/whileAway';

const MINUTE = 60_000;

test.each([
  ['a security', 'mei', ActRoutes.STOCK_DETAILS, { securityId: 'AAPL:US' }, 'SECURITY_METRICS'],
  ['a market', 'mei', ActRoutes.DISCOVER, {}, 'DISCOVER_DATA'],
  ['the funds', 'mei', ActRoutes.DISCOVER, { exchange: 'UCITS' }, 'UCITS_LIST'],
  ['the baskets', 'olivia', ActRoutes.DISCOVER, { exchange: 'smart-baskets' }, 'SMART_BASKETS'],
] as const)(
  'the page of %s that was left open asks for what is old by now, and keeps it if that fails',
  async (_, customer, route, params, endpoint) => {
    const { backend } = await openScreen(customer, route, params);
    const now = Date.now;
    const asked = async (pause: number) => {
      backend.requests();
      await whileAway(() => {
        jest.spyOn(Date, 'now').mockImplementation(() => now() + pause);
      });
      return backend.requests().filter((request) => request.endpoint === endpoint).length;
    };
    expect(await asked(MINUTE)).toBe(0);
    backend.faults.next(endpoint, { status: 500 });
    expect(await asked(2 * 24 * 60 * MINUTE)).toBe(1);
    expect(screen.queryByRole('button', { name: /^(reload|retry)$/i })).toBeNull();
  },
);
