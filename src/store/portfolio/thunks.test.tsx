import { otpHeaderKey } from '@/constants/headers';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { addBankDetail, updateBankDetail } from '@/store/account/bankThunks';
import { cancelTransaction, sendDeposit, withdrawFunds } from '@/store/account/transferThunks';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import {
  getUserBankDetails,
  getVANumbers,
  selectWithdrawalDefaultBank,
} from '@/store/user/selectors';
import { signIn } from '@/testing/signIn';
import { fetchStaleContentData } from '@/wealth/catalogue/store/requests';
import { getPortfolioContentData } from '@/wealth/catalogue/store/selectors';
import { createBackend } from '@backend/index';
import { logIn, proofOf } from '@backend/testing';

import {
  addCashFromBuyingPower,
  fetchDepositBankDetails,
  withdrawFundsWithAuth,
} from './cashThunks';
import { createPortfolio } from './createPortfolio';
import { getPortfolio, getPortfolios } from './selectors';
import { deletePortfolio, fetchPortfolioDetails, updatePortfolio } from './thunks';

/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 100));

async function signedIn() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(fetchAccountPortfolios());
  await settled();
  backend.requests();
  return { backend, store };
}

const draft = { type: PORTFOLIO_TYPES.CORE_GROWTH, name: 'A house' };

test('a portfolio is made once, renamed and deleted', async () => {
  const { store } = await signedIn();
  const created = jest.fn();
  void store.dispatch(createPortfolio(draft, created));
  void store.dispatch(createPortfolio(draft, created));
  await settled();
  // Both who asked hear of the one.
  expect(created).toHaveBeenCalledTimes(2);
  const { id } = created.mock.calls[0][0];
  const names = () => getPortfolios(store.getState()).map(({ name }) => name);
  expect(names().filter((name) => name === 'A house')).toHaveLength(1);
  expect(store.getState().uiReducer.showLoader).toBe(false);

  const edited = { name: 'A boat', goalObjective: 'OTHER' };
  const texts = { portfolio_update_success_message_text: 'Saved' };
  store.dispatch(updatePortfolio(id, edited, edited, jest.fn(), texts));
  await settled();
  expect(getPortfolio(store.getState(), id)).toMatchObject(edited);
  expect(store.getState().uiReducer).toMatchObject({
    showLoader: false,
    successPopupMessage: 'Saved',
  });

  const onFinish = jest.fn();
  store.dispatch(deletePortfolio(id, onFinish, { portfolio_deletion_success_text: 'Gone' }));
  await settled();
  expect(onFinish.mock.calls).toEqual([['success'], []]);
  expect(names()).not.toContain('A boat');
  store.dispatch(fetchAccountPortfolios());
  await settled();
  expect(names()).not.toContain('A boat');
});

test.each([{}, { answer: 'lost' }] as const)(
  'a portfolio for retirement savings is on offer again once it is deleted: %j',
  async (fault) => {
    const { backend, store } = await signedIn();
    const type = PORTFOLIO_TYPES.SRS_GLOBALE100;
    const created = jest.fn();
    await store.dispatch(createPortfolio({ ...draft, type }, created));
    store.dispatch(fetchStaleContentData(undefined, false));
    await settled();
    const isOffered = () =>
      getPortfolioContentData(store.getState())
        ?.data.flatMap(({ portfolios = [] }) => portfolios.flatMap(({ config = [] }) => config))
        .some((way) => way.type === type && !way.isPortfolioCreationDisabled);
    expect(isOffered()).toBe(false);

    backend.faults.next('PORTFOLIO_URL', { ...fault, method: 'PATCH' });
    store.dispatch(deletePortfolio(created.mock.calls[0][0].id, jest.fn()));
    await settled();
    store.dispatch(fetchStaleContentData(undefined, false));
    await settled();
    expect(isOffered()).toBe(true);
  },
);

test('a deletion whose answer was lost shows in the next list', async () => {
  const { backend, store } = await signedIn();
  const unfunded = () =>
    getPortfolios(store.getState()).filter(({ status }) => status === 'inactive');
  const [first, ...others] = unfunded();
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost', method: 'PATCH' });
  store.dispatch(deletePortfolio(first?.id ?? 0, jest.fn()));
  await settled();
  expect(unfunded()).toHaveLength(others.length + 1);
  store.dispatch(fetchAccountPortfolios());
  await settled();
  expect(unfunded().map((one) => one.id)).toEqual(others.map((one) => one.id));
});

