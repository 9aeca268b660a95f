import type { EndpointKey } from '@/constants/endpoints';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { postStandingInstructionRequest } from '@/funding/recurring/store/standingInstructionThunks';
import { withdrawFunds } from '@/store/account/transferThunks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import { addKidInfo } from '@/store/portfolio/kidsThunks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { updatePortfolioInfo } from '@/store/portfolio/thunks';
import type { AppThunk } from '@/store/types';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { type Backend, createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

const [RETIREMENT, WORLD, RAINY_DAY, DOLLARS] = [100_101, 100_102, 100_107, 100_108];

interface Row {
  request: EndpointKey;
  ask: AppThunk<unknown>;
  /** What the customer does next. */
  meanwhile?: AppThunk<unknown>;
  /** Something else, by what the customer has typed or chosen. `newest` is the portfolio that was made last. */
  askOther: (newest: number) => AppThunk<unknown>;
  /** The same, with what the app fills in by then. `made` is the portfolio that the first request may have made. */
  askAgain: (made: number) => AppThunk<unknown>;
  count: (backend: Backend) => number | Promise<number>;
}

const transfer = (request: object) =>
  withdrawFunds({
    portfolioId: RETIREMENT,
    requestData: { type: 'PARTIAL', amount: '200', ...request },
  });
const invest = (request: object, isPayerProposed = false) =>
  postStandingInstructionRequest(
    {
      fromPortfolioId: null,
      toPortfolioId: WORLD,
      amount: '200',
      currency: 'SGD',
      frequency: 'Monthly',
      dayOrDate: 2,
      deductionSource: 'CASH',
      ...request,
    },
    undefined,
    undefined,
    false,
    isPayerProposed,
  );
const ownedBy = (list: (owned: ReturnType<Backend['possessions']>) => readonly unknown[]) => ({
  count: (backend: Backend) => list(backend.possessions('mei')).length,
});
const transfers = ownedBy(({ movements }) => movements);
const instructions = ownedBy(({ instructions: all }) => all);
const portfolio = { type: T.CORE_GROWTH, name: 'A boat', suitabilityDataId: 'first' };
const child = { name: 'Lea', dateOfBirth: '2020-03-02', displayImageUrl: 'https://a.b/1' };

const giveNameAway: AppThunk<unknown> = (dispatch, getState) => {
  const name = getPortfolio(getState(), RAINY_DAY)?.name ?? '';
  dispatch(updatePortfolioInfo(RAINY_DAY, { name: 'Old' }));
  return dispatch(createPortfolio({ type: T.CASH, name }));
};

const rows: Record<string, Row> = {
  'a transfer whose speed the service decides': {
    ...transfers,
    request: 'WITHDRAW_URL',
    ask: transfer({ transferToPortfolioId: WORLD, isQuickTransfer: true }),
    askOther: () => transfer({ transferToPortfolioId: RAINY_DAY, isQuickTransfer: true }),
    askAgain: () => transfer({ transferToPortfolioId: WORLD, isQuickTransfer: false }),
  },
  'money for a cash portfolio that is made for it': {
    ...transfers,
    request: 'WITHDRAW_URL',
    ask: transfer({ portfolioName: 'Rainy day' }),
    askOther: () => transfer({ transferToPortfolioId: RAINY_DAY }),
    askAgain: (transferToPortfolioId) => transfer({ transferToPortfolioId }),
  },
  'money for a cash portfolio of which there is another by then': {
    ...transfers,
    request: 'WITHDRAW_URL',
    ask: transfer({ portfolioName: 'Holidays' }),
    meanwhile: createPortfolio({ type: T.CASH, name: 'Holidays' }),
    askOther: (transferToPortfolioId) => transfer({ transferToPortfolioId }),
    askAgain: (transferToPortfolioId) => transfer({ transferToPortfolioId }),
  },
  'money for a portfolio whose name another one has by then': {
    ...transfers,
    request: 'WITHDRAW_URL',
    ask: transfer({ transferToPortfolioId: RAINY_DAY }),
    meanwhile: giveNameAway,
    askOther: (transferToPortfolioId) => transfer({ transferToPortfolioId }),
    askAgain: () => transfer({ transferToPortfolioId: RAINY_DAY }),
  },
  'a recurring transfer from a portfolio whose name another one has by then': {
    ...instructions,
    request: 'STANDING_INSTRUCTIONS',
    ask: invest({ fromPortfolioId: RAINY_DAY }),
    meanwhile: giveNameAway,
    askOther: (fromPortfolioId) => invest({ fromPortfolioId }),
    askAgain: () => invest({ fromPortfolioId: RAINY_DAY }),
  },
  'a recurring transfer from a cash portfolio that is made for it': {
    ...instructions,
    request: 'STANDING_INSTRUCTIONS',
    ask: invest({ createPortfolioDto: { type: T.CASH, name: 'Holidays' } }),
    askOther: () => invest({ fromPortfolioId: RAINY_DAY }),
    askAgain: (fromPortfolioId) => invest({ fromPortfolioId }),
  },
  'a recurring transfer from a cash portfolio of which there is another by then': {
    ...instructions,
    request: 'STANDING_INSTRUCTIONS',
    ask: invest({ createPortfolioDto: { type: T.CASH, name: 'Holidays' } }),
    meanwhile: createPortfolio({ type: T.CASH, name: 'Holidays' }),
    askOther: (fromPortfolioId) => invest({ fromPortfolioId }),
    askAgain: (fromPortfolioId) => invest({ fromPortfolioId }),
  },
  'a recurring transfer from the cash portfolio that is the fullest': {
    ...instructions,
    request: 'STANDING_INSTRUCTIONS',
    ask: invest({ fromPortfolioId: RAINY_DAY }, true),
    askOther: () => invest({ fromPortfolioId: DOLLARS }),
    askAgain: () => invest({ fromPortfolioId: DOLLARS }, true),
  },
  'a recurring transfer whose proposed source is chosen': {
    ...instructions,
    request: 'STANDING_INSTRUCTIONS',
    ask: invest({ fromPortfolioId: RAINY_DAY }, true),
    askOther: () => invest({ fromPortfolioId: RAINY_DAY, amount: '300' }, true),
    askAgain: () => invest({ fromPortfolioId: RAINY_DAY }),
  },
  'a portfolio, after another check that it suits': {
    ...ownedBy(({ portfolios }) => portfolios),
    request: 'PORTFOLIO_URL',
    ask: createPortfolio(portfolio),
    askOther: () => createPortfolio({ ...portfolio, name: 'A house' }),
    askAgain: () => createPortfolio({ ...portfolio, suitabilityDataId: 'second' }),
  },
  'a child whose photo was uploaded anew': {
    count: async (backend) => (await (await logIn(backend, 'mei'))('GET_ALL_KIDS')).body.length,
    request: 'GET_ALL_KIDS',
    ask: addKidInfo(child),
    askOther: () => addKidInfo({ ...child, name: 'Leo' }),
    askAgain: () => addKidInfo({ ...child, displayImageUrl: 'https://a.b/2' }),
  },
};

// What a form fills in by itself may be another when the same is sent again, and mustn't make it another request.
test.each(Object.entries(rows))(
  '%s is the same after a lost answer, and something else isn’t',
  async (_, { request, ask, meanwhile, askOther, askAgain, count }) => {
    const backend = createBackend();
    const { store } = await signIn(backend, 'mei');
    const send = async (thunk: AppThunk<unknown>) => {
      void store.dispatch(thunk);
      await settle();
      store.dispatch(fetchAccountPortfolios());
      await settle();
    };
    const findNewest = () => Math.max(...backend.possessions('mei').portfolios.map(({ id }) => id));
    // Forms that make a portfolio wait for the list.
    await send(fetchAccountPortfolios());
    const before = await count(backend);
    const added = async () => (await count(backend)) - before;
    backend.faults.next(request, { method: 'POST', answer: 'lost' });
    await send(ask);
    expect(await added()).toBe(1);
    const made = findNewest();
    if (meanwhile) await send(meanwhile);
    await send(askOther(findNewest()));
    expect(await added()).toBe(2);
    await send(askAgain(made));
    expect(await added()).toBe(2);
    backend.check();
  },
);
