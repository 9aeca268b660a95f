import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectShowFirstPortfolioLive } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

const VIDEO = 'Video: what happens to your money now';

const route = () => navigationRef.getCurrentRoute();
const video = () => screen.root.findByProps({ label: VIDEO });
async function wait(time: number) {
  await act(() => jest.advanceTimersByTimeAsync(time));
  await settle();
}
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}
async function openHome(prepare?: (backend: Backend) => void) {
  const app = await openScreen('siti', Routes.MP_HOME_TAB, undefined, (backend) => {
    backend.situation('first portfolio live', 'siti');
    prepare?.(backend);
  });
  await wait(1000);
  return app;
}

beforeEach(() => void jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => void jest.useRealTimers());

test('opens from the managed home, plays without sound and leads to the portfolio', async () => {
  const { backend } = await openHome();
  expect(screen.getByText(/^US\$14,000\.00 is now invested in “First flat”/)).toBeTruthy();
  await wait(500);
  await wait(4000);
  expect(video().props).toMatchObject({ isPlaying: true, isMuted: true });
  await press('Turn sound on');
  expect(video().props.isMuted).toBe(false);

  await press('View portfolio');
  expect(route()).toMatchObject({
    name: Routes.ACTIVE_PORTFOLIO,
    params: { portfolioId: 100_311 },
  });
  expect(backend.customer('siti').showFirstPortfolioLive).toBe(false);
});

test('goes on without its video, and stays closed when the server doesn’t hear of it', async () => {
  const { store } = await openHome((backend) =>
    backend.faults.next('FIRST_LIVE_PORTFOLIO_VIDEO_STATUS', { status: 500 }),
  );
  await wait(500);
  await wait(4000);
  fireEvent(video(), 'error');
  expect(screen.queryByRole('button', { name: 'Pause' })).toBeNull();

  await press('Close');
  await wait(2000);
  expect(route()?.name).not.toBe(Routes.FIRST_PORTFOLIO_LIVE);
  expect(selectShowFirstPortfolioLive(store.getState())).toBe(false);
});

test('in Hong Kong it opens from the list of managed portfolios', async () => {
  await openScreen('chloe', Routes.DASHBOARD, undefined, (backend) => {
    backend.situation('first portfolio live', 'chloe');
    // On a later day the phone would first tell her that a term ends.
    jest.setSystemTime(backend.clock.now());
  });
  await wait(1000);
  expect(route()?.name).not.toBe(Routes.FIRST_PORTFOLIO_LIVE);
  act(() => navigation.navigate(Routes.PORTFOLIO_CARDS, { type: 'investments' }));
  await settle();
  await wait(1000);
  expect(route()?.name).toBe(Routes.FIRST_PORTFOLIO_LIVE);
});

test.each(['new contract', 'documents overdue'])('waits behind the pop-up of %s', async (name) => {
  await openHome((backend) => backend.situation(name, 'siti'));
  await wait(2000);
  await wait(2000);
  expect(route()?.name).not.toBe(Routes.FIRST_PORTFOLIO_LIVE);
});
