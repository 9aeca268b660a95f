/*
 * Exercises the theme pages mostly through the rendered app: a test opens a screen for a named
 * account, presses controls by role and name, then reads the current route, the analytics calls or
 * the text on the screen. Two smaller tests check the list of themes without opening a page.
 * Presses are followed by `settle`, so that the expectations read the state after pending updates.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { RISK_CALCULATE_LEARN_MORE_URL } from '@/constants/links';
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { getStrings } from '@/localisation/strings';
import * as analytics from '@/services/analytics/logEvent';
import { makeStore } from '@/store/makeStore';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';

import { THEME_PORTFOLIO_DATA } from './themePortfolioData';
import { useThemePortfolioData } from './useThemePortfolioData';

const route = () => navigationRef.getCurrentRoute();
/**
 * Passes `insideDashboard` explicitly, so these tests don't depend on the default that
 * ThemeDetails takes from the login state.
 */
const open = (account: string, portfolioType: PortfolioType) =>
  openScreen(account, Routes.THEME_DETAILS, {
    portfolioType,
    insideDashboard: true,
    checkSuitability: true,
  });

/**
 * Doubles as a check that the control exists exactly once, since `getByRole` throws when nothing
 * or more than one element matches.
 */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

test('a region has only the themes of its table', () => {
  const themes = THEME_PORTFOLIO_DATA(getStrings(makeStore().getState()), {
    CHINA_GROWTH: T.THEME_CHINA_GROWTH_HK,
  });
  // For arrays `toMatchObject` also compares the length, so a second theme would fail here, while
  // further fields of the one entry are left unchecked.
  expect(themes).toMatchObject([{ label: 'China Growth', value: T.THEME_CHINA_GROWTH_HK }]);
});

test('global income is offered only to those for whom it is switched on', () => {
  const seen = jest.fn();
  // A hook can run only inside a component, so this one calls it, hands the keys to the mock and
  // renders nothing.
  function Probe() {
    seen(useThemePortfolioData().map(({ key }) => key));
    return null;
  }
  renderScreen(makeStore(), Probe);
  // The order counts as well as the content: ThemeDetails falls back to the first theme in this
  // list.
  expect(seen).toHaveBeenLastCalledWith([
    'ESG_AND_CLEAN_ENERGY',
    'DISRUPTIVE_TECHNOLOGY',
    'HEALTHCARE_INNOVATION',
    'CHINA_GROWTH',
  ]);
});

test('the theme taken from the menu is the one that is shown and chosen', async () => {
  // Set before the page is opened, so a view logged on opening would show up in the calls below.
  // The single expected entry is the one for the theme picked from the menu.
  const viewed = jest.spyOn(analytics, 'logEventMoEngage');
  await open('mei', T.THEME_ESG_AND_CLEAN_ENERGY);
  await press('Read more');
  await press(/Choose a theme/);
  await press('Disruptive Technology', 'radio');
  expect(viewed.mock.calls).toEqual([
    ['wl_portfolio_viewed', [{ name: 'Portfolio type', desc: T.THEME_DISRUPTIVE_TECHNOLOGY }]],
  ]);
  expect(screen.getByText('Why disruptive technology?')).toBeOnTheScreen();
  // The first theme was unfolded above. The link is back because ThemeOverview keys the text card
  // by portfolio type, so another theme starts folded.
  expect(screen.getByText('Read more')).toBeOnTheScreen();

  await press('Choose this portfolio');
  expect(route()).toMatchObject({
    name: Routes.ADD_PORTFOLIO,
    params: {
      portfolioType: T.THEME_DISRUPTIVE_TECHNOLOGY,
      sourceScreen: 'ChooseTemplate',
      checkSuitability: true,
    },
  });
});

test('who comes back to choose another theme is no guest, and hears whether it suits', async () => {
  // `checkSuitability` comes in as false and `insideDashboard` is left out. ThemeDetails replaces
  // the first with true and takes the second from the login state, which is what the two expected
  // routes below depend on.
  await openScreen('siti', Routes.CHOOSE_THEME_PORTFOLIO, {
    portfolioType: T.THEME_ESG_AND_CLEAN_ENERGY,
    isChooseCustom: true,
    checkSuitability: false,
  });
  await press(/Choose a theme/);
  await press('China Growth', 'radio');
  await press('Choose this portfolio');
  expect(route()).toMatchObject({
    name: Routes.ADD_PORTFOLIO,
    params: { portfolioType: T.THEME_CHINA_GROWTH },
  });
  await press('Add portfolio');
  expect(route()?.name).toBe(OnboardingRoutes.PORTFOLIO_SUITABILITY);
});

test('opening and closing a section are logged under its title', async () => {
  await open('mei', T.THEME_CHINA_GROWTH);
  // Spied on only once the page is open, so that nothing logged while opening it is counted.
  const log = jest.spyOn(analytics, 'logAnalytics');
  await press('Risks');
  await press('How we build it');
  await press('Risks');
  // Each call's first argument is itself an array, whose second element is the action. The third
  // press closes Risks while the other section stays open, and it is logged just as the opening
  // was.
  expect(log.mock.calls.map(([[, action]]) => action)).toEqual([
    'risks_section_clicked',
    'how_we_build_it_section_clicked',
    'risks_section_clicked',
  ]);
  await press('See how we build them', 'link');
  expect(route()?.params).toMatchObject({
    webViewUrl: expect.stringContaining('china-growth-sg-en'),
  });
});

test('the rating is the catalogue’s, and its sheet leads to how it is worked out', async () => {
  await open('mei', T.THEME_ESG_AND_CLEAN_ENERGY);
  await press('Risk rating 5 of 5');
  // The link sits inside the text of one point, so it is looked up within that point and pressed
  // directly rather than through `press`.
  fireEvent.press(within(screen.getByText(/^A higher rating/)).getByRole('link'));
  await settle();
  expect(route()?.params).toMatchObject({ webViewUrl: RISK_CALCULATE_LEARN_MORE_URL });
});

test.each([
  ['mei', T.THEME_CHINA_GROWTH, Routes.DIVIDEND_THEME_COMPOSITION_PAGE],
  ['yuki', T.THEME_CHINA_GROWTH_HK, Routes.THEME_DETAILS],
])('a press of %s on the composition of %s ends at %s', async (account, type, name) => {
  await open(account, type);
  // Matches a share printed with two decimals, such as 12.50%. Pressing the text instead of a link
  // lets the same steps run where the card is no link: the event travels up to the nearest
  // ancestor with a handler, and for yuki none of them navigates.
  const [share] = screen.getAllByText(/^\d+\.\d\d%$/);
  if (!share) throw new Error('The composition is empty.');
  fireEvent.press(share);
  await settle();
  expect(route()?.name).toBe(name);
});

test('Hong Kong’s technology theme is presented by its six fields', async () => {
  await open('yuki', T.THEME_DISRUPTIVE_TECHNOLOGY_HK);
  expect(screen.getByText('What the portfolio holds')).toBeOnTheScreen();
  expect(screen.getByText('Cloud computing')).toBeOnTheScreen();
  await press('Read more');
  // ThemeTextCard joins the captions with line breaks, and `\s` matches the one between the first
  // two.
  expect(screen.getByText(/^• Blockchain\s• Robotics and AI/)).toBeOnTheScreen();
  expect(screen.queryByText('Read more')).toBeNull();
});