test('a deleted portfolio is back when money arrives in it after all', async () => {
  const { backend, store } = await signedIn();
  const created = jest.fn();
  await store.dispatch(createPortfolio(draft, created));
  const { id } = created.mock.calls[0][0];
  const deposit = { amount: 1000, transferType: 'BANK_TRANSFER', currency: 'SGD' } as const;
  store.dispatch(sendDeposit(id, deposit, jest.fn(), jest.fn()));
  await settled();
  const find = () => getPortfolio(store.getState(), id);
  store.dispatch(deletePortfolio(id, jest.fn()));
  await settled();
  expect(find()).toBeUndefined();

  backend.clock.advance('7 days');
  store.dispatch(fetchAccountPortfolios());
  await settled();
  expect(find()).toMatchObject({ status: 'active' });
});

test('whoever waits for a new portfolio hears that no answer came', async () => {
  const { backend, store } = await signedIn();
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  await store.dispatch(createPortfolio(draft, onSuccess, onFailure));
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(store.getState().uiReducer.showLoader).toBe(false);
});

test('a refresh that fails behind a new portfolio keeps the session, and is tried again', async () => {
  const { backend, store } = await signedIn();
  backend.faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 500 });
  const onFailure = jest.fn();
  await store.dispatch(createPortfolio(draft, undefined, onFailure));
  await settled();
  expect(onFailure).not.toHaveBeenCalled();
  expect(store.getState().uiReducer.showExpiredMessage).toBe(false);
  expect(getPortfolios(store.getState()).map(({ name }) => name)).toContain('A house');
});

test('half of a portfolio’s details replaces nothing', async () => {
  const { backend, store } = await signedIn();
  const id = 100_107;
  const held = getPortfolio(store.getState(), id);
  backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { body: { id, nav: 1 } });
  const onFailure = jest.fn();
  store.dispatch(fetchPortfolioDetails(id, undefined, onFailure));
  await settled();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(getPortfolio(store.getState(), id)).toBe(held);
});

test('a withdrawal can be taken back', async () => {
  const { store } = await signedIn();
  const [from, to] = [100_107, 100_108];
  const requestData = { type: 'PARTIAL', amount: 1000, transferToPortfolioId: to };
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  await store.dispatch(withdrawFunds({ portfolioId: from, requestData }, onSuccess, onFailure));
  expect(onFailure).not.toHaveBeenCalled();
  store.dispatch(fetchPortfolioDetails(from));
  await settled();
  const transit = () => getPortfolio(store.getState(), from)?.fundsInTransit ?? [];
  const [movement] = transit();
  expect(movement).toMatchObject({ amount: 1000, currentState: 'IN_TRANSIT' });

  const onRefetched = jest.fn();
  store.dispatch(cancelTransaction(from, movement?.id ?? 0, onSuccess, onFailure, onRefetched));
  await settled();
  expect(onFailure).not.toHaveBeenCalled();
  expect(onSuccess).toHaveBeenCalledTimes(2);
  expect(onRefetched).toHaveBeenCalledTimes(1);
  expect(transit()[0]).toMatchObject({ currentState: 'CANCELLED' });
});

test('a new bank account is offered for the next withdrawal', async () => {
  const { backend, store } = await signedIn();
  const data = {
    accountName: 'Mei Lim',
    accountNumber: '0123456789',
    bankAccountName: null,
    bankName: 'DBS',
    bsbCode: null,
    fundSource: 'CASH' as const,
    ibanNumber: null,
    swiftCode: 'DBSSSGSG',
  };
  // The account is there, whether or not the list can be had.
  backend.faults.next('BANK_DETAIL', { status: 500, method: 'GET' });
  const [onDone, onFailure] = [jest.fn(), jest.fn()];
  await (
    await logIn(backend, 'mei')
  )('IDENTITY_GENERATE_OTP', {});
  const proof = { [otpHeaderKey]: backend.outbox().at(-1)?.code ?? '' };
  store.dispatch(addBankDetail(data, onDone, onFailure, true, proof));
  await settled();
  expect(onFailure).not.toHaveBeenCalled();
  expect(onDone).toHaveBeenCalledTimes(1);
  const account = selectWithdrawalDefaultBank(store.getState());
  expect(account).toMatchObject({ accountNumber: '0123456789' });

  store.dispatch(updateBankDetail({ swiftCode: 'DBSSSGSGXXX' }, account?.id ?? 0));
  await settled();
  expect(getUserBankDetails(store.getState())).toContainEqual(
    expect.objectContaining({ id: account?.id, swiftCode: 'DBSSSGSGXXX' }),
  );
});

