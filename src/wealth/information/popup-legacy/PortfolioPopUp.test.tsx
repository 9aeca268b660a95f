/*
 * Opens the pop-up for various portfolio types and checks its tabs, its retry after a failed load,
 * and the way through a composition page back to the submit handler.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { settle } from '@/testing/settle';
import { showPopup } from '@/testing/showPopup';
import type { PortfolioDataParams } from '@/wealth/information/params';

import { testIds as tabsTestIds } from './PopupTabs';
import { PortfolioPopUp, testIds } from './PortfolioPopUp';

/**
 * queryAll gives an empty list where getAll would throw, which the type without tabs relies on.
 */
const tabTitles = () =>
  screen.queryAllByTestId(tabsTestIds.TAB_TITLE).map(({ props }) => props.children as string);

test.each([
  [T.CASH, [expect.stringMatching(/^Projected returns \d[\d.]*%$/), 'Composition']],
  [T.PLOVA_GUARANTEED_USD, ['Returns', 'How it works']],
  [T.INCOME_ENHANCED, ['Monthly payout', 'Funds', 'Sectors', 'Countries']],
  [T.BUFFER_PROTECTED, []],
])('%s shows its tabs and is chosen', async (type, titles) => {
  const { entry, onSubmit } = await showPopup('mei', type, PortfolioPopUp);
  expect(tabTitles()).toEqual(titles);
  fireEvent.press(screen.getByTestId(testIds.SUBMIT_BUTTON));
  expect(onSubmit).toHaveBeenCalledWith(entry);
});

test('data that can’t be loaded are tried again', async () => {
  await showPopup('mei', T.CORE_GROWTH, PortfolioPopUp, (backend) =>
    backend.faults.next('PORTFOLIOS_DATA_API', { status: 500 }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(tabTitles()).toHaveLength(3);
});

// Risk 0 is a real choice and has to reach the page as 0; with undefined, any number will do.
test.each([
  [T.CORE_GROWTH, 'light', 0, Routes.COMPOSITION_PAGE],
  [T.THEME_CHINA_GROWTH, 'dark', undefined, Routes.DIVIDEND_THEME_COMPOSITION_PAGE],
] as const)('the composition of %s, %s, with the risk %s', async (type, theme, risk, name) => {
  const { entry, onDismiss, onSubmit } = await showPopup('mei', type, (props) => (
    <PortfolioPopUp
      {...props}
      isSuitablePortfoliosScreen
      theme={theme}
      initialData={{ riskSelected: risk }}
    />
  ));
  fireEvent.press(screen.getByRole('button', { name: /view more/i }));
  await settle();
  // Leaving for a detail page dismisses with false, unlike the close button, which passes nothing.
  expect(onDismiss).toHaveBeenCalledWith(false);
  const route = navigationRef.getCurrentRoute();
  expect(route).toMatchObject({
    name,
    params: {
      portfolioType: type,
      isThemeDark: theme === 'dark',
      riskSelected: risk ?? expect.any(Number),
      goBackOnSubmit: true,
    },
  });
  // The handler travels in the route's params. Running it from there must reach the pop-up's
  // onSubmit once, with the same entry.
  (route?.params as PortfolioDataParams | undefined)?.onSubmit?.run();
  expect(onSubmit.mock.calls).toEqual([[entry]]);
});
