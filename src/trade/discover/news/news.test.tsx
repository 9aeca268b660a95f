import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';

import { handleDeepLink } from '@/app/links/linkSources';
import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { eventRecord } from '@/platform/marketing';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { fetchStockNewsData } from '@/trade/discover/store/newsThunks';
import { NewsListSectionTestIds } from '@/trade/security/testIds';

import { getArticleLink } from './getArticleLink';
import { newsDetailsHeaderTestIds, newsTestIds } from './testIds';

const ERROR = 'We couldn’t load this article.';

async function press(element: Parameters<typeof fireEvent.press>[0] | undefined) {
  if (!element) throw new Error('Nothing to press');
  fireEvent.press(element);
  await settle();
}
const button = (name: RegExp) => screen.getByRole('button', { name });
const title = (): string => screen.getByTestId(newsDetailsHeaderTestIds.TITLE).props.children;
const stories = () => screen.getAllByTestId(NewsListSectionTestIds.NEWS_CARD);

it('opens on the tab that was asked for, and loads again after a failure', async () => {
  const { backend } = await openScreen(
    'mei',
    ActRoutes.NEWS,
    { routeKey: 'watchlistMarketNews' },
    ({ faults }) => faults.next('NEWS_PAGE', { status: 500, times: Infinity }),
  );
  expect(screen.getByRole('tab', { name: 'Your holdings' })).toBeSelected();
  expect(screen.queryByText('No news yet')).toBeNull();
  backend.faults.clear();
  await press(button(/^retry$/i));
  await press(screen.getByTestId(`${newsTestIds.NEWS_ITEM_TITLE}0`));
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.NEWS_DETAILS);
  expect(title()).not.toBe('');
});

it('finds an article by its bare id with one request, and comes back to it from another story', async () => {
  const { backend } = await openScreen('mei', ActRoutes.NEWS_DETAILS, {
    articleUrl: 'chip-demand',
  });
  expect(backend.requests().filter(({ endpoint }) => endpoint === 'NEWS_DETAIL')).toHaveLength(1);
  const first = title();
  expect(stories()).toHaveLength(3);
  await press(stories()[1]);
  expect(title()).not.toBe(first);
  expect(eventRecord.findLast(({ name }) => name === 'news_button_clicks')).toMatchObject({
    parameters: { Label2: 'Homepage', Label3: 1 },
  });
  await press(button(/^back$/i));
  expect(title()).toBe(first);
});

it('shows the error above an article that it has already, until a retry works', async () => {
  const params = { articleUrl: 'article:archive/chip-demand' };
  const { backend, store } = await openScreen('mei', ActRoutes.NEWS_DETAILS, params);
  backend.faults.next('NEWS_DETAIL', { answer: 'none' });
  const { dispatch } = store;
  act(() => navigation.navigateToScreen({ dispatch, screen: ActRoutes.NEWS_DETAILS, params }));
  await settle();
  expect(screen.getByText(ERROR)).toBeOnTheScreen();
  expect(title()).not.toBe('');
  // Not every article names its publisher.
  backend.faults.next('NEWS_DETAIL', { body: { title: 'Chips', PublicationDate: '2026-03-05' } });
  await press(button(/^retry$/i));
  expect(screen.queryByText(ERROR)).toBeNull();
  expect(title()).toBe('Chips');
});

it('shares the title with the link of the customer’s region', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await openScreen('olivia', ActRoutes.NEWS_DETAILS, { articleUrl: 'chip-demand' });
  await press(button(/^share$/i));
  const [heading, link = ''] = share.mock.lastCall?.[0].message?.split('\n\n') ?? [];
  expect(heading).toBe(title());
  expect(new URL(link).pathname).toBe('/gotoau');
  expect(new URL(link).searchParams.get('screenData')).toBe(
    '/ActNewsDetails?articleUrl=article%3Aarchive%2Fchip-demand&stockId=&isLoginRequired=true&isAt=true',
  );
});

it('opens a shared link with its identifier whole, and says so when the article is missing', async () => {
  await openScreen('mei', ActRoutes.NEWS, {});
  const articleUrl = 'article:archive/q&a?part=1#top';
  act(() => handleDeepLink(getArticleLink('sg', articleUrl, 'AAPL:US')));
  await waitFor(() => expect(screen.getByText(ERROR)).toBeOnTheScreen());
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ articleUrl, stockId: 'AAPL:US' });
  expect(screen.queryByRole('button', { name: /^share$/i })).toBeNull();
});

it('lists all news of a security', async () => {
  const { store } = await openScreen('mei', ActRoutes.RELATED_NEWS, { stockId: 'AAPL:US' });
  store.dispatch(fetchStockNewsData('AAPL:US'));
  await settle();
  expect(stories()).toHaveLength(5);
});
