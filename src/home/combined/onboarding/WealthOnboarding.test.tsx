import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { updateUserInfoData } from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { WealthOnboarding } from './WealthOnboarding';

const { DEFAULT, UNIFIED } = OnboardingFlowTypeVariants;

test.each([
  ['has begun with the brokerage only', DEFAULT, true, ['CREATE_WEALTH_USER', 'SWITCH_PRODUCT']],
  ['has begun nothing', DEFAULT, false, ['SWITCH_PRODUCT']],
  ['opens all products together', UNIFIED, true, []],
])('who %s', async (_, onboardingFlowType, isAtOnboardingStarted, requests) => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'arjun');
  store.dispatch(fetchUserInfoData());
  await waitFor(() => expect(store.getState().userReducer.isUserInfoDataFetched).toBe(true));
  store.dispatch(updateUserInfoData({ onboardingFlowType, isAtOnboardingStarted }));
  renderScreen(store, () => <WealthOnboarding productType={ProductEnum.MANAGED} />, {
    destinations: [Routes.DASHBOARD, OnboardingRoutes.ONBOARDING_CONTAINER],
  });
  backend.requests();
  fireEvent.press(await screen.findByRole('button', { name: 'Complete now' }));
  await settle();
  const sent = backend.requests().map(({ endpoint }) => endpoint);
  expect(sent.filter((name) => name === 'CREATE_WEALTH_USER' || name === 'SWITCH_PRODUCT')).toEqual(
    requests,
  );
  expect(sent.includes('ACCOUNT_KYC_DETAILS')).toBe(requests.length > 0);
});
