import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

test.each([
  [Routes.DASHBOARD, {}],
  [Routes.PORTFOLIO_CARDS, { type: 'investments' }],
  [Routes.MANAGE_FUNDS, {}],
] as const)('%s says that the plan can’t be loaded, and opens none', async (route, params) => {
  await openScreen('chloe', route, params, ({ faults }) =>
    faults.next('ACCOUNT_TRANSFER_PLAN', { status: 500, times: 9 }),
  );
  const before = navigation.getCurrentRoute()?.key;
  const toast = jest.spyOn(ZUIToast, 'show');
  fireEvent.press(screen.getAllByRole('button', { name: /^Add funds/i })[0] as never);
  await settle();
  expect(toast.mock.calls.map(([text]) => text)).toEqual([expect.stringMatching(/went wrong/)]);
  expect(navigation.getCurrentRoute()?.key).toBe(before);
});

test('whoever has left before the plan is there stays where they are', async () => {
  const { backend } = await openScreen('chloe', Routes.MANAGE_FUNDS, {}, ({ faults }) =>
    faults.next('ACCOUNT_TRANSFER_PLAN', { status: 500 }),
  );
  backend.faults.next('ACCOUNT_TRANSFER_PLAN', { delay: 100 });
  fireEvent.press(screen.getAllByRole('button', { name: /^Add funds/i })[0] as never);
  act(() => navigation.navigate(Routes.SETTINGS));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe(Routes.SETTINGS);
});
