/*
 * Opens the portfolio pop-up on a chosen tab and checks what its cards show, where a link leads
 * and what a press logs. The grouped tests run once for each design, through the shared helper
 * `openCard`. The tests after the group cover a single design, the dollar calculator or a plain
 * function. Presses and dispatches with delayed effects are followed by `settle`, because
 * navigation, logging and new data do not arrive at once.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { primaryAnalytics } from '@/platform/marketing';
import { getStore } from '@/store/access';
import { settle } from '@/testing/settle';
import { showPopup } from '@/testing/showPopup';
import { fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { FundDescriptionText } from '@/wealth/information/popup-legacy/cards/FundDescriptionText';
import { PortfolioPopUp as OlderPopUp } from '@/wealth/information/popup-legacy/PortfolioPopUp';
import { PortfolioPopUp } from '@/wealth/information/popup/PortfolioPopUp';
import { tabsTestIds } from '@/wealth/information/popup/shared/popupTestIds';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

import { writeShare } from './shared/compositionRows';
import { UsdPotCalc } from './UsdPotCalc';

/**
 * The keys double as the names in the `describe.each` titles and as the `design` argument of
 * `openCard`.
 */
const DESIGNS = { current: PortfolioPopUp, older: OlderPopUp };

/**
 * Shows the pop-up for an account and type, then presses the tab. The returned `card` searches the
 * tab's body only, so the text of the tab buttons cannot match by accident.
 */
async function openCard(
  design: keyof typeof DESIGNS,
  account: string,
  type: string,
  tab: string | RegExp,
  scope: PortfolioDataScope = SCOPES.ADD_PORTFOLIO,
) {
  const Popup = DESIGNS[design];
  const shown = await showPopup(account, type, (props) => <Popup {...props} scope={scope} />);
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await settle();
  return { ...shown, card: within(screen.getByTestId(tabsTestIds.BODY_CONTAINER)) };
}

describe.each(['current', 'older'] as const)('in the %s design', (design) => {
  test.each([T.PLOVA_GUARANTEED_SGD, T.PLOVA_GUARANTEED_USD])(
    '%s has its own rates',
    async (type) => {
      // The expected texts are built from the catalogue entry itself, so the order of the rates is
      // checked as well as their values.
      const { card, entry } = await openCard(design, 'mei', type, 'Returns');
      expect(card.getAllByText(/% p\.a\./).map(({ props }) => props.children)).toEqual(
        Object.values(entry.guaranteedReturns ?? {}).map(({ value }) => `${value}% p.a.`),
      );
    },
  );

  test('the link under the projected return closes the pop-up and opens its page', async () => {
    const { card, onDismiss } = await openCard(design, 'mei', T.PLOVA_USD, /^Projected/);
    fireEvent.press(card.getByRole('link', { name: 'Learn more' }));
    await settle();
    // `false` tells the owner that the pop-up was closed without being completed.
    expect(onDismiss).toHaveBeenCalledWith(false);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.WEBVIEW,
      params: { webViewUrl: expect.stringMatching(/^http/), isBlogUrl: true },
    });
  });

  test('only the current one waives the fee of a tier that pays none', async () => {
    const { card } = await openCard(design, 'grace', T.CASH, /^Projected/);
    // Comparing two booleans lets one test demand the text in the current design and its absence
    // in the older one.
    expect(card.queryByText('Free') !== null).toBe(design === 'current');
  });

  test.each([
    ['mei', T.INCOME_PRESERVE, true],
    ['yuki', T.INCOME_PURE_HK, false],
  ])('the funds that %s sees in %s have documents: %s', async (account, type, hasDocuments) => {
    const { card } = await openCard(design, account, type, 'Funds');
    // Makes sure that funds are really listed; otherwise the case that expects no links would also
    // pass on an empty card.
    expect(card.getAllByText(/^XX\d+$/).length).toBeGreaterThan(1);
    expect(card.queryAllByRole('link').length > 0).toBe(hasDocuments);
  });

  // The `PORTFOLIO_DETAILS` scope logs a section action under another event name, while the other
  // scopes log a card action. The last two cases share a scope but differ in `Label2`: of the two
  // handlers in `cardEvents`, only the dividend one passes `insideDashboard` to the logger.
  test.each([
    [
      'Composition',
      SCOPES.ADD_PORTFOLIO,
      'portfolio_data_clicks',
      'composition_card_click',
      'Dashboard',
    ],
    [
      'Past returns',
      SCOPES.PORTFOLIO_DETAILS,
      'landing_details_page_clicks',
      'past_returns_section_click',
      'Dashboard',
    ],
    [
      'Past returns',
      SCOPES.RECOMMENDED_PORTFOLIO,
      'portfolio_data_clicks',
      'past_returns_card_click',
      'Onboarding',
    ],
    [
      'Dividend yield',
      SCOPES.RECOMMENDED_PORTFOLIO,
      'portfolio_data_clicks',
      'dividend_yield_card_click',
      'Dashboard',
    ],
  ])('more about %s in %s is logged', async (tab, scope, name, action, Label2) => {
    const { card } = await openCard(design, 'mei', T.REITS100, tab, scope);
    // Cleared after the card is open, so that events from opening it do not count.
    const track = jest.spyOn(primaryAnalytics, 'track').mockClear();
    fireEvent.press(card.getByRole('button', { name: /view more/i }));
    await settle();
    expect(track).toHaveBeenCalledWith(name, expect.objectContaining({ Action: action, Label2 }));
  });
});

test('a rate that comes late is applied to the amount that was chosen', async () => {
  // The calculator is shown alone, before the rates for this type are requested.
  await showPopup('mei', T.PLOVA_USD, UsdPotCalc);
  fireEvent(screen.getByRole('slider'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await settle();
  // Without a rate the projected amount equals the invested one, hence two matches.
  expect(screen.getAllByText('US$30,000')).toHaveLength(2);
  act(() => getStore().dispatch(fetchPortfoliosData(T.PLOVA_USD)));
  await settle();
  // The chosen 30,000 survives the loading: 4.1% on top gives 31,230, and 0.05% gives the 30,015
  // expected below.
  expect(screen.getByText('US$31,230')).toBeOnTheScreen();
  expect(screen.getByText(/US\$30,015/)).toBeOnTheScreen();
});

// Zero is a real share and must not read like an unknown one.
test.each([
  [0, '0.00%'],
  [12.5, '12.50%'],
  [undefined, '-'],
])('a theme’s share of %s reads %s', (share, text) => {
  expect(writeShare(share)).toBe(text);
});

test('an objective of more than two lines folds', async () => {
  const { card } = await openCard('older', 'mei', T.INCOME_PRESERVE, 'Funds');
  const [objective] = card.UNSAFE_getAllByType(FundDescriptionText);
  const text = card.getByText(String(objective?.props.text));
  // Imitates the native layout event at 16 points a line: two lines are 32 high and three are 48.
  const layOut = (lines: number) =>
    fireEvent(text, 'layout', { nativeEvent: { layout: { height: lines * 16 } } });
  layOut(2);
  expect(card.queryByText('See more')).toBeNull();
  // One line past the limit is enough to fold the text. Unfolding removes `numberOfLines`
  // altogether, and folding sets it back to 2.
  layOut(3);
  expect(text).toHaveProp('numberOfLines', 2);
  fireEvent.press(card.getByText('See more'));
  expect(text).not.toHaveProp('numberOfLines');
  fireEvent.press(card.getByText('See less'));
  expect(text).toHaveProp('numberOfLines', 2);
});
