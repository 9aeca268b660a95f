import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { fetchGuideData } from '@/content/store/thunks';
import { setDidDeepLinkOpenApp } from '@/store/ui/slice';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { type Backend, createBackend } from '@backend/index';

import { ArticleTextPage } from './ArticleTextPage';
import { MagazineArticlePage } from './MagazineArticlePage';
import { MarketCommentaryArticle } from './MarketCommentaryArticle';
import { MarketingBannerScreen } from './MarketingBannerScreen';

const guide = { id: 101, guideId: 1 };
const destinations = [Routes.CATEGORY_DETAILS, Routes.WEBVIEW];

/** The marks that the server has got since the last call. */
const marks = (backend: Backend) =>
  backend.requests().filter(({ endpoint }) => endpoint === 'CONTENT_ITEM_STATUS').length;

function scrollTo(y: number) {
  const [page] = screen.UNSAFE_getAllByType(ScrollView);
  if (!page) throw new Error('There is no page to scroll');
  fireEvent.scroll(page, {
    nativeEvent: {
      layoutMeasurement: { height: 600 },
      contentSize: { height: 2_000 },
      contentOffset: { y },
    },
  });
}

async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}

afterEach(() => jest.useRealTimers());

test('an article counts as begun after a second, and as read once at its end', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(fetchGuideData(1));
  await waitFor(() => expect(store.getState().educationReducer.guideData[1]).toBeDefined());
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  renderScreen(store, ArticleTextPage, { params: guide, destinations });
  await settle();
  expect(screen.getByText('What you own when you own a portfolio')).toBeOnTheScreen();
  expect(screen.getByText('How much cash to keep aside')).toBeOnTheScreen();
  backend.requests();
  await pass(900);
  expect(marks(backend)).toBe(0);
  await pass(200);
  expect(marks(backend)).toBe(1);

  scrollTo(1_100);
  expect(marks(backend)).toBe(0);
  scrollTo(1_250);
  scrollTo(1_400);
  await settle();
  expect(marks(backend)).toBe(1);
});

test('behind an article that a link has opened stands its guide', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  store.dispatch(setDidDeepLinkOpenApp(true));
  renderScreen(store, ArticleTextPage, { destinations });
  act(() => navigationRef.dispatch(StackActions.push('ScreenInTest', guide)));
  await screen.findByText('What you own when you own a portfolio');
  act(() => navigationRef.goBack());
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.CATEGORY_DETAILS,
      params: { id: 1 },
    }),
  );
});

test('a failed article can be asked for again', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  backend.faults.next('CONTENT_COMMENTARY_ARTICLE', { status: 500 });
  renderScreen(store, MarketCommentaryArticle, { params: { id: 602 } });
  await screen.findByText('Oops! We were unable to process your request');
  fireEvent.press(screen.getByText('Try Again'));
  expect(await screen.findByText('Why markets take turns')).toBeOnTheScreen();
});

test('what the magazine can’t show in the app opens on its site', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  const params = { slug: 'saving-as-a-couple' };
  renderScreen(store, MagazineArticlePage, { params, destinations });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.WEBVIEW));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    webViewUrl: expect.stringMatching(
      /\/pages\/magazine\/saving-as-a-couple\?region=sg&language=en&app_client_version=[^&]+&app_client_type=IOS$/,
    ),
  });
});

test('a banner that nobody knows goes away and leaves the screen over it', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  renderScreen(store, MarketingBannerScreen, { destinations });
  act(() => {
    navigationRef.dispatch(StackActions.push('ScreenInTest', { bannerId: 'none' }));
    navigationRef.dispatch(StackActions.push(Routes.WEBVIEW));
  });
  await waitFor(() => expect(navigationRef.getRootState()?.routes).toHaveLength(2));
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.WEBVIEW);
});

test.each([Routes.INSIGHTS_DETAILS, Routes.ADVICE_DETAILS] as const)(
  'a link to a video that is gone ends at %s with a way back',
  async (name) => {
    await openScreen('mei', name, { id: '999' });
    expect(await screen.findByText('Page not found')).toBeOnTheScreen();
  },
);
