import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import type { PreWithdrawFundsParams } from '@/funding/withdrawals/managed/params';
import { networkStatus } from '@/services/network';
import { getStore } from '@/store/access';
import { getPortfolio } from '@/store/portfolio/selectors';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { refreshMoney } from '@/store/refreshMoney';
import { selectIsIDLoaderVisible } from '@/store/ui/selectors';
import { getUserBankDetails } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { toasts } from '@/ui/feedback/toastQueue';
import type { Backend } from '@backend/index';
import { logIn } from '@backend/testing';

const [RAINY_DAY, READY, MATURING, IDLE, DORMANT, REINVESTED] = [
  100_701, 100_703, 100_704, 100_705, 100_706, 100_707,
];
const BONUS = 190_001;
const QUESTION = 'What should happen then?';
const UPDATED = 'Portfolio updated successfully';

async function open(portfolioId: number, situation?: string, account = 'wei') {
  const prepare = (backend: Backend) => situation && backend.situation(situation, account);
  const { backend, store } = await openScreen(
    account,
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId },
    prepare,
  );
  const toast = jest.spyOn(toasts, 'add');
  return {
    backend,
    store,
    saves: watchBodies(backend, 'PORTFOLIO_URL', 'PATCH'),
    transfers: watchBodies(backend, 'WITHDRAW_URL', 'POST'),
    toasts: () => toast.mock.calls.map(([{ text }]) => text),
    portfolio: () => getPortfolio(store.getState(), portfolioId),
    server: () => backend.possessions(account).portfolios.find(({ id }) => id === portfolioId),
    hasLoader: () => selectIsIDLoaderVisible(store.getState()),
    chooseBank: () => {
      const id = getUserBankDetails(store.getState())?.[0]?.id ?? 0;
      const params = navigation.getCurrentRoute()?.params as PreWithdrawFundsParams | undefined;
      act(() => params?.onBankChosen?.run(id));
      return id;
    },
  };
}

async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function pressId(testID: string) {
  fireEvent.press(await screen.findByTestId(testID));
  await settle();
}
async function choose(option: RegExp) {
  await press(new RegExp(`^${QUESTION}`));
  await press(option, 'radio');
  await press(/^save$/i);
}
const shows = (option: string) => screen.findByRole('button', { name: `${QUESTION} ${option}` });
const atBankStep = () =>
  waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(Routes.PRE_WITHDRAW_FUNDS));
async function goBack() {
  act(() => navigationRef.goBack());
  await settle();
}
const instruction = (maturityOption: string, rest?: object) => ({
  maturityOptionInfo: { maturityOption, transferToPortfolioId: null, bankId: null, ...rest },
});

