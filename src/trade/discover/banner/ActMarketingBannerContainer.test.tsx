import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { ActMarketingBannerContainer } from './ActMarketingBannerContainer';

const PAGE = 'https://www.ovra.example/offer';
const open = (link?: string, imageUrl: string | undefined = 'https://www.ovra.example/offer.svg') =>
  renderScreen(
    makeStore(),
    () => <ActMarketingBannerContainer title="Offer" link={link} imageUrl={imageUrl} />,
    { destinations: [Routes.OVRA_WEB_VIEW] },
  );
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Offer' }));

test('a page opens inside the app', async () => {
  open(PAGE);
  press();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ url: PAGE }));
});

test.each(['/goto/ActDiscover', 'http://www.ovra.example/offer'])(
  'anything else is a link of the app: %s',
  (url) => {
    const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockImplementation(() => {});
    open(url);
    press();
    expect(follow).toHaveBeenCalledWith({ url, isAuthPath: true, skipDelay: true });
    follow.mockRestore();
  },
);

test('without a link or a picture there is no banner', () => {
  open();
  expect(screen.queryByRole('button')).toBeNull();
  screen.unmount();
  open(PAGE, '');
  expect(screen.queryByRole('button')).toBeNull();
});