test('the accounts for deposits come with the bank’s details', async () => {
  const { store } = await signedIn();
  const onSuccess = jest.fn();
  store.dispatch(fetchDepositBankDetails(undefined, onSuccess));
  await settled();
  const { accountNumber } = onSuccess.mock.calls[0][0];
  expect(getVANumbers(store.getState())).toEqual(
    ['USD', 'SGD', 'HKD'].map((currency) => ({ currency, accountNumber: accountNumber[currency] })),
  );
});

test('money that has moved is never asked for again', async () => {
  const { backend, store } = await signedIn();
  backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { status: 500 });
  const [onDone, onFailure] = [jest.fn(), jest.fn()];
  const transfer = {
    bankId: null,
    wealthPortfolioId: 100_107,
    currency: 'SGD',
    amount: 100,
    remarks: '',
    transferToWealth: true,
  } as const;
  store.dispatch(addCashFromBuyingPower('700001', transfer, onDone, onFailure));
  store.dispatch(addCashFromBuyingPower('700001', transfer, onDone, onFailure));
  await settled();
  expect(onDone).toHaveBeenCalledTimes(2);
  expect(onFailure).not.toHaveBeenCalled();
  const sent = backend.requests().map(({ endpoint }) => endpoint);
  expect(sent.filter((endpoint) => endpoint === 'WITHDRAW_FUND')).toHaveLength(1);
  expect(getPortfolio(store.getState(), 100_107)?.fundsInTransit).toHaveLength(1);
});

test.each(['WITHDRAW', 'INTERNAL_TRANSFER'])(
  'locked money gets its instruction again that another phone changed after a lost answer: %s',
  async (option) => {
    const [locked, target] = [100_704, 100_701];
    const backend = createBackend();
    backend.customer('wei').secondFactor = [];
    const { store } = await signIn(backend, 'wei');
    store.dispatch(fetchAccountPortfolios());
    const otherPhone = await logIn(backend, 'wei');
    const [bank] = (await otherPhone('BANK_DETAIL')).body;
    const whole = { type: 'FULL', amount: 0, currency: 'SGD' } as const;
    const ask = async () => {
      if (option === 'WITHDRAW') {
        const proof = await proofOf(backend, otherPhone);
        store.dispatch(withdrawFundsWithAuth(proof, locked, { ...whole, bankId: bank.id }));
      } else {
        const requestData = { ...whole, transferToPortfolioId: target };
        await store.dispatch(withdrawFunds({ portfolioId: locked, requestData }));
      }
      await settled();
      const { portfolios } = backend.possessions('wei');
      return portfolios.find(({ id }) => id === locked)?.maturity.maturityOption;
    };
    backend.faults.next('WITHDRAW_URL', { answer: 'lost' });
    expect(await ask()).toBe(option);
    await otherPhone(
      'PORTFOLIO_URL',
      { maturityOptionInfo: { maturityOption: 'REINVEST' } },
      { method: 'PATCH', path: { portfolioId: String(locked) } },
    );
    expect(await ask()).toBe(option);
  },
);

test('money that leaves once its term has ended leaves once, although the app takes it for locked', async () => {
  const [ended, target] = [100_704, 100_701];
  const backend = createBackend();
  const { store } = await signIn(backend, 'wei');
  store.dispatch(fetchAccountPortfolios());
  await settled();
  backend.clock.advance('1 week');
  backend.faults.next('WITHDRAW_URL', { answer: 'lost' });
  const requestData = { type: 'PARTIAL', amount: 500, transferToPortfolioId: target } as const;
  const ask = async () => {
    await store.dispatch(withdrawFunds({ portfolioId: ended, requestData }));
    store.dispatch(fetchAccountPortfolios());
    await settled();
  };
  await ask();
  await ask();
  const { movements } = backend.possessions('wei');
  expect(movements.filter(({ from }) => from === `portfolio:${ended}`)).toHaveLength(1);
});
