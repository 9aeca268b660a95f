import { navigation } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import { getUserDetails } from '@/store/user/onboardingSelectors';

import { openStep } from './openStep';

test.each([
  ['arjun', 'taxResidency', undefined, OnboardingRoutes.TAX_INFORMATION],
  [
    'arjun',
    'investmentKnowledge',
    ProductEnum.ACTIVE_TRADING,
    OnboardingRoutes.INVESTMENT_KNOWLEDGE,
  ],
  ['liam', 'contractSigned', undefined, OnboardingRoutes.ACCEPT_CONTRACT],
] as const)('%s stands at %s with the earlier answers', async (account, step, product, route) => {
  const { store } = await openStep(account, step, { product });
  expect(navigation.getCurrentRoute()?.name).toBe(route);
  expect(getUserDetails(store.getState())?.employmentStatus).toBe('Employed');
});