describe('while the term runs', () => {
  test('another next term is saved, and the loader waits for the refresh', async () => {
    const { saves, hasLoader, portfolio } = await open(REINVESTED);
    // The instruction that led to this term isn't repeated by itself.
    await shows('Keep in portfolio');
    await choose(/^Reinvest/);
    await waitFor(() => expect(hasLoader()).toBe(false));
    await press('Next term 3 months');
    await press(/^6 months/, 'radio');
    await press(/^save$/i);
    expect(saves).toEqual([
      instruction('REINVEST'),
      { ...instruction('REINVEST'), nextMaturityPeriod: '6' },
    ]);
    expect(hasLoader()).toBe(true);
    await waitFor(() => expect(hasLoader()).toBe(false));
    screen.getByText(UPDATED);
    expect(portfolio()?.guaranteedPortfolioDetails).toMatchObject({
      tenure: '3 months',
      nextMaturityPeriod: '6',
    });
  });

  test('a refresh that fails takes the loader away and leaves what was saved', async () => {
    const { backend, hasLoader } = await open(MATURING);
    backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { status: 500 });
    await choose(/^Reinvest/);
    await waitFor(() => expect(hasLoader()).toBe(false));
    await shows('Reinvest');
  });

  test('a transfer is saved once its target is chosen', async () => {
    const { saves, transfers, toasts } = await open(MATURING);
    await choose(/^Transfer to another/);
    expect(saves).toEqual([]);
    expect(screen.getByText(/^Move the total value/)).toBeOnTheScreen();
    await press(/^Rainy day/, 'radio');
    await pressId('save_btn');
    expect(saves).toEqual([instruction('INTERNAL_TRANSFER', { transferToPortfolioId: RAINY_DAY })]);
    expect(transfers).toEqual([]);
    expect(toasts()).toEqual([UPDATED]);
    await screen.findByRole('button', { name: 'To portfolio Rainy day' });
  });

  test('a withdrawal is saved once its bank is chosen, and not without', async () => {
    const { saves, toasts, chooseBank } = await open(MATURING);
    await choose(/^Withdraw/);
    await atBankStep();
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      portfolioId: MATURING,
      maturityWithdrawalBankId: null,
      isMaturityInstruction: true,
    });
    await goBack();
    await shows('Keep in portfolio');
    expect(saves).toEqual([]);

    await choose(/^Withdraw/);
    await atBankStep();
    const bankId = chooseBank();
    await goBack();
    expect(saves).toEqual([instruction('WITHDRAW', { bankId })]);
    expect(toasts()).toEqual(['Instruction saved']);
    await screen.findByRole('button', { name: 'To bank account UOB ••7726' });
  });

  test.each([
    ['on the term’s last day is saved', '14:00', 1],
    ['after its end moves nothing', '16:00', 0],
  ])('an instruction that comes %s', async (_, time, count) => {
    const { backend, saves, portfolio, chooseBank } = await open(MATURING);
    const { maturityDate } = portfolio()?.guaranteedPortfolioDetails ?? {};
    await choose(/^Withdraw/);
    await atBankStep();
    const later = Date.parse(`${maturityDate}T${time}+08:00`);
    backend.clock.set(later);
    jest.spyOn(Date, 'now').mockReturnValue(later);
    chooseBank();
    await settle();
    await goBack();
    expect(saves).toHaveLength(count);
    expect(portfolio()?.nav).toBeGreaterThan(0);
  });

  test('an option for the term’s end that is saved after it locks nothing in', async () => {
    const { backend, saves, portfolio } = await open(MATURING);
    const { maturityDate } = portfolio()?.guaranteedPortfolioDetails ?? {};
    await press(new RegExp(`^${QUESTION}`));
    await press(/^Reinvest/, 'radio');
    backend.clock.set(Date.parse(`${maturityDate}T16:00:00+08:00`));
    jest.spyOn(Date, 'now').mockReturnValue(backend.clock.now());
    // As whoever comes back to the app finds it.
    act(() => getStore().dispatch(refreshMoney(MATURING)));
    await settle();
    expect(portfolio()?.guaranteedPortfolioDetails?.matured).toBe(true);
    await press(/^save$/i);
    expect(saves).toEqual([]);
    expect(await screen.findByRole('button', { name: /^next$/i })).toBeDisabled();
  });

  test('another portfolio’s withdrawal has nothing of an instruction that was left open', async () => {
    await open(MATURING);
    await choose(/^Withdraw/);
    await atBankStep();
    // As a notification leads to it.
    const other = { portfolioId: REINVESTED };
    act(() => navigationRef.dispatch(StackActions.push(Routes.MANAGE_FUNDS, other)));
    await settle();
    await press(/^Withdraw/);
    const params = navigation.getCurrentRoute()?.params;
    expect(params).toMatchObject(other);
    expect(params).not.toHaveProperty('onBankChosen');
  });

  test.each([
    [{ status: 400, message: 'Not today.' }, /^Not today/, 'Keep in portfolio'],
    [{ status: 500, message: 'Stack trace' }, /^We couldn’t confirm/, 'Keep in portfolio'],
    [{ status: 401 }, /^Your session has expired/, 'Keep in portfolio'],
    [{ answer: 'none' }, /try(ing)? again/, 'Keep in portfolio'],
    [{ answer: 'lost' }, /try(ing)? again/, 'Reinvest'],
  ] as const)('after %j the control shows what the server holds', async (fault, text, option) => {
    const { backend, toasts, hasLoader } = await open(MATURING);
    backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', ...fault });
    await choose(/^Reinvest/);
    await shows(option);
    await settle();
    expect(toasts()).toEqual([expect.stringMatching(text)]);
    expect(hasLoader()).toBe(false);
  });

  test('what the page believes to be in force is sent all the same', async () => {
    const { backend, saves, server } = await open(MATURING);
    backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', answer: 'lost' });
    const when = () => saves.length > 0;
    for (const key of ['ACCOUNT_PORTFOLIO_DETAILS', 'ACCOUNT_PORTFOLIOS_INFO'] as const)
      backend.faults.next(key, { status: 500, times: 20, when });
    await choose(/^Reinvest/);
    expect(server()?.maturity.maturityOption).toBe('REINVEST');
    await shows('Keep in portfolio');
    await choose(/^Keep in portfolio/);
    expect(server()?.maturity.maturityOption).toBe('PAYOUT_TO_WALLET');
  });

  test('offline nothing is sent', async () => {
    const { saves } = await open(MATURING);
    jest.spyOn(networkStatus, 'getNetworkStatus').mockReturnValue(false);
    await choose(/^Reinvest/);
    expect(saves).toEqual([]);
  });

  test('a banner with a subtitle can be closed', async () => {
    await open(MATURING);
    screen.getByText(/^Matures in \d days?$/);
    await press('Close');
    expect(screen.queryByTestId('info_banner')).toBeNull();
  });
});

