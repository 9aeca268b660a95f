import { act, fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { autoInvestEditTestIDs } from '@/funding/recurring/auto-invest/testIds';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { toasts } from '@/ui/feedback/toastQueue';

test('waits behind what is said of a change whose answer was lost', async () => {
  const params = { instructionId: 'instruction-1' };
  const { backend } = await openScreen('mei', Routes.AUTO_INVEST_DETAILS, params);
  const press = async (id: string) => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  backend.faults.next('STANDING_INSTRUCTIONS', { method: 'PATCH', answer: 'lost' });
  for (const key of ['STANDING_INSTRUCTIONS', 'ACCOUNTINFOURL', 'ACCOUNT_USER_INFO'] as const)
    backend.faults.next(key, { method: 'GET', status: 500, times: 9 });
  await press(autoInvestEditTestIDs.PAUSE_BTN);
  await press(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
  await settle();
  expect(toasts.has('We couldn’t load the latest state. What you see may be from before.')).toBe(
    true,
  );
  expect(toasts.getShown()).toMatchObject({
    isLeaving: false,
    record: { text: expect.stringContaining('check your auto-investments') },
  });
  act(() => void toasts.close());
  expect(await screen.findByText(/^We couldn’t load the latest state/)).toBeOnTheScreen();
});
