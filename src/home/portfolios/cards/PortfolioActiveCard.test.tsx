import { Routes } from '@/constants/routes';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { getPortfolios } from '@/store/portfolio/selectors';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { selectPortfoliosHistNavs } from '@/store/user/selectors';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { whileAway } from '@/testing/whileAway';
import { createBackend } from '@backend/index';

import { PortfolioActiveCard } from './PortfolioActiveCard';

test('the line on a card goes on to the day on which it is seen again', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  store.dispatch(fetchAccountPortfolios());
  await settle();
  const item = getPortfolios(store.getState()).find(
    ({ status }) => status === PortfolioStatusEnum.ACTIVE,
  );
  if (!item) throw new Error('Mei has no active portfolio.');
  const countDays = () => selectPortfoliosHistNavs(store.getState())[item.id]?.length ?? 0;
  renderScreen(store, () => <PortfolioActiveCard wasSeen item={item} />, {
    destinations: [Routes.FAQ],
  });
  await settle();
  const days = countDays();
  expect(days).toBeGreaterThan(0);

  const now = Date.now;
  await whileAway(() => {
    backend.clock.advance('3 days');
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 3 * 24 * 60 * 60_000);
  });
  expect(countDays()).toBeGreaterThan(days);
});
