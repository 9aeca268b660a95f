/*
 * Drives the pages for a custom portfolio as a customer would, from the categories through list,
 * filter and details to the cart and the pages after it. Screens open through the app's navigation
 * with a test backend behind them; the tests press and type, then read the route, the toasts, the
 * store or the requests. The cart, the ticks and the portfolio being changed share one store, so
 * several tests cross between pages or portfolios to see that nothing is lost or carried over.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { LANGUAGES } from '@/constants/countries';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { changeLocale } from '@/localisation/store/thunks';
import { primaryAnalytics } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { getPortfolio } from '@/store/portfolio/selectors';
import { openInstead, openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { testIDs as buttonIds } from '@/ui/press/FilterButton';
import { getSelectedETFs } from '@/wealth/catalogue/store/selectors';
import { testIDs as cardIds } from '@/wealth/information/composition/etfCardTestIds';

import { TopList } from './details/TopList';
import { testIds as filterIds } from './filter/testIds';

const route = () => navigationRef.getCurrentRoute();
const boxes = () => screen.getAllByRole('checkbox');
const nameOf = ({ props }: { props: Record<string, unknown> }) => props.accessibilityLabel;
/**
 * In the order of the screen, so tests can check sorting with it as well as presence.
 */
const names = () => boxes().map(nameOf);

/**
 * Takes undefined because callers index into lists, and throws so that a missing row fails here
 * and not at a later expectation. It settles after the press, so the next line sees the outcome.
 */
async function tap(element: Parameters<typeof fireEvent.press>[0] | undefined) {
  if (!element) throw new Error('There is nothing to press.');
  fireEvent.press(element);
  await settle();
}
const press = (name: string | RegExp, role = 'button') => tap(screen.getByRole(role, { name }));
const tick = (name: string) => press(name, 'checkbox');
const viewMore = (index: number) => tap(screen.getAllByTestId(cardIds.VIEW_MORE_CTA)[index]);

// Toasts wait for one another, also for those of the test before.
const toasts = () => jest.mocked(ZUIToast.show).mock.calls.map(([text]) => text);
// The empty implementation records each text without showing a toast. `void` drops the spy, since
// Jest accepts only a promise or undefined from a hook.
beforeEach(() => void jest.spyOn(ZUIToast, 'show').mockImplementation());
/**
 * The index counts the rows of the cart from 0. Only one input may show a digit at this point, as
 * getByDisplayValue throws when it finds several. The blur ends the typing, as leaving the field
 * would.
 */
async function setShare(index: number, text: string) {
  await tap(screen.getAllByTestId(cardIds.EDIT_PRESS_CTA)[index]);
  const input = screen.getByDisplayValue(/\d/);
  fireEvent.changeText(input, text);
  fireEvent(input, 'blur');
  await settle();
}

/**
 * Starts at the categories, not at the list, so Back has a page to return to. The 7 only has to
 * travel along: the suitability test below expects it at the far end.
 */
async function openCategory(name: string, checkSuitability = false) {
  const opened = await openScreen('mei', Routes.ADD_ETF, {
    checkSuitability,
    withdrawingPortfolioId: 7,
  });
  await press(name);
  return opened;
}

describe('the categories', () => {
  test('can be loaded again after a failure', async () => {
    // The fault is set up before the screen opens and hits the first load, so Retry gets a normal
    // answer.
    await openScreen('mei', Routes.ADD_ETF, {}, (backend) =>
      backend.faults.next('CUSTOM_PORTFOLIO_META', { status: 500 }),
    );
    await press('Retry');
    // getByRole throws when nothing matches, so this line is the assertion.
    screen.getByRole('button', { name: 'Bonds' });
  });

  test('ask before ticks are lost', async () => {
    const { store } = await openCategory('Commodities');
    await tick('Gold');
    await press('Back');
    // The first Back returns from the list to the categories. This one would leave them, and has
    // to wait for the confirmation.
    await press('Back');
    expect(route()?.name).toBe(Routes.ADD_ETF);
    await press(/^continue$/i);
    expect(route()?.name).not.toBe(Routes.ADD_ETF);
    expect(getSelectedETFs(store.getState())).toEqual({});
  });
});

