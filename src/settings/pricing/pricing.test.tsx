import { fireEvent, screen } from '@testing-library/react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { Routes } from '@/constants/routes';
import { formatAmountValue } from '@/localisation/amounts';
import { openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { whileAway } from '@/testing/whileAway';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { testIDs as promoIds } from './combined/PricingPromo';
import { testIds } from './trade/RemainingFreeTradesView';
import { RenderListItem } from './trade/RenderListItem';

test('one price list for all product lines, also after a failed start', async () => {
  const { backend } = await openScreen('mei', Routes.PRICING, {}, ({ clock, faults }) => {
    clock.set('2026-03-04T17:00Z');
    faults.next('COMMON_PRICING', { status: 500 });
  });
  expect(screen.queryByText('Gold pricing')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await settle();
  expect(screen.getByText('Gold pricing')).toBeOnTheScreen();
  const { topCardData } = (await (await logIn(backend, 'mei'))('COMMON_PRICING')).body;
  const worth = formatAmountValue(topCardData.netWorth.value).replace('.', ' .');
  const page = tellPage();
  for (const text of [
    // Past midnight in Singapore
    `As of 5 Mar 2026 Net worth S$ ${worth}`,
    'Next tier: Platinum from S$500,000',
    'Hong Kong 0.05% at least HK$12',
    'Options US$0.60 for each contract',
    'Currency conversion 0.1%',
    'Management fee 0.4% a year',
  ])
    expect(page).toContain(text);
  for (const name of ['Brokerage', 'Managed Portfolios', 'Cash Management'])
    expect(screen.getByRole('heading', { name })).toBeOnTheScreen();

  const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockReturnValue();
  for (const text of screen.getAllByTestId(promoIds.TITLE)) fireEvent.press(text);
  // The other one has no link.
  expect(follow).toHaveBeenCalledTimes(1);
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ skipDelay: true }));
});

test('the partner’s clients see what trading costs, also before they have an account for it', async () => {
  await openScreen('siti', Routes.PRICING, {}, (backend) =>
    backend.situation('partner client', 'siti'),
  );
  expect(screen.getByText('United States')).toBeOnTheScreen();
  expect(tellPage()).toMatch(/Options: US\$ ?0\.60 for each contract .* conversion: 0\.1%/);
  expect(screen.queryByTestId(testIds.CONTAINER)).toBeNull();
  expect(screen.queryByText('Active')).toBeNull();
});

test.each([
  ['free trades used up', [0]],
  ['100 free trades', [100]],
  ['no free trades', []],
])('with %s the badge says %j, also to who comes back', async (situation, counts) => {
  const { backend } = await openScreen('olivia', Routes.PRICING, {});
  await whileAway(() => backend.situation(situation, 'olivia'));
  expect(screen.getByText('United States')).toBeOnTheScreen();
  expect(screen.queryAllByTestId(testIds.COUNT).map(({ props }) => props.children)).toEqual(counts);
  expect(screen.queryAllByText('Next top-up on 1st Apr 2026')).toHaveLength(counts.length);
});

test.each([
  ['an unknown type', { type: 'BANNER', text: 'New' }, ['New', 'Active', 'Until 31st Dec 2026']],
  ['no text', { type: 'HEADER', text: '' }, []],
])('the head of a promotion with %s', async (_, promoField, texts) => {
  const { store } = await signIn(createBackend(), 'olivia');
  const head = { promoField, index: 0, kycCompleted: true, isActive: true, expiry: '2026-12-31' };
  renderScreen(store, () => <RenderListItem {...head} />);
  // The first test of a file waits for the texts.
  await settle();
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test('a failure leaves the way to the answers, and another try', async () => {
  await openScreen('olivia', Routes.PRICING, {}, (backend) =>
    backend.faults.next('FETCH_COMMISSION_DATA', {
      status: 500,
      message: 'No prices today',
    }),
  );
  expect(screen.getByText('No prices today')).toBeOnTheScreen();
  expect(screen.getByText('Questions about pricing?')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getByText('United States')).toBeOnTheScreen();
});
