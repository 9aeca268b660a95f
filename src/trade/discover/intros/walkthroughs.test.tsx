import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

beforeEach(() => {
  keyValueStorage.delete(STORAGE_KEYS.SMART_ORDER_VISITED);
  keyValueStorage.delete(STORAGE_KEYS.UCITS_INTRO_VISITED);
});

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

it.each([
  ['mei', ActRoutes.SMART_ORDER_WALKTHROUGH, 'Baskets', /US\$50 \/ S\$500 \/ HK\$5,000/],
  ['olivia', ActRoutes.SMART_ORDER_WALKTHROUGH, 'Baskets', /US\$50 \/ A\$1,500$/],
  ['mei', ActRoutes.UCITS_WALKTHROUGH, 'UCITS', /15% instead of 30%/],
] as const)('leads %s from %s to the tab %s', async (account, route, name, promise) => {
  await openScreen(account, route);
  expect(screen.getByText(promise)).toBeOnTheScreen();
  await press('Get started');
  expect(await screen.findByRole('tab', { name })).toBeSelected();
});

it('counts as seen when it is closed, and then leads straight on', async () => {
  await openScreen('mei', ActRoutes.UCITS_WALKTHROUGH);
  await press('Close');
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.DISCOVER);
  expect(await screen.findByRole('tab', { name: 'UCITS' })).not.toBeSelected();

  act(() => navigation.navigate(ActRoutes.UCITS_WALKTHROUGH));
  await settle();
  expect(screen.queryByRole('button', { name: 'Get started' })).toBeNull();
  expect(screen.getByRole('tab', { name: 'UCITS' })).toBeSelected();
});
