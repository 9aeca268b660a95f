import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { addMarketingStory } from '@/trade/baskets-stories/store/storiesSlice';

const route = () => navigationRef.getCurrentRoute();
const open = (id: string | number) => openScreen('mei', Routes.STORY, { id, type: 'MARKETING' });
const turn = () => fireEvent.press(screen.getByTestId('right_touch'));

test.each([155, '155'])('story %p is found, and closes after its last page', async (id) => {
  await open(id);
  turn();
  turn();
  expect(screen.getByRole('button', { name: 'Look at a basket' })).toBeOnTheScreen();
  turn();
  await settle();
  expect(route()?.name).not.toBe(Routes.STORY);
});

test('a story that doesn’t exist closes with an error', async () => {
  await open(999);
  expect(route()?.name).not.toBe(Routes.STORY);
  expect(await screen.findByText(/went wrong/i)).toBeOnTheScreen();
});

test('a web address opens in the web view', async () => {
  const { store } = await open(155);
  const link = 'https://www.ovra.example/pages/rebalancing';
  const stories = [{ id: 1, read: false, ctaText: 'Read on', link }];
  act(() => void store.dispatch(addMarketingStory({ id: 155, stories })));
  fireEvent.press(screen.getByRole('button', { name: 'Read on' }));
  await settle();
  expect(route()).toMatchObject({ name: Routes.OVRA_WEB_VIEW, params: { url: link } });
});

test.each([
  ['active', 1],
  ['background', 0],
] as const)('while the app is %s, a page’s time turns %d pages', async (state, turned) => {
  await open(155);
  AppState.currentState = state;
  turn();
  jest.useFakeTimers();
  fireEvent(screen.getByTestId('story_picture'), 'load', { nativeEvent: {} });
  act(() => jest.advanceTimersByTime(15_000));
  jest.useRealTimers();
  // Only the last page has a button.
  expect(screen.queryAllByTestId('cta_button')).toHaveLength(turned);
});
