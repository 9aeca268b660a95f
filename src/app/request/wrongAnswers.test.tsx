import { screen } from '@testing-library/react-native';

import { ActRoutes, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';

test.each([
  [ActRoutes.SEARCH, 'TRENDING_SEARCH'],
  [ActRoutes.TAX_STATEMENTS, 'TAX_STATEMENTS'],
  [ActRoutes.MONTHLY_STATEMENTS, 'MONTHLY_STATEMENTS'],
  [Routes.ACCOUNT_STATEMENTS, 'ACCOUNT_STATEMENTS'],
  [Routes.NEW_BANK_LIST, 'BANK_DETAIL'],
  [Routes.MANAGE_FAMILY_SCREEN, 'GET_ALL_KIDS'],
] as const)('%s stands when its list of %s is none', async (route, key) => {
  await openScreen('mei', route, {}, ({ faults }) => faults.next(key, { body: {}, times: 9 }));
  expect(screen.queryByText(/^Sorry about that/)).toBeNull();
});