describe('after maturity', () => {
  test('the pop-up leads to a new term, which starts at once', async () => {
    const { saves, portfolio } = await open(IDLE);
    await pressId('maturity_popup_button');
    // No press locks the money in again that nobody meant.
    expect(await screen.findByRole('button', { name: /^next$/i })).toBeDisabled();
    await press(/^Reinvest/, 'radio');
    await press(/^12 months/, 'radio');
    screen.getByText(/^S\$5,0\d\d\.\d\d is locked in until 0?4 Mar 2027 and earns S\$1\d\d\./);
    await press(/^reinvest now$/i);
    expect(saves).toEqual([{ ...instruction('REINVEST'), nextMaturityPeriod: '12' }]);
    await screen.findByText(/^Reinvested at/);
    expect(portfolio()?.guaranteedPortfolioDetails).toMatchObject({ tenure: '12 months' });
  });

  test('who moves all of it away learns of money that is still on its way into it', async () => {
    const { backend } = await open(IDLE);
    const app = await logIn(backend, 'wei');
    const transfer = { type: 'PARTIAL', amount: 100, transferToPortfolioId: IDLE };
    await app('WITHDRAW_URL', transfer, { path: { portfolioId: String(RAINY_DAY) } });
    act(() => getStore().dispatch(refreshMoney(IDLE)));
    await settle();
    await pressId('maturity_popup_button');
    await press(/^Transfer to another/, 'radio');
    await press(/^select portfolio$/i);
    await screen.findByText(/moves now\.\sMoney is still on its way into Lunar New Year\./);
  });

  test('money stays, and its owner chooses anew, where its target has been locked in meanwhile', async () => {
    const { backend, portfolio } = await open(MATURING);
    backend.customer('wei').secondFactor = [];
    const app = await logIn(backend, 'wei');
    await choose(/^Transfer to another/);
    await press(/^New kitchen/, 'radio');
    await pressId('save_btn');
    await app('LOCK_IN_PORTFOLIO', { portfolioId: READY });
    backend.clock.advance('1 month');
    act(() => getStore().dispatch(refreshMoney(MATURING)));
    expect(await screen.findByText(/will remain in your portfolio until/)).toBeOnTheScreen();
    expect(portfolio()?.nav).toBeGreaterThan(0);
    await pressId('maturity_popup_button');
    expect(await screen.findByRole('button', { name: /^next$/i })).toBeDisabled();
  });

  test('money stays, and another target can be chosen, where the brokerage account has been blocked', async () => {
    const id = 100_109;
    const { backend, portfolio } = await open(id, undefined, 'mei');
    const app = await logIn(backend, 'mei');
    const path = { portfolioId: String(id) };
    await app('PORTFOLIO_URL', instruction('BROKERAGE_TRANSFER'), { method: 'PATCH', path });
    backend.situation('trade blocked', 'mei');
    backend.clock.advance('1 year');
    act(() => getStore().dispatch(refreshMoney(id)));
    expect(await screen.findByText(/will remain in your portfolio until/)).toBeOnTheScreen();
    expect(portfolio()?.nav).toBeGreaterThan(0);
    await pressId('maturity_popup_button');
    expect(await screen.findByTestId('save_btn')).toBeDisabled();
  });

  test('a new term promises what it will earn, however long the page has been open', async () => {
    const { backend, portfolio } = await open(IDLE);
    await pressId('maturity_popup_close_btn');
    backend.situation('rate changed since it was shown', 'wei');
    await press(/^select next step$/i);
    await press(/^Reinvest/, 'radio');
    await press(/^12 months/, 'radio');
    const promise: string = screen.getByText(/is locked in until/).props.children;
    await press(/^reinvest now$/i);
    await screen.findByText(/^Reinvested at/);
    const { returnAtMaturity } = portfolio()?.guaranteedPortfolioDetails ?? {};
    expect(promise).toContain(`earns S$${returnAtMaturity?.toFixed(2)}.`);
  });

  test('no other rate is locked in than the one in sight', async () => {
    const { backend, saves, toasts } = await open(IDLE);
    await pressId('maturity_popup_button');
    await press(/^Reinvest/, 'radio');
    await press(/^12 months/, 'radio');
    screen.getByText('12 months · 3.2% p.a.');
    backend.situation('rate changed since it was shown', 'wei');
    await press(/^reinvest now$/i);
    expect(saves).toEqual([]);
    expect(toasts()).toEqual(['The rate is now 3.1% p.a. Please confirm again.']);
  });

  const reinvestFor = async (term: RegExp, beforeLast = () => {}) => {
    await press(/^Reinvest/, 'radio');
    await press(term, 'radio');
    beforeLast();
    await press(/^reinvest now$/i);
  };
  const transferNow = async (beforeLast: () => void) => {
    await press(/^Transfer to another/, 'radio');
    await press(/^select portfolio$/i);
    await press(/^Rainy day/, 'radio');
    beforeLast();
    await pressId('save_btn');
  };
  test.each([
    ['The same term', 'an old page', (last: () => void) => reinvestFor(/^12 months/, last)],
    ['Another term', 'an old page', (last: () => void) => reinvestFor(/^3 months/, last)],
    ['Another term', 'a page that learns of the first', () => reinvestFor(/^3 months/)],
    ['A transfer', 'an old page', transferNow],
  ])('%s, asked for on %s after a lost answer, doesn’t follow the first', async (_, page, ask) => {
    const { backend, saves, toasts, server } = await open(IDLE);
    const { faults } = backend;
    await pressId('maturity_popup_button');
    faults.next('PORTFOLIO_URL', { method: 'PATCH', answer: 'lost' });
    // From then on the page goes on saying that the term is over.
    const when = () => saves.length > 0;
    for (const key of ['ACCOUNT_PORTFOLIO_DETAILS', 'ACCOUNT_PORTFOLIOS_INFO'] as const)
      faults.next(key, { status: 500, times: 20, when });
    await reinvestFor(/^12 months/);
    await press(/^select next step$/i);
    if (page !== 'an old page') {
      faults.clear();
      act(() => getStore().dispatch(loadPortfolio(IDLE)));
    }
    await settle();
    // Until then an old page could learn of the first at any moment.
    await ask(faults.clear);
    await screen.findByText(/^Reinvested at/);
    await shows('Keep in portfolio');
    expect(server()?.maturity.maturityOption).toBe('PAYOUT_TO_WALLET');
    expect(toasts().at(-1)).toMatch(/a new one has begun/);
  });

  test('where the term can’t be looked at nothing is sent, and nobody has to wonder about it', async () => {
    const { backend, saves, toasts } = await open(IDLE);
    await pressId('maturity_popup_button');
    backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { answer: 'none', times: 9 });
    await reinvestFor(/^12 months/);
    expect(saves).toEqual([]);
    expect(toasts()).toEqual([expect.stringMatching(/went wrong/)]);
  });

  test('a bank step that is given up sends nothing', async () => {
    const { saves } = await open(IDLE);
    await pressId('maturity_popup_button');
    await press(/^Withdraw/, 'radio');
    await press(/^add details$/i);
    await atBankStep();
    await goBack();
    expect(saves).toEqual([]);
  });

  test('the whole value goes to the brokerage account, once', async () => {
    const { transfers, toasts } = await open(BONUS, 'matured term lies idle', 'mei');
    await pressId('maturity_popup_close_btn');
    await press(/^other options$/i);
    await press(/^Transfer to brokerage/, 'radio');
    await press(/^next$/i);
    const confirm = await screen.findByRole('button', { name: /^confirm$/i });
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await screen.findByText('Your money is on its way');
    expect(transfers).toEqual([
      {
        internalTransfer: false,
        transferToPortfolioId: null,
        transferToTradePortfolioId: '700001',
        transferToTrade: true,
        type: 'FULL',
        amount: 0,
        currency: 'SGD',
      },
    ]);
    expect(toasts()).toEqual([UPDATED]);
    expect(screen.queryByRole('button', { name: /next step|other options/i })).toBeNull();
  });

  test('money that changes its currency says so, and is asked about before a guaranteed return', async () => {
    const { backend, store, transfers } = await open(BONUS, 'matured term lies idle', 'mei');
    const app = await logIn(backend, 'mei');
    const term = { type: PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD, name: 'Dollars for a year' };
    await app('PORTFOLIO_URL', { ...term, maturityPeriod: '12' });
    act(() => store.dispatch(refreshMoney()));
    await settle();
    await pressId('maturity_popup_close_btn');
    await press(/^other options$/i);
    await press(/^Transfer to another/, 'radio');
    await press(/^next$/i);
    await press(/^Rainy day/, 'radio');
    expect(screen.queryByText('This portfolio is in USD.')).toBeNull();
    await press(/^Dollars for a year/, 'radio');
    expectPage('This portfolio is in USD. About US$6,013.79 will arrive.');
    await pressId('save_btn');
    expect(transfers).toEqual([]);
    await press('Proceed with SGD');
    expect(transfers).toHaveLength(1);
  });

  test('no money is sent to a brokerage account that is blocked', async () => {
    await openScreen('mei', Routes.ACTIVE_PORTFOLIO, { portfolioId: BONUS }, ({ situation }) => {
      situation('matured term lies idle', 'mei');
      situation('trade blocked', 'mei');
    });
    await pressId('maturity_popup_close_btn');
    await press(/^other options$/i);
    await screen.findByText('Your brokerage account is blocked. Please contact support.');
    expect(screen.getByRole('radio', { name: /^Transfer to brokerage/ })).toBeDisabled();
  });

  test('without a brokerage account none is offered, and a transfer needs its target', async () => {
    const { backend, toasts } = await open(IDLE);
    await pressId('maturity_popup_close_btn');
    await press(/^other options$/i);
    await press(/^Transfer to another/, 'radio');
    expect(screen.queryByText('Transfer to brokerage')).toBeNull();
    await press(/^next$/i);
    expect(await screen.findByTestId('save_btn')).toBeDisabled();
    await press(/^Rainy day/, 'radio');
    backend.faults.next('WITHDRAW_URL', { answer: 'lost' });
    await pressId('save_btn');
    await screen.findByText('Your money is on its way');
    expect(toasts()).toEqual([expect.stringMatching(/try(ing)? again/)]);
  });
});

