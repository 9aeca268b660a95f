import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { LearnMoreCta } from './LearnMoreCta';

async function show(order: ComponentProps<typeof LearnMoreCta>) {
  const { store } = await signIn(createBackend(), 'mei');
  renderScreen(store, () => <LearnMoreCta {...order} />);
  await settle();
}

it.each([
  [{ orderType: 'LIMIT', orderSide: 'SELL' }, 'Good till cancelled', /shares in each contract/],
  [
    { orderType: 'LIMIT', orderSide: 'BUY', assetClass: 'DERIVATIVE' },
    /shares in each contract/,
    'Good till cancelled',
  ],
  [
    { orderType: 'ODD_LOT_MARKET', orderSide: 'BUY', securityType: 'BASKET' },
    /Odd lots trade/,
    /small buffer/,
  ],
] as const)('explains %j', async (order, said, unsaid) => {
  await show(order);
  fireEvent.press(screen.getByRole('button', { name: 'Learn more' }));
  await settle();
  expect(screen.getByText(said)).toBeOnTheScreen();
  expect(screen.queryByText(unsaid)).toBeNull();
});

it('offers nothing for an order without an explanation', async () => {
  await show({ orderType: 'RECURRING_MARKET_VALUE', orderSide: 'SELL' });
  expect(screen.queryByRole('button', { name: 'Learn more' })).toBeNull();
});
