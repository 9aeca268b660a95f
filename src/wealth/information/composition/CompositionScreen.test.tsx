/*
 * Opens the composition page through navigation and checks its tabs, the way to an ETF's details,
 * and the older page that legacyView brings up. The press helper waits for the screen to settle,
 * so the next line sees the result.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { primaryAnalytics } from '@/platform/marketing';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { SCOPES } from '@/wealth/information/scopes';

import { testIDs } from './etfCardTestIds';

const tabs = () =>
  screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel as string);
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
// The risk level 99 stands for one without data: the tabs must depend on the portfolio type alone.
test.each([
  [T.CORE_GROWTH, ['ETFs', 'Top holdings', 'Sectors', 'Countries']],
  [T.REITS, ['REITs', 'Bonds', 'Sectors', 'Countries']],
  [T.REITS100, ['REITs', 'Sectors', 'Countries']],
])('%s has its tabs, also at a risk level that it lacks', async (portfolioType, titles) => {
  await openScreen('mei', Routes.COMPOSITION_PAGE, { portfolioType, riskSelected: 99 });
  expect(tabs()).toEqual(['Asset class', ...titles]);
});

test('a theme’s ETF opens its details, without a way to add it', async () => {
  const portfolioType = T.THEME_ESG_AND_CLEAN_ENERGY;
  await openScreen('mei', Routes.DIVIDEND_THEME_COMPOSITION_PAGE, { portfolioType });
  await press('ETFs', 'tab');
  // Only the first arrow is pressed. The query throws if there is none, so the loop can't pass by
  // doing nothing.
  for (const arrow of screen.getAllByTestId(testIDs.VIEW_MORE_CTA).slice(0, 1))
    fireEvent.press(arrow);
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.ETF_DETAILS,
    params: { portfolioType, showAddRemoveEtfCta: false },
  });
});

describe('the older page', () => {
  test('shows five rows until more are asked for, and logs tab and button', async () => {
    await openScreen('mei', Routes.COMPOSITION_PAGE, {
      portfolioType: T.CORE_GROWTH,
      scope: SCOPES.ADD_PORTFOLIO,
      legacyView: true,
    });
    // Spied on only after the page has opened, so calls made while it opens aren't recorded.
    const track = jest.spyOn(primaryAnalytics, 'track');
    // A function, because the rows must be counted afresh after each press. It counts texts that
    // end in a digit and a percent sign.
    const rows = () => screen.getAllByText(/\d%$/).length;
    await press('Top holdings', 'tab');
    expect(rows()).toBe(5);
    await press(/view more/i);
    expect(rows()).toBeGreaterThan(5);
    await press(/view less/i);
    expect(rows()).toBe(5);
    // The calls are searched as one string, which also checks their order: tab, more, less, with
    // anything in between.
    expect(JSON.stringify(track.mock.calls)).toMatch(
      /composition_top_holdings_tab_click.*view_more_button_clicked.*view_less_button_clicked/,
    );
  });

  test.each([
    [T.CORE_BALANCED_HK, true],
    [T.GLOBAL_EQUITY_100_HK, false],
  ])('groups the ETFs of %s, largest first', async (portfolioType, hasClassTabs) => {
    await openScreen('yuki', Routes.COMPOSITION_PAGE, { portfolioType, legacyView: true });
    expect(tabs().includes('Bonds')).toBe(hasClassTabs);
    // Number.parseFloat stops at the percent sign, so "12.5%" becomes 12.5.
    const totals = screen
      .getAllByTestId('sub_class_percentage')
      .map(({ props }) => Number.parseFloat(props.children as string));
    // toSorted returns a copy. With sort, totals itself would be reordered and then compared with
    // itself, so the test could never fail.
    expect(totals).toEqual(totals.toSorted((one, other) => other - one));
  });
});