describe('the list', () => {
  test('is filtered and sorted by what was applied, and searched regardless', async () => {
    await openCategory('All');
    const track = jest.spyOn(primaryAnalytics, 'track');
    await tap(screen.getByTestId(buttonIds.FILTER_ICON_BUTTON));
    // Limited to this group, so that the same label under another sort can't be pressed by
    // mistake.
    await tap(within(screen.getByLabelText('Past returns')).getByLabelText('Lowest first'));
    await press('Asset class', 'tab');
    await tick('Commodities');
    await press(/^apply$/i);
    expect(track).toHaveBeenLastCalledWith(
      'portfolio_data_clicks',
      expect.objectContaining({ Label1: 'sort, asset-class, 0=pastReturns ascending, 1=years 5' }),
    );
    await screen.findByText('2');
    // This picks the fourth name, or the last one if fewer are listed.
    expect(names().slice(0, 4).at(-1)).toBe('Battery metals');

    // The word is misspelt on purpose and the commodities filter is still applied. The search has
    // to get past both to find a fund of another kind.
    fireEvent.changeText(screen.getByPlaceholderText('Search ETFs'), 'japanse');
    expect(names()[0]).toBe('Japanese shares');
  });

  test('selects all options of a section, also hidden ones, until one is unticked', async () => {
    await openCategory('Regions');
    await tap(screen.getByTestId(buttonIds.FILTER_ICON_BUTTON));
    await press('Geography', 'tab');
    // The search leaves one option in view, while "Select all" is to tick the hidden ones too.
    fireEvent.changeText(screen.getByTestId(filterIds.SEARCH), 'JAP');
    await tick('Select all');
    // Going to another section and back must leave the search in place, so one option is still
    // shown.
    await press('Sector', 'tab');
    await press('Geography', 'tab');
    expect(screen.getAllByTestId(filterIds.FILTER_OPTIONS)).toHaveLength(1);
    await tick('Japan');
    expect(screen.getByTestId(filterIds.HEADER)).not.toBeChecked();
    await press(/^apply$/i);
    // India was hidden by the search when everything was ticked. Its presence shows that hidden
    // options were included, and that unticking Japan took away Japan alone.
    expect(names()).toContain('Indian shares');
    expect(names()).not.toContain('Japanese shares');
  });

  test('and the details take no ninth ETF until one has gone', async () => {
    await openCategory('All');
    // Nine presses for eight places: the single toast belongs to the last one.
    for (const box of boxes().slice(0, 9)) await tap(box);
    expect(toasts()).toEqual(['You can choose up to 8 ETFs']);
    // Counted from 0, this is the ninth row, the one that was just refused. Its details must
    // refuse it as well.
    await viewMore(8);
    await press(/^add to portfolio$/i);
    screen.getByText('Your portfolio is full');
    await press('Close');
    await press('Back');

    await viewMore(0);
    await press(/^remove from portfolio$/i);
    // The boxes are looked up again, since the earlier elements date from before the removal.
    await tap(boxes()[8]);
    expect(boxes()[0]).not.toBeChecked();
    expect(boxes()[8]).toBeChecked();
  });
});

describe('the cart of a new portfolio', () => {
  // Silver is ticked first and so is row 0, with Gold as row 1. Both start at 50.
  async function openCart(checkSuitability?: boolean) {
    await openCategory('Commodities', checkSuitability);
    await tick('Silver');
    await tick('Gold');
    await press(/^view portfolio$/i);
  }
  const next = () => press(/^continue$/i);

  test('goes on only when its shares are right', async () => {
    await openCart();
    await setShare(0, '12.5');
    await next();
    // Only one share has changed, so the sum is 12.5 + 50 = 62.5. Setting the other to 87.5 brings
    // it to 100.
    expect(toasts()).toEqual(['Your allocations must add up to 100%']);
    await setShare(1, '87.5');
    await next();
    expect(route()).toMatchObject({
      name: Routes.CONFIRM_PORTFOLIO_NATIVE,
      params: {
        portfolio: { type: 'CUSTOM_USD' },
        sourceScreen: 'createCustomPage',
        etfList: [
          { symbol: 'SLV', value: 12.5 },
          { symbol: 'GLD', value: 87.5 },
        ],
      },
    });
  });

  test('shows its asset classes only while its shares add up', async () => {
    await openCart();
    screen.getByRole('tab', { name: 'Asset class' });
    // The sum falls from 100 to 62.5, and the tab has to go.
    await setShare(0, '12.5');
    expect(screen.queryByRole('tab', { name: 'Asset class' })).toBeNull();
  });

  test('has its suitability check, and its source, when it is opened from the categories too', async () => {
    await openCategory('Commodities', true);
    await tick('Silver');
    // Leaves the list, so that the cart is opened by the button on the categories page instead.
    await press('Back');
    await press(/^view portfolio$/i);
    await next();
    expect(route()).toMatchObject({
      name: OnboardingRoutes.PORTFOLIO_SUITABILITY,
      params: { withdrawingPortfolioId: 7 },
    });
    // The route alone would match even if the page showed something else, so its heading is looked
    // for too.
    screen.getByRole('heading', { name: 'This portfolio may not suit you' });
  });

  // No share is typed here, so the cart is split anew with each change: Silver goes, US bonds
  // come, and the two that remain get 50 each.
  test('follows what other pages add and remove, and keeps its suitability check', async () => {
    await openCart(true);
    await viewMore(0);
    await press(/^remove from portfolio$/i);
    await press(/^add etfs$/i);
    await press('Bonds');
    await tick('US bonds');
    await press(/^view portfolio$/i);
    await next();
    expect(route()).toMatchObject({
      name: OnboardingRoutes.PORTFOLIO_SUITABILITY,
      params: {
        etfList: [
          { symbol: 'GLD', value: 50 },
          { symbol: 'AGG', value: 50 },
        ],
      },
    });
  });
});

