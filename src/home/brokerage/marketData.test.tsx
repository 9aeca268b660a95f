import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { COUNTRIES, type Country } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { MetaFlags } from '@/constants/flags';
import { LocalizationContext, useLocale } from '@/localisation/context';
import {
  useIsCryptoEtfEnabled,
  useIsMoverCategoriesEnabled,
  useUcitsEnabled,
} from '@/shared/account/featureGates';
import { type AppStore, makeStore } from '@/store/makeStore';
import { setAccountConfig, updateUserInfoData } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { useFetchData } from './useMarketData';

const over = (store: AppStore) =>
  function Wrapper({ children }: PropsWithChildren) {
    return <Provider store={store}>{children}</Provider>;
  };

test('market data waits for the account, and then is asked for once in a while', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const { result } = renderHook(useFetchData, { wrapper: over(store) });
  // The login itself has something to say first.
  await new Promise((resolve) => setTimeout(resolve, 50));
  const load = async (url: string) => {
    backend.requests();
    act(() => result.current(url));
    await new Promise((resolve) => setTimeout(resolve, 50));
    return backend.requests().map(({ endpoint }) => endpoint);
  };
  expect(await load(ApiUrls.TOP_MOVERS)).toEqual([]);
  expect(await load(ApiUrls.SIMILAR_STOCKS)).toEqual([]);
  act(() => {
    store.dispatch(setAccountConfig({ features: {} }));
    store.dispatch(updateUserInfoData({ brokeragePortfolioId: '700001' }));
  });
  // What was refused before wasn't taken for an answer.
  for (const key of ['TOP_MOVERS', 'TRADE_NEWS', 'SIMILAR_STOCKS'] as const) {
    expect(await load(ApiUrls[key])).toEqual([key]);
    expect(await load(ApiUrls[key])).toEqual([]);
  }
  expect(await load(ApiUrls.UCITS_LIST)).toEqual([]);
});

test.each<[Country, boolean]>([
  [COUNTRIES.SG, true],
  [COUNTRIES.HK, false],
  [COUNTRIES.AU, false],
])('in %s, European funds and mover categories are %s', (appCountry, isOffered) => {
  const store = makeStore();
  const { UCITS_ETFS, CRYPTO_ETF, ENHANCED_STOCKS_DISCOVERABILITY } = MetaFlags;
  const features = {
    [UCITS_ETFS]: true,
    [CRYPTO_ETF]: true,
    [ENHANCED_STOCKS_DISCOVERABILITY]: true,
  };
  store.dispatch(setAccountConfig({ features }));
  const Provided = over(store);
  const { result } = renderHook(
    () => [useUcitsEnabled(), useIsMoverCategoriesEnabled(), useIsCryptoEtfEnabled()],
    {
      wrapper: function Region({ children }: PropsWithChildren) {
        const locale = { ...useLocale(), appCountry };
        return (
          <Provided>
            <LocalizationContext value={locale}>{children}</LocalizationContext>
          </Provided>
        );
      },
    },
  );
  expect(result.current).toEqual([isOffered, isOffered, true]);
});
