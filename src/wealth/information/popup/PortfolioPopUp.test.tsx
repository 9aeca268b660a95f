/*
 * Runs the pop-up against a test backend and checks it by what the customer sees and presses. The
 * cases cover the tabs for each kind of portfolio, the variant that gets submitted, the place
 * restored after a card's page, recovery from a failed load, and the params handed to the pages
 * behind the cards. The helpers below render, press and read tab titles; pressing waits for things
 * to settle, so the assertions can follow at once. The last case runs for the older design too.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { settle } from '@/testing/settle';
import { showPopup } from '@/testing/showPopup';
import type { PortfolioDataParams } from '@/wealth/information/params';
import { PortfolioPopUp as OlderPopUp } from '@/wealth/information/popup-legacy/PortfolioPopUp';
import type { Backend } from '@backend/index';

import { PortfolioPopUp, type PortfolioPopUpProps, testIds } from './PortfolioPopUp';
import { testIds as returnsTestIds } from './PortfolioReturns';
import { tabsTestIds } from './shared/popupTestIds';

/**
 * A type whose text contains HK is shown to the user yuki, any other to mei. Own props are spread
 * last and so override those from showPopup, while prepare can set up the backend, for instance
 * with a fault.
 */
const show = (
  type: string,
  own: Partial<PortfolioPopUpProps> = {},
  prepare?: (backend: Backend) => void,
) =>
  showPopup(
    type.includes('HK') ? 'yuki' : 'mei',
    type,
    (props) => <PortfolioPopUp scope="add_portfolio" {...props} {...own} />,
    prepare,
  );

/**
 * getByRole throws when no element or more than one matches, so a press also asserts that its
 * target is there exactly once.
 */