test('a change of language keeps what was ticked and typed, under its new names', async () => {
  const { store } = await openScreen('chloe', Routes.ADD_ETF, {});
  await press('Commodities');
  await tick('Silver');
  await tick('Gold');
  await press(/^view portfolio$/i);
  await setShare(0, '12.5');
  // The cart's screen is replaced, so what was typed can only survive in the store.
  await openInstead(Routes.LANGUAGE_PREFERENCE);
  act(() => store.dispatch(changeLocale({ languageCode: LANGUAGES.CHINESE })));
  await openInstead(Routes.CUSTOM_PORTFOLIO_DATA);
  // Silver goes by its Chinese name here, and still has the 12.5% typed under the English one.
  screen.getByRole('button', { name: '更改白銀的比重，現為 12.5%' });
});

describe('the cart of a live portfolio', () => {
  const portfolioId = 100_304;
  const sourceScreen = Routes.TAB_PORTFOLIOS;
  // With true the cart saves the change itself; with false it hands it to the confirmation page.
  const openMix = (isEditComposition = true) =>
    openScreen('siti', Routes.CUSTOM_PORTFOLIO_DATA, {
      portfolioId,
      isEditComposition,
      sourceScreen,
      previousScreen: Routes.COMPOSITION,
    });
  const update = () => press(/^update portfolio$/i);

  test('takes an ETF from the catalogue beside its own, and saves once', async () => {
    const { backend, store } = await openMix();
    await press(/^add etfs$/i);
    await press('Commodities');
    await tick('Gold');
    await press('Back');
    await press(/^view portfolio$/i);
    await update();
    // The portfolio's own shares are kept and still make 100, so the sum is right and Gold's 0 is
    // what gets reported.
    expect(toasts()).toEqual(['Give each ETF an allocation above 0%']);

    // Rows 0 and 2 are set and row 1 stays at 30: 60 + 30 + 10 = 100.
    await setShare(0, '60');
    await setShare(2, '10');
    backend.requests();
    // Pressed without waiting, so the second press arrives while the first save is under way. Only
    // one PATCH may come of the two.
    fireEvent.press(screen.getByRole('button', { name: /^update portfolio$/i }));
    await update();
    expect(backend.requests().filter(({ method }) => method === 'PATCH')).toHaveLength(1);
    expect(route()).toMatchObject({
      name: Routes.ACTIVE_PORTFOLIO,
      params: { portfolioId, sourceScreen },
    });
    expect(getPortfolio(store.getState(), portfolioId)?.etfs).toEqual([
      { symbol: 'VOO', value: 60 },
      { symbol: 'AGG', value: 30 },
      { symbol: 'GLD', value: 10 },
    ]);
    // A finished save clears the ticks, so the next mix doesn't start with them.
    expect(getSelectedETFs(store.getState())).toEqual({});
  });

  // A refusal shows the server's own message, while a lost answer leaves the outcome open and says
  // so. The cart stays in both cases.
  test.each([
    [{ status: 400, message: 'Not today.' }, 'Not today.'],
    [{ answer: 'lost' }, /couldn’t confirm whether this went through/],
  ] as const)('stays as it is after %j', async (fault, text) => {
    const { backend } = await openMix();
    await press(/^split evenly$/i);
    // The method confines the fault to the save, so a load from the same address doesn't use it
    // up.
    backend.faults.next('PORTFOLIO_URL', { ...fault, method: 'PATCH' });
    await update();
    expect(toasts()).toEqual([expect.stringMatching(text)]);
    // The even split is still in the cart, so the customer can try again without redoing it.
    expect(screen.getAllByRole('button', { name: /now 50%/ })).toHaveLength(2);
  });

  test('leaves saving to the confirmation when more than the composition changes', async () => {
    await openMix(false);
    await press(/^split evenly$/i);
    await update();
    expect(route()).toMatchObject({
      name: Routes.EDIT_PORTFOLIO_CONFIRM,
      params: { portfolioId, editedPortfolio: { etfs: [{ value: 50 }, { value: 50 }] } },
    });
  });

  test('begins with what the portfolio holds, whatever became of an earlier change', async () => {
    await openMix();
    const shares = () => screen.getAllByRole('button', { name: /now \d+/ }).map(nameOf);
    // Read before the split, as the measure for the cart that is opened later.
    const held = shares();
    await press(/^split evenly$/i);
    expect(shares()).not.toEqual(held);
    // The same portfolio on a new screen counts as a new change, because the screen's key is part
    // of what identifies one. The cart is therefore filled from the portfolio again.
    await openInstead(Routes.CUSTOM_PORTFOLIO_DATA, { portfolioId });
    expect(shares()).toEqual(held);
  });

  test.each<[string, string, () => Promise<void>]>([
    [
      'a mix of one’s own',
      T.CUSTOM_USD,
      async () => {
        await press(/^continue$/i);
        await press('Commodities');
        await tick('Gold');
        await press(/^view portfolio$/i);
      },
    ],
    [
      'a changed theme',
      T.THEME_DISRUPTIVE_TECHNOLOGY,
      async () => {
        await press(/^make it your own/i);
        await press(/^confirm$/i);
      },
    ],
  ])('isn’t where %s ends up that is begun meanwhile', async (_, portfolioType, build) => {
    await openMix();
    const next = { portfolioType, checkSuitability: true };
    // Pushed on top, so the live cart stays mounted underneath with its change unfinished.
    act(() => navigationRef.dispatch(StackActions.push(Routes.ADD_PORTFOLIO, next)));
    await settle();
    await build();
    expect(route()?.name).toBe(Routes.CUSTOM_PORTFOLIO_DATA);
    expect(route()?.params).not.toHaveProperty('portfolioId');
    expect(screen.queryByRole('button', { name: /^update portfolio$/i })).toBeNull();
    // US bonds belong to the live portfolio and to neither new mix, so seeing them would mean that
    // its cart had leaked through.
    expect(screen.queryByText('US bonds')).toBeNull();
  });

  // The two ways run different code. The Back button calls the cart's own handler, while going
  // back through navigation skips it and relies on the clean-up when the screen unmounts.
  describe.each([
    ['the browser’s Back', () => navigationRef.goBack()],
    ['its own', () => fireEvent.press(screen.getByRole('button', { name: 'Back' }))],
  ])('once %s has left it', (_, leave) => {
    /** As a notification leads to it, above the pages of a new mix. */
    async function visitMix() {
      const edit = { portfolioId, isEditComposition: true };
      act(() => navigationRef.dispatch(StackActions.push(Routes.EDIT_PORTFOLIO, edit)));
      await settle();
      // Makes sure that the live cart was really filled before it is left. Otherwise the later
      // checks for absence would pass without proving anything.
      screen.getByText('US bonds');
      act(leave);
      await settle();
    }
    const buildMix = async () => {
      await press(/^continue$/i);
      await press('Commodities');
      await tick('Gold');
      await press(/^view portfolio$/i);
    };
    const expectNewMix = () => {
      expect(screen.queryByRole('button', { name: /^update portfolio$/i })).toBeNull();
      expect(screen.queryByText('US bonds')).toBeNull();
    };
    // The promise is returned, so Jest waits for the screen before each test.
    beforeEach(() => openScreen('siti', Routes.ADD_PORTFOLIO, { portfolioType: T.CUSTOM_USD }));

    test('isn’t changed by a new mix, begun before or after', async () => {
      await visitMix();
      await buildMix();
      expectNewMix();
      // This visit lies on top of the finished mix, so leaving it uncovers that cart again.
      await visitMix();
      expectNewMix();
    });

    test('has no ticks that a new mix could lose', async () => {
      await visitMix();
      await press('Back');
      // Leftover ticks would bring up the question about losing them, and the route would still be
      // this one.
      expect(route()?.name).not.toBe(Routes.ADD_PORTFOLIO);
    });
  });

  test('asks before changes are lost, and returns to where it came from', async () => {
    await openMix();
    await press(/^split evenly$/i);
    await press('Back');
    await press(/^continue$/i);
    // The previous screen takes precedence over the source screen, and it gets the id so that it
    // can show the same portfolio.
    expect(route()).toMatchObject({ name: Routes.COMPOSITION, params: { portfolioId } });
  });
});

// A share of 0.004 would round to 0.00%, so it is shown as below the smallest step to set it apart
// from a true zero. A missing value gets a dash.
test.each([
  [0, '0.00%'],
  [0.004, '<0.01%'],
  [1234.5, '1,234.50%'],
  [null, '-'],
])('a top list shows %p as %s', async (percentage, text) => {
  // The undefined entry comes first on purpose: the list has to cope with it and still show
  // Energy.
  renderScreen(makeStore(), () => (
    <TopList listHeader="Sectors" listData={[undefined, { name: 'Energy', percentage }]} />
  ));
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
