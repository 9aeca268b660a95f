import { fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { Fault } from '@backend/http/faults';

import { testIds } from './testIds';

const entry = { currency: 'USD', date: '2026-03-10T04:00:00Z', status: 'COMPLETED', value: 10 };
const HISTORY = {
  March: [
    { ...entry, id: '1', type: 'CASH_DIVIDEND', tax: 1.5, securityName: 'Apple' },
    { ...entry, id: '4', type: 'CASH_DIVIDEND', securityName: 'Nvidia' },
    { ...entry, id: '2', type: 'WITHDRAWAL', status: 'PENDING' },
  ],
  February: [{ ...entry, id: '3', type: 'DEPOSIT', status: 'REVERSED' }],
};
const open = (fault: Fault) =>
  openScreen('mei', ActRoutes.TRANSFER_HISTORY, {}, (backend) =>
    backend.faults.next('TRANSFER_HISTORY', fault),
  );
const press = async (role: 'button' | 'checkbox', name: RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};

it('shows a dividend after tax, and no pill for an unknown status', async () => {
  await open({ body: HISTORY });
  expect(screen.getAllByTestId(testIds.AMOUNT)[0]).toHaveTextContent('+US$8.50');
  expect(screen.getAllByTestId(testIds.DIVIDED)[0]).toHaveTextContent('US$10.00');
  expect(screen.getAllByTestId(testIds.STATUS)).toHaveLength(3);
});

it('filters by status, type and company together', async () => {
  await open({ body: HISTORY });
  await press('button', /filter/i);
  await press('checkbox', /Completed/);
  await press('checkbox', /Deposit/);
  await press('checkbox', /Apple/);
  await press('button', /apply/i);
  expect(screen.getByTestId(testIds.TRANSACTION_TYPE)).toHaveTextContent('Dividend from Apple');
  expect(screen.queryByText('February')).toBeNull();
});

it('never calls a failed load empty', async () => {
  const { backend } = await open({ status: 400 });
  expect(screen.queryByText('No transactions yet')).toBeNull();
  backend.faults.next('TRANSFER_HISTORY', { body: {} });
  await press('button', /retry/i);
  expect(screen.getByText('No transactions yet')).toBeOnTheScreen();
});

it('opens from the funds hub, and leads back to it', async () => {
  await openScreen('mei', ActRoutes.MANAGE_FUNDS, undefined);
  await press('button', /^Transactions/);
  expect(screen.getAllByTestId(testIds.TRANSFER_CARD)).not.toEqual([]);
  await press('button', /back/i);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.MANAGE_FUNDS);
});
