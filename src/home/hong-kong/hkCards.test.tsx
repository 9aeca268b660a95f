import { act, fireEvent, screen } from '@testing-library/react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { navigationRef } from '@/app/navigation/navigation';
import { GotoLinks } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const PORTFOLIOS = { cash: '備用資金', managed: '置業', income: '每月收益' };

async function expectOnly(name: string) {
  await screen.findByText(name);
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.PORTFOLIO_CARDS);
  expect(Object.values(PORTFOLIOS).filter((one) => screen.queryByText(one))).toEqual([name]);
  act(() => navigationRef.goBack());
  await settle();
}

test('each row opens the portfolios of its own group, and so does a link', async () => {
  await openScreen('chloe', Routes.DASHBOARD);
  for (const [row, name] of [
    ['Cash management', PORTFOLIOS.cash],
    ['Income', PORTFOLIOS.income],
    ['Managed portfolios', PORTFOLIOS.managed],
  ] as const) {
    fireEvent.press(await screen.findByText(row));
    await expectOnly(name);
  }
  // Not the group that was looked at last.
  act(() => brNavigate(GotoLinks.cashManagement));
  await expectOnly(PORTFOLIOS.cash);
});
