import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { EXPERIMENT_KEYS } from '@/constants/flags';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { AB_TEST_VALUES } from '@/constants/storageKeys';
import { remoteConfig } from '@/platform/remoteConfig';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { makeStore } from '@/store/makeStore';

import { FeatureToggleClient, FeatureToggleWrapper } from './FeatureToggleWrapper';
import { RemoteConfigProvider } from './RemoteConfigProvider';
import { useFeatureToggle } from './useFeatureToggle';
import { useGetExperimentFlags } from './useGetExperimentFlags';

const { REITS, CASH } = PORTFOLIO_TYPES;
const { KYC_LATER_ENHANCED, SKIP_KYC_EXPERIMENT, TRADE_BANNER_SEGMENT } = EXPERIMENT_KEYS;

test('features of the region', () => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <FeatureToggleWrapper provider={FeatureToggleClient}>{children}</FeatureToggleWrapper>
  );
  const { isEnabled } = renderHook(useFeatureToggle, { wrapper }).result.current;
  expect(isEnabled('isSocialSignInEnabled')).toBe(true);
  expect(isEnabled('showBSBCodeField')).toBe(false);
  expect(isEnabled(`${REITS}.supportsDividendPayout`)).toBe(true);
  expect(isEnabled(`${CASH}.isInvestmentPortfolio`)).toBe(false);
  expect(isEnabled(REITS)).toMatchObject({ supportsDividendPayout: true });
  expect(isEnabled('')).toBe(false);

  const outside = renderHook(useFeatureToggle).result.current;
  expect(outside.isEnabled('isSocialSignInEnabled')).toBe(false);
});

test('an experiment’s value: the developer’s, else the remote one, else the default', async () => {
  remoteConfig.remote = {
    [KYC_LATER_ENHANCED]: 'active',
    [SKIP_KYC_EXPERIMENT]: '',
    [TRADE_BANNER_SEGMENT]: 'gold',
  };
  const store = makeStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <FeatureToggleWrapper provider={FeatureToggleClient}>
        <RemoteConfigProvider>{children}</RemoteConfigProvider>
      </FeatureToggleWrapper>
    </Provider>
  );
  const { result, rerender } = renderHook(
    () => useGetExperimentFlags(KYC_LATER_ENHANCED, SKIP_KYC_EXPERIMENT),
    { wrapper },
  );
  expect(result.current.kyc_later_enhanced).toBe('inactive');
  await waitFor(() => expect(result.current.kyc_later_enhanced).toBe('active'));
  expect(result.current.skip_kyc_experiment).toBe('control');
  expect(store.getState().atUserReducer.tradeBannerSegment).toBe('gold');

  keyValueStorage.setJSON(AB_TEST_VALUES, { [KYC_LATER_ENHANCED]: 'mine' });
  rerender({});
  expect(result.current.kyc_later_enhanced).toBe('mine');
});
