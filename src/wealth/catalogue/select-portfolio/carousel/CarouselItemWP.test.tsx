import { fireEvent, screen } from '@testing-library/react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { CarouselItemWP } from './CarouselItemWP';

const OWN = '/onboardingSelectPortfolio';

test.each([
  ['changes its list', `${OWN}?category=CORE&type=REIT`, [{ category: 'CORE', type: 'REIT' }], []],
  ['shows the whole list', OWN, [{}], []],
  ['leads elsewhere', '/goto/Menu', [], [{ url: '/goto/Menu', isAuthPath: true }]],
  ['has no address and does nothing', '', [], []],
])('a picture that %s', (_, appOnboardingDeeplink, params, links) => {
  const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockReturnValue();
  follow.mockClear();
  const setParams = jest.fn();
  const data = {
    id: '1',
    title: 'Core',
    appThumbnailUrl: 'https://localhost/core.svg',
    appOnboardingDeeplink,
    appPostOnboardingDeeplink: '/never',
  };
  renderScreen(makeStore(), () => <CarouselItemWP data={data} setParams={setParams} />);
  fireEvent.press(screen.getByRole('button', { name: 'Core' }));
  expect(setParams.mock.calls.flat()).toEqual(params);
  expect(follow.mock.calls.flat()).toEqual(links);
});
