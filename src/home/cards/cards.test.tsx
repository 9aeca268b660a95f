import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Pressable } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { navigationRef } from '@/app/navigation/navigation';
import { BannerScreensEnum } from '@/constants/account';
import { GotoLinks } from '@/constants/links';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { setCommonHomepageDataLoading } from '@/home/store/slice';
import { eventRecord } from '@/platform/marketing';
import { openURL } from '@/services/openURL';
import { useFetchCrossSellBannersData } from '@/shared/banners/useFetchCrossSellBannersData';
import {
  type MarketingCardRecord,
  useMarketingCardClick,
} from '@/shared/banners/useMarketingCardClick';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { updateUserInfoData } from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { HomeCardsSection, testIDs } from './HomeCardsSection';
import { getCardProgress } from './useCardsEntrance';

jest.mock('@/services/openURL', () => ({ openURL: jest.fn() }));

const open = async (id: string) => {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  return { backend, store };
};

const card = (fields: Partial<MarketingCardRecord>): MarketingCardRecord => ({
  bannerId: 7,
  type: 'LINK',
  ...fields,
});

async function press(store: Awaited<ReturnType<typeof open>>['store'], pressed: object) {
  renderScreen(
    store,
    function Card() {
      const openCard = useMarketingCardClick();
      return <Pressable testID="card" onPress={() => openCard(card(pressed))} />;
    },
    {
      destinations: [
        Routes.STORY,
        Routes.WEBVIEW,
        Routes.OVRA_WEB_VIEW,
        OnboardingRoutes.ONBOARDING_CONTAINER,
      ],
    },
  );
  fireEvent.press(await screen.findByTestId('card'));
}

const PAGE = 'https://ovra.example/blog';

test.each([
  [{ type: 'STORY', storyType: 'PULSE' }, Routes.STORY, { id: 7, type: 'PULSE' }],
  [{ type: 'STORY', bannerId: 0, link: PAGE }, Routes.OVRA_WEB_VIEW, { url: PAGE }],
  [{ link: PAGE }, Routes.OVRA_WEB_VIEW, { url: PAGE }],
  [{ link: `${PAGE}.pdf` }, Routes.WEBVIEW, { webViewUrl: `${PAGE}.pdf`, title: 'Blog' }],
  [{}, 'ScreenInTest', undefined],
])('the card %o opens %s', async (fields, name, params) => {
  const { store } = await open('mei');
  await press(store, fields);
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params }));
});

test('links of the app go to the link service, those to elsewhere leave the app', async () => {
  const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockImplementation(() => {});
  const { store } = await open('mei');
  await press(store, { link: '/goto/Pricing' });
  expect(follow).toHaveBeenCalledWith({ url: '/goto/Pricing', isAuthPath: true, skipDelay: true });
  screen.unmount();
  await press(store, { type: 'EXTERNAL_LINK', link: PAGE });
  expect(openURL).toHaveBeenCalledWith(PAGE);
  expect(follow).toHaveBeenCalledTimes(1);
});

test('a portfolio of a product line that is not open yet starts its onboarding', async () => {
  const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockClear();
  const { backend, store } = await open('mei');
  store.dispatch(fetchUserInfoData());
  await waitFor(() => expect(store.getState().userReducer.isUserInfoDataFetched).toBe(true));
  store.dispatch(
    updateUserInfoData({
      onboardingFlowType: OnboardingFlowTypeVariants.UNIFIED,
      commonOnboardingCompleted: true,
      cashOnboardingCompleted: false,
    }),
  );
  backend.requests();
  await press(store, { link: '/dashboard/add-portfolio/choose?category=CASH' });
  expect(store.getState().userReducer.onboardingProduct).toBe(ProductEnum.CASH);
  expect(follow).not.toHaveBeenCalled();
  await waitFor(() => expect(backend.requests()[0]?.endpoint).toBe('ENABLE_EXTENSION_FLOW'));
});

test.each([
  ['mei', 1],
  ['olivia', 1],
  ['chloe', 0],
])('two components load the banners of %s with %i request', async (id, count) => {
  const { backend, store } = await open(id);
  backend.requests();
  const Banners = () => {
    useFetchCrossSellBannersData(BannerScreensEnum.CASH_MANAGEMENT_SCREEN);
    return null;
  };
  renderScreen(store, () => (
    <>
      <Banners />
      <Banners />
    </>
  ));
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  const sent = backend.requests().filter(({ endpoint }) => endpoint === 'CROSS_SELL_BANNERS');
  expect(sent).toHaveLength(count);
});

test('cards come in 50 ms apart, each within 600 ms', () => {
  expect(getCardProgress(0, 0)).toBe(0.5);
  expect(getCardProgress(200, 4)).toBe(0.5);
  expect(getCardProgress(201, 4)).toBeGreaterThan(0.5);
  expect(getCardProgress(800, 4)).toBe(1);
});

test('a strip reports each card once, and can be moved when all cards are there', async () => {
  const { store } = await open('mei');
  store.dispatch(setCommonHomepageDataLoading(false));
  const cards = [card({ link: '/a' }), card({ bannerId: 8 })];
  renderScreen(store, () => <HomeCardsSection homeCardsData={cards} vertical="plova" />);
  const [picture] = await screen.findAllByTestId(testIDs.CARD_ITEM);
  const strip = screen.getByTestId(testIDs.STRIP);
  const isMovable = () => (strip.props as { scrollEnabled: boolean }).scrollEnabled;
  expect(picture).toBeDefined();
  expect(isMovable()).toBe(false);
  await waitFor(() => expect(isMovable()).toBe(true));

  eventRecord.length = 0;
  const [{ onViewableItemsChanged }] = (
    strip.props as {
      viewabilityConfigCallbackPairs: [{ onViewableItemsChanged: (seen: object) => void }];
    }
  ).viewabilityConfigCallbackPairs;
  const seen = { viewableItems: cards.map((item) => ({ item })) };
  onViewableItemsChanged(seen);
  onViewableItemsChanged(seen);
  const logged = eventRecord.filter(({ sink }) => sink === 'primary');
  expect(logged.map(({ parameters }) => parameters)).toMatchObject([
    { Label1: 'plova', Label2: '/a', Label3: '7', Label4: 'LINK' },
    { Label1: 'plova', Label2: '8', Label3: '8', Label4: 'LINK' },
  ]);
});

test('who still has to send documents can do so where an offer would have opened', async () => {
  const { store } = await open('mei');
  store.dispatch(updateUserInfoData({ postKycFlowStatus: { showUploadDocuments: true } }));
  store.dispatch(setCommonHomepageDataLoading(false));
  const offer = card({ link: GotoLinks.addManagedPortfolio, title: 'Invest' });
  renderScreen(store, () => <HomeCardsSection homeCardsData={[offer]} vertical="plova" />, {
    destinations: [Routes.UPLOAD_IDENTITY_DASHBOARD],
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Invest' }));
  fireEvent.press(await screen.findByRole('button', { name: /^upload$/i }));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.UPLOAD_IDENTITY_DASHBOARD),
  );
});