async function press(role: 'button' | 'tab', name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

/**
 * The query returns an empty list instead of throwing, which lets a test expect no tabs, either
 * for a type without any or for a closed pop-up.
 */
const tabTitles = () =>
  screen.queryAllByTestId(tabsTestIds.TAB_TITLE).map(({ props }) => props.children as string);

// Order counts, since the titles are compared as whole arrays. The second cash title carries a
// rate, so a pattern stands in for it: "Projected returns 3.5%" would match.
test.each([
  [T.CORE_GROWTH, ['Composition', 'Past returns', 'Forecast']],
  [T.CORE_GROWTH_HK, ['Composition', 'Past returns']],
  [T.REITS100, ['Dividend yield', 'Composition', 'Past returns', 'Forecast']],
  [T.CASH, ['Composition', expect.stringMatching(/^Projected returns \d[\d.]*%$/)]],
  [T.PLOVA_GUARANTEED_SGD, ['Returns', 'How it works']],
  [T.PLOVA_GUARANTEED_USD, ['Key details', 'Returns', 'How it works']],
  [T.INCOME_PRESERVE, ['Funds', 'Sectors', 'Countries']],
  [T.BUFFER_PROTECTED, ['How it works', 'Funding', 'Composition']],
  [T.THEME_CHINA_GROWTH_HK, ['Composition']],
  [T.CUSTOM_USD, []],
])('the tabs of %s', async (type, titles) => {
  await show(type);
  expect(tabTitles()).toEqual(titles);
  const banner = screen.queryByTestId(testIds.CROSS_CURRENCY_FUNDING_BANNER);
  // Checked for each row of the table, so the banner is shown to be absent elsewhere as well as
  // present for this one type.
  expect(banner !== null).toBe(type === T.PLOVA_GUARANTEED_USD);
});

test('the return is that of the catalogue, and its example unfolds', async () => {
  const { entry } = await show(T.CORE_BALANCED);
  // The catalogue's value may hold markup that isn't displayed, so tags are removed first:
  // "<b>4%</b>" becomes "4%".
  expect(screen.getByTestId(returnsTestIds.AVG_ANNUAL_RETURN)).toHaveTextContent(
    String(entry.pastReturn?.value).replace(/<.*?>/g, ''),
  );
  await press('button', 'See an example');
  expect(screen.getByText(String(entry.example))).toBeOnTheScreen();
});

test('the variant in sight is the one that is chosen, and the open tab outlasts the change', async () => {
  // Opens on the SRS variant, so the first submission below is expected to carry T.SRS_GLOBALE100,
  // not the type of the entry.
  const { entry, onSubmit } = await show(T.GLOBALE100, { initialFundSource: 'SRS' });
  await press('tab', 'Past returns');
  await press('button', 'Invest');
  await press('tab', 'Cash');
  // The change of variant remounts the data gate and the tabs in it; the open tab survives because
  // Page holds it above them.
  expect(screen.getByRole('tab', { name: 'Past returns' })).toBeSelected();
  await press('button', 'Invest');
  // Comparing the whole list of calls also proves that there were just two, in this order.
  expect(onSubmit.mock.calls).toEqual([
    [entry, T.SRS_GLOBALE100],
    [entry, T.GLOBALE100],
  ]);
});

test('back from a card’s page it is where it was left, and once closed it starts anew', async () => {
  // The host holds the visibility itself, so a dismissal really hides the pop-up while
  // PortfolioPopUp stays mounted. That matters, as the remembered place is state of that
  // component.
  await showPopup('mei', T.GLOBALE100, function Host(props) {
    const [isVisible, setVisible] = useState(true);
    const own = { isVisible, onDismiss: () => setVisible(false) };
    return (
      <>
        <Button title="Open" onPress={() => setVisible(true)} />
        <PortfolioPopUp scope="add_portfolio" {...props} {...own} />
      </>
    );
  });
  const expectToOpenOn = async (...names: string[]) => {
    // No tab titles means the pop-up has gone. Without this wait, the checks could pass on tabs
    // that were never closed.
    await waitFor(() => expect(tabTitles()).toEqual([]));
    await press('button', 'Open');
    for (const name of names) expect(screen.getByRole('tab', { name })).toBeSelected();
  };
  await press('tab', 'SRS');
  await press('tab', 'Forecast');
  // Opening a card's page records the variant and tab, so coming back finds SRS and Forecast
  // again.
  await press('button', /view more/i);
  act(() => navigationRef.goBack());
  await expectToOpenOn('SRS', 'Forecast');
  // Close discards the recorded place, so the next opening falls back to the first variant and
  // tab.
  await press('button', 'Close');
  await expectToOpenOn('Cash', 'Composition');
});

test('data that can’t be loaded are tried again, and the pop-up closes all the same', async () => {
  const fail = (backend: Backend) => {
    backend.faults.next('PORTFOLIOS_DATA_API', { status: 500 });
  };
  const { onDismiss } = await show(T.CORE_GROWTH, {}, fail);
  expect(screen.getByRole('button', { name: 'Retry' })).toBeOnTheScreen();
  await press('button', 'Close');
  // An empty argument list is part of the check: leaving for a card's page passes false, closing
  // passes nothing.
  expect(onDismiss).toHaveBeenCalledWith();

  // The first pop-up was closed without a retry, so a fresh one is rendered with the fault set
  // again.
  screen.unmount();
  await show(T.CORE_GROWTH, {}, fail);
  await press('button', 'Retry');
  expect(tabTitles()).toHaveLength(3);
});

// Each row gives the type, the tab to open, the expected route and the params expected beyond the
// common ones. The 200 in the forecast row is the monthly deposit passed to show, while the goal
// period of 5 isn't set by this test.
test.each([
  [T.CORE_GROWTH, 'Composition', Routes.COMPOSITION_PAGE, {}],
  [T.CORE_GROWTH, 'Past returns', Routes.PAST_RETURNS, {}],
  [T.REITS100, 'Dividend yield', Routes.DIVIDEND_YIELD, {}],
  [
    T.REITS100,
    'Forecast',
    Routes.FORECAST_PAGE,
    { initialData: { goalPeriod: 5, depositMonthly: 200 } },
  ],
  [
    T.THEME_CHINA_GROWTH,
    'Past returns',
    Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE,
    { isThemeDark: false },
  ],
])('more about %s in %s opens %s', async (type, tab, name, params) => {
  const { entry, onDismiss, onSubmit } = await show(type, { updatedData: { depositMonthly: 200 } });
  await press('tab', tab);
  await press('button', /view more/i);
  expect(onDismiss).toHaveBeenCalledWith(false);
  const route = navigationRef.getCurrentRoute();
  // toMatchObject ignores params that aren't listed, so a route may carry more than these.
  expect(route).toMatchObject({
    name,
    params: { portfolioType: type, scope: 'add_portfolio', insideDashboard: true, ...params },
  });
  // Submitting from the card's page has to end in the pop-up's own handler. Were the route or its
  // onSubmit missing, the optional calls would do nothing and the next line would fail.
  act(() => (route?.params as PortfolioDataParams | undefined)?.onSubmit?.run());
  expect(onSubmit).toHaveBeenCalledWith(entry, type);
});

test.each([
  ['current', PortfolioPopUp],
  ['older', OlderPopUp],
])('in the %s design, what can’t be chosen can’t be on a card’s page either', async (_, Popup) => {
  // Only the flag is changed on the portfolio; the rest of the entry stays as showPopup supplies
  // it.
  await showPopup('mei', T.CORE_GROWTH, ({ selectedPortfolio, ...props }) => (
    <Popup
      {...props}
      scope="add_portfolio"
      selectedPortfolio={{ ...selectedPortfolio, isPortfolioCreationDisabled: true }}
    />
  ));
  await press('button', /view more/i);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.COMPOSITION_PAGE,
    params: { onSubmit: undefined },
  });
});
