import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

import { isPulseSeenToday } from './pulseSeen';

const open = (prepare?: (backend: Backend) => void, account = 'mei') =>
  openScreen(account, Routes.PORTFOLIO_INSIGHTS, undefined, prepare);

async function press(name: string, role: 'button' | 'radio' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
const countSent = (backend: Backend, key: string) =>
  backend.requests().filter(({ endpoint }) => endpoint === key).length;

test('the deck leads through both pages to its end, and the day is read', async () => {
  await open();
  expect(screen.getByText(/% latest trading day$/)).toBeOnTheScreen();
  expect(screen.getByText(/^\d+,\d{3}\.\d\d$/)).toBeOnTheScreen();
  for (const header of ['A closer look', 'The markets', 'Market movers', 'That’s all for today']) {
    await press('Next');
    expect(screen.getByRole('heading', { name: header })).toBeOnTheScreen();
  }
  expect(screen.getAllByLabelText(/: read$/)).toHaveLength(1);
  expect(isPulseSeenToday()).toBe(true);
  await press('Done');
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(Routes.PORTFOLIO_INSIGHTS);
});

test('without holdings it begins with the markets, and still ticks the day', async () => {
  await open(undefined, 'ava');
  await press('Next');
  await press('Next');
  expect(screen.getAllByLabelText(/: read$/)).toHaveLength(1);
});

test('a thumb is sent once, can be changed, and is kept', async () => {
  const { backend } = await open();
  await press('Helpful', 'radio');
  await press('Helpful', 'radio');
  await press('Not helpful', 'radio');
  expect(countSent(backend, 'DAILY_PULSE_FEEDBACK')).toBe(2);
  act(() => navigationRef.goBack());
  await settle();
  act(() => navigation.navigate(Routes.PORTFOLIO_INSIGHTS));
  await settle();
  expect(screen.getByRole('radio', { name: 'Not helpful' })).toBeChecked();
});

test('a first page that fails can be tried again; a later one is passed over', async () => {
  const { backend } = await open(({ faults }) => faults.next('DAILY_PULSE', { status: 500 }));
  await press('Retry');
  backend.requests();
  backend.faults.next('DAILY_PULSE', { status: 500 });
  await press('Next');
  await press('Next');
  expect(countSent(backend, 'DAILY_PULSE')).toBe(2);
  await press('Next');
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(Routes.PORTFOLIO_INSIGHTS);
});

test('variant B lists the cards, and loads more at the end', async () => {
  await open((backend) => backend.situation('daily pulse variant B', 'mei'));
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  expect(screen.getAllByRole('radio', { name: 'Helpful' })).toHaveLength(3);
  fireEvent(screen.getByText('What moved most'), 'endReached');
  await settle();
  expect(screen.getAllByRole('radio', { name: 'Helpful' })).toHaveLength(5);
});