test('before lock-in there is the rate to lock in, and no instruction', async () => {
  await open(READY);
  screen.getByText('You can choose this once your rate is locked in.');
  await press('Lock in 3.05% p.a. now');
  expect(navigation.getCurrentRoute()?.name).toBe(Routes.FD_LOCKIN_CONFIRMATION);
});

test('a dormant portfolio says what it earned, and leads to its transactions', async () => {
  await open(DORMANT);
  screen.getByText('All the money has left this portfolio.');
  screen.getByText('+US$10.19');
  await pressId('grouped_transactions_card');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    id: DORMANT,
    previousScreen: Routes.DormantPortfolio,
  });
});

describe('the older layout', () => {
  test('offers today’s rate for a new portfolio', async () => {
    await open(REINVESTED, 'older guaranteed layout');
    await choose(/^Reinvest/);
    expect(screen.getByRole('radio', { name: /^3 months/ })).toBeChecked();
    await press(/^Start another at/);
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: Routes.PORTFOLIO_OVERVIEW,
      params: { maturityPeriod: '3', portfolio: { type: PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD } },
    });
  });

  test('transfers idle money without a word of the brokerage', async () => {
    const { transfers } = await open(IDLE, 'older guaranteed layout');
    await pressId('maturity_popup_close_btn');
    await press(/^Reinvest at/);
    await press(/^Transfer to another/, 'radio');
    await press(/^select portfolio$/i);
    await press(/^Rainy day/, 'radio');
    await pressId('save_btn');
    expect(transfers).toEqual([
      {
        internalTransfer: true,
        transferToPortfolioId: RAINY_DAY,
        transferToTrade: false,
        type: 'FULL',
        amount: 0,
        currency: 'SGD',
      },
    ]);
    await screen.findByText('Your money is on its way');
  });
});
