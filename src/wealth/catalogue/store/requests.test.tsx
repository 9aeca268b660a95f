import { MetaFlags } from '@/constants/flags';
import {
  CarouselScreenTypes,
  type PortfolioType,
  WealthProductTypes,
} from '@/constants/portfolios';
import type { AppThunk } from '@/store/types';
import { setAccountConfig } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import {
  fetchCustomPortfolioData,
  fetchPortfolioContentData,
  fetchPortfoliosData,
  fetchPortfoliosPastData,
  fetchWordpressCarouselData,
  getIsPortfolioDataFetched,
  getPlovaGuaranteedReturn,
  getPortfolioContentData,
  getTypeRecord,
  getTypeRecordsError,
  selectWpCarouselFetchMeta,
  selectWpCarouselItems,
} from '.';
import type { PastValues } from './records';

async function open(features: Partial<Record<MetaFlags, boolean>> = {}) {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(setAccountConfig({ ...store.getState().userReducer.accountConfig, features }));
  backend.requests();
  const settled = async () => new Promise((resolve) => setTimeout(resolve, 300));
  return { backend, store, settled };
}

const { SRS_INCOME_ENHANCE, SRS_INCOME_PRESERVE, SRS_PLOVA_FLEXI } = MetaFlags;

test.each<[PortfolioType, Partial<Record<MetaFlags, boolean>>, string[]]>([
  ['CORE_GROWTH', {}, ['CORE_BALANCED', 'CORE_DEFENSIVE', 'CORE_GROWTH']],
  ['REIT', {}, ['REIT_RISK_MANAGED', 'REIT']],
  [
    'INCOME_PRESERVE',
    { [SRS_INCOME_ENHANCE]: true, [SRS_INCOME_PRESERVE]: true },
    ['INCOME_PRESERVE', 'INCOME_ENHANCED', 'SRS_INCOME_ENHANCED', 'SRS_INCOME_PRESERVE'],
  ],
  ['PLOVA', { [SRS_PLOVA_FLEXI]: true }, ['PLOVA', 'SRS_CASH']],
  ['PLOVA', {}, ['PLOVA']],
])('%s comes with what is shown beside it', async (type, features, types) => {
  const { store, settled } = await open(features);
  store.dispatch(fetchPortfoliosData(type));
  await settled();
  expect(Object.keys(store.getState().portfolioDataReducer.typeRecords)).toEqual(types);
});

test('a type is fetched once, again for a portfolio and when it is old; a custom mix each time', async () => {
  const { backend, store, settled } = await open();
  const count = async (thunk: AppThunk) => {
    store.dispatch(thunk);
    await settled();
    return backend.requests().filter(({ endpoint }) => endpoint.startsWith('PORTFOLIOS_')).length;
  };
  expect(await count(fetchPortfoliosData('REIT'))).toBe(1);
  expect(await count(fetchPortfoliosData('REIT'))).toBe(0);
  expect(await count(fetchPortfoliosData('REIT', 100_110))).toBe(1);
  expect(await count(fetchCustomPortfolioData('CUSTOM_USD'))).toBe(1);
  expect(await count(fetchCustomPortfolioData('CUSTOM_USD'))).toBe(1);
  expect(getTypeRecord(store.getState(), 'CUSTOM_USD')?.etfComposition?.etfs).toHaveLength(42);

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 2 * 24 * 60 * 60_000);
  backend.faults.next('PORTFOLIOS_DATA_API', { status: 500 });
  expect(await count(fetchPortfoliosData('REIT', 100_110))).toBe(1);
  expect(getIsPortfolioDataFetched(store.getState(), 'REIT')).toBe(true);
  expect(await count(fetchPortfoliosData('REIT', 100_110))).toBe(1);
  expect(await count(fetchPortfoliosData('REIT', 100_110))).toBe(0);
});

test('a second catalogue leaves the first, and the rates of cash portfolios, as they are', async () => {
  const { store, settled } = await open();
  const { PLOVA, MANAGED_PORTFOLIOS } = WealthProductTypes;
  store.dispatch(fetchPortfolioContentData(1, { wealthProductType: PLOVA }));
  await settled();
  const cash = getPortfolioContentData(store.getState(), PLOVA);
  store.dispatch(fetchPortfolioContentData(1, { wealthProductType: MANAGED_PORTFOLIOS }));
  await settled();
  const state = store.getState();
  expect(getPortfolioContentData(state, PLOVA)).toBe(cash);
  expect(getPortfolioContentData(state, MANAGED_PORTFOLIOS)?.data).toContainEqual(
    expect.objectContaining({ title: 'Core' }),
  );
  expect(getPlovaGuaranteedReturn(state).maturityRateMapping).not.toEqual({});
});

test.each([{ status: 500 }, { body: {} }])(
  'a type fails alone with %j, until it is asked for again',
  async (fault) => {
    const { backend, store, settled } = await open();
    backend.faults.next('PORTFOLIOS_DATA_API', fault);
    store.dispatch(fetchPortfoliosData('REIT'));
    await settled();
    expect(getTypeRecordsError(store.getState(), 'REIT')).not.toBeNull();
    expect(getTypeRecordsError(store.getState(), 'CORE_GROWTH')).toBeNull();
    store.dispatch(fetchPortfoliosData('REIT'));
    expect(getTypeRecordsError(store.getState(), 'REIT')).toBeNull();
    await settled();
  },
);

test('a carousel that is no list fails, and isn’t kept', async () => {
  const { backend, store, settled } = await open();
  backend.faults.next('PORTFOLIO_CAROUSEL', { body: null });
  store.dispatch(fetchWordpressCarouselData(CarouselScreenTypes.COMMON));
  await settled();
  expect(selectWpCarouselItems(store.getState())).toEqual([]);
  expect(selectWpCarouselFetchMeta(store.getState()).error).not.toBeNull();
});

test('past values are told to the caller, and so is a refusal', async () => {
  const { backend, store, settled } = await open();
  const told: (PastValues | undefined | 'refused')[] = [];
  const fetch = fetchPortfoliosPastData(
    (values) => told.push(values),
    () => told.push('refused'),
  );
  store.dispatch(fetch);
  await settled();
  backend.faults.next('PAST_RETURNS', { status: 500, message: 'Busy' });
  store.dispatch(fetch);
  await settled();
  expect(told).toEqual([store.getState().portfolioDataReducer.pastValues, 'refused']);
  expect(getIsPortfolioDataFetched(store.getState(), 'REIT')).toBe(false);
});
