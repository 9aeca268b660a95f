import { waitFor } from '@testing-library/react-native';

import { selectPortfolioId } from '@/store/trade-account/selectors';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { signIn } from '@/testing/signIn';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import { createBackend } from '@backend/index';

import { editBundle, setBundleName } from './bundlesSlice';
import { deleteBundle, type SavedBundle, saveBundle, updateSecuritiesData } from './bundlesThunks';

async function open() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(fetchUserInfoData());
  await waitFor(() => expect(selectPortfolioId(store.getState())).not.toBe(''));
  const held = () => selectSmartBasketsData(store.getState())?.filter(({ isDiy }) => isDiy) ?? [];
  const load = () =>
    new Promise<void>((done, failed) => store.dispatch(fetchSmartOrderBasketsV3(done, failed)));
  return { backend, store, held, load };
}

const securities = (...shares: (number | string)[]) =>
  Object.fromEntries(
    ['V:US', 'KO:US', 'JPM:US'].map((id, i) => [
      id,
      { name: id, percentage: shares[i] ?? 0, returns: [] },
    ]),
  );

test('a new bundle is shared evenly and created; an edited one keeps its shares and is changed', async () => {
  const { store, held, load } = await open();
  const save = () =>
    new Promise<SavedBundle>((done, failed) => store.dispatch(saveBundle(done, failed)));
  const saved = async () => {
    await load();
    return held()
      .slice(1)
      .map((one) => [one.basketDisplayString, one.composition.map((part) => part.percentage)]);
  };

  store.dispatch(updateSecuritiesData(securities()));
  store.dispatch(setBundleName('  Mine '));
  const { basketIdentifier: bundleIdentifier } = await save();
  expect(await saved()).toEqual([['Mine', [34, 33, 33]]]);

  store.dispatch(
    editBundle({ bundleIdentifier, bundleName: 'Ours', bundleStocks: [], securitiesData: {} }),
  );
  store.dispatch(updateSecuritiesData(securities('50', 30, '20')));
  await save();
  expect(await saved()).toEqual([['Ours', [50, 30, 20]]]);
});

test.each([
  ['is loaded anew', false],
  ['can’t be loaded anew', true],
])('a deleted bundle is gone and reported so when the list %s', async (_, isListDown) => {
  const { backend, store, held, load } = await open();
  await load();
  if (isListDown) backend.faults.next('SMART_BASKETS', { status: 500 });
  const identifier = held()[0]?.basketIdentifier ?? '';
  const heldAtSuccess = await new Promise((done, failed) =>
    store.dispatch(deleteBundle(identifier, () => done(held()), failed)),
  );
  expect(heldAtSuccess).toEqual([]);
});
