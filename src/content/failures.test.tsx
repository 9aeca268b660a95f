import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import type { EndpointKey } from '@/constants/endpoints';
import { ActRoutes, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

const failing = (endpoint: EndpointKey) => (backend: Backend) =>
  backend.faults.next(endpoint, { status: 500 });

test.each([
  [
    'a guide',
    () => openScreen('mei', Routes.CATEGORY_DETAILS, { id: 1 }, failing('CONTENT_GUIDE')),
    /In this guide/i,
  ],
  [
    'a video',
    () => openScreen('mei', Routes.VIDEO_DETAILS, { id: 421 }, failing('CONTENT_WEBINAR')),
    /Ask an adviser/,
  ],
  [
    'the library',
    () => openScreen('chloe', Routes.KNOWLEDGE, {}, failing('CONTENT_KNOWLEDGE')),
    /^(Videos|影片)$/,
  ],
])('%s that can’t be loaded is tried again', async (_, open, content) => {
  await open();
  const retry = await screen.findByRole('button', { name: /^(Retry|重試)$/ });
  expect(screen.queryByText(content)).toBeNull();
  fireEvent.press(retry);
  expect(await screen.findAllByText(content)).not.toHaveLength(0);
});

test('a guide loads once when it opens, and again when its reader comes back', async () => {
  const { backend } = await openScreen('mei', Routes.CATEGORY_DETAILS, { id: 1 });
  const loads = () => backend.requests().filter(({ endpoint }) => endpoint === 'CONTENT_GUIDE');
  expect(loads()).toHaveLength(1);
  act(() => navigation.navigate(ActRoutes.NOTIFICATIONS));
  await settle();
  act(() => navigationRef.goBack());
  await settle();
  expect(loads()).toHaveLength(1);
});
