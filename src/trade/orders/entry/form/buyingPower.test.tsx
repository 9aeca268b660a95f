import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { expectPage, tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { logIn } from '@backend/testing';

const NEW_YORK_OPEN = '2026-03-04T15:00:00Z';

beforeEach(() => {
  AppState.currentState = 'active';
  jest.useFakeTimers({
    now: new Date(NEW_YORK_OPEN),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
});
afterEach(() => jest.useRealTimers());

async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}
async function press(...names: string[]) {
  for (const name of names) {
    fireEvent.press(screen.getByRole('button', { name }));
    await pass(1000);
  }
}
async function slide() {
  fireEvent(screen.getByRole('button', { name: 'Slide to review' }), 'accessibilityAction');
  await pass(1000);
}

/** The form, and a way to pay in on another phone. */
async function openOrder(id: string, currency: string) {
  const { backend } = await openScreen(
    id,
    ActRoutes.TRADE_EXECUTION,
    { stockId: 'AAPL:US', orderSide: 'BUY' },
    ({ clock }) => clock.set(NEW_YORK_OPEN),
  );
  await pass(1000);
  return async () => {
    const app = await logIn(backend, id);
    const body = { amount: 100_000, currency, transferType: 'WIRE_TRANSFER' };
    const path = { portfolioId: String(backend.customer(id).brokeragePortfolioId) };
    expect(await app('CONFIRM_DEPOSIT', body, { path })).toMatchObject({ status: 200 });
    backend.clock.advance('5 minutes');
  };
}

test.each([
  ['olivia', 'AUD'],
  ['daniel', 'USD'],
])('an open form takes what %s pays in meanwhile', async (id, currency) => {
  const payIn = await openOrder(id, currency);
  await press('6', '0', '0', '0', '0');
  await slide();
  expect(screen.getByText(/more than your buying power/)).toBeOnTheScreen();
  await payIn();
  await pass(31_000);
  expect(screen.queryByText(/more than your buying power/)).toBeNull();
  await slide();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeOnTheScreen();
});

test('the explanation lists the cash that the total is made of, also when more arrives', async () => {
  const payIn = await openOrder('olivia', 'AUD');
  const readParts = () => {
    const [, dollars, others, total] =
      /in USD US\$(\S+) .* in AUD A\$(\S+) .*power US\$(\S+)/
        .exec(tellPage())
        ?.map((text) => Number(text.replaceAll(',', ''))) ?? [];
    return { cash: Number(dollars) + Number(others) / 1.52, total: Number(total) };
  };
  const expectWhole = () => {
    const { cash, total } = readParts();
    expect(total / cash).toBeGreaterThan(0.97);
    expect(total / cash).toBeLessThan(1);
  };
  await payIn();
  await press('About your buying power');
  expectPage('A$127,148.86');
  expectWhole();
  await payIn();
  await pass(31_000);
  expectPage('A$227,148.86');
  expectWhole();
});
