import { fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { selectTotalCashBalanceData } from '@/store/trade-account/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

const press = async (role: 'button' | 'radio', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};

test('the list follows the server: not a refusal, but the change that went through', async () => {
  const toast = jest.spyOn(ZUIToast, 'show');
  const { backend, store } = await openScreen('mei', Routes.REPORTING_CURRENCY);
  const chosen = () => screen.getByRole('radio', { checked: true });
  expect(chosen()).toHaveAccessibleName(/^USD/);

  await press('radio', /^SGD/);
  backend.faults.next('PATCH_REPORTING_CURRENCY', { status: 400, message: 'Not today' });
  await press('button', 'Confirm');
  expect(toast).toHaveBeenCalledWith('Not today', expect.objectContaining({ type: 'error' }));
  expect(chosen()).toHaveAccessibleName(/^USD/);

  await press('button', 'Confirm');
  expect(chosen()).toHaveAccessibleName(/^SGD/);
  expect(backend.customer('mei').reportingCurrency).toBe('SGD');
  expect(selectTotalCashBalanceData(store.getState(), 'SGD')).toBeDefined();
});
