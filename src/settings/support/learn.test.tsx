import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { APP_BASE_URL } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import type { WebPageProps } from '@/platform/WebPage.types';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const page = () => screen.UNSAFE_getAllByType('WebView' as never).at(-1)?.props as WebPageProps;

test('on an iPhone a followed link opens a page of its own, with the app’s parameters once', async () => {
  await openScreen('mei', ActRoutes.LEARN);
  const address = page().source.uri ?? '';
  expect(address).toMatch(/\/learn\?.*&app_client_version=[^&]+&app_client_type=IOS$/);

  const url = `${APP_BASE_URL}/pages/first-investment#start`;
  const state = { url, title: '', canGoBack: false, loading: true, navigationType: 'click' };
  act(() => page().onNavigationStateChange?.(state));
  await settle();
  expect(navigationRef.getRootState()?.routes.at(-2)?.name).toBe(ActRoutes.LEARN);
  expect(page().source.uri).toMatch(/first-investment\?[^?]*app_client_type=IOS#start$/);
});
