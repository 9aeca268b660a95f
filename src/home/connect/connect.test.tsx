import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getInitDetails } from '@/app/init/getInitDetails';
import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { tracer } from '@/platform/crashReporter';
import { eventRecord } from '@/platform/marketing';
import { updateUserInfoData } from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { WealthConnectPage } from './WealthConnectPage';

async function open(id: string, plan?: string, type?: string) {
  const { store } = await signIn(createBackend(), id);
  await store.dispatch(getInitDetails());
  renderScreen(store, WealthConnectPage, { params: { type }, destinations: [Routes.KNOWLEDGE] });
  await settle();
  if (plan) act(() => void store.dispatch(updateUserInfoData({ plan })));
  await screen.findByText('FAQs');
}

test.each([
  ['mei', 'Gold', 'Looks after your portfolios with you.'],
  ['arjun', 'Blue', 'Our wealth experts are here on weekdays from 9am to 6pm.'],
  ['arjun', 'Black', 'Happy to help with any question'],
])('%s of the tier %s reads "%s"', async (id, plan, text) => {
  await open(id, plan);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['plova', 'cash_management_click'],
  [undefined, 'managed_portfolios_click'],
])('the way from the group %s to the guides is logged and measured', async (type, action) => {
  await open('mei', undefined, type);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Advice');
  eventRecord.length = 0;
  fireEvent.press(screen.getByText('Learn'));
  expect(eventRecord[0]?.parameters).toMatchObject({ Action: action, Label1: 'learn' });
  expect(tracer.isRunning('BR_MANAGED_PORTFOLIO_LEARN')).toBe(true);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.KNOWLEDGE));
});

test('outside Singapore there are neither tabs nor insights', async () => {
  await open('chloe');
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByText('Insights for you')).toBeNull();
});
