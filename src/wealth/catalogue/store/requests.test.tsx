import { MetaFlags } from '@/constants/flags';
import type { PortfolioType } from '@/constants/portfolios';
import { setAccountConfig } from '@/store/user/slice';
import type { AppThunk } from '@/store/types';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import type { PastValues } from './records';
import {
  fetchCustomPortfolioData,
  fetchPortfoliosData,
  fetchPortfoliosPastData,
  getIsPortfolioDataFetched,
  getTypeRecord,
} from '.';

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

test('a type is fetched once, and again for a portfolio; a custom mix each time', async () => {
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
  expect(getTypeRecord(store.getState(), 'CUSTOM_USD')?.etfComposition?.etfs).toHaveLength(20);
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
