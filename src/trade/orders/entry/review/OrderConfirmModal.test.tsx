import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { UserFlags } from '@/constants/flags';
import { DERIVATIVE } from '@/constants/trade';
import { useAccountData } from '@/shared/account/useAccountData';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectUserFlag } from '@/store/user/selectors';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { getInitialOrderValues, type OrderSheetProps } from '@/trade/orders/entry/form/orderForm';
import { createBackend } from '@backend/index';

import { OrderConfirmModal } from './OrderConfirmModal';

const apple = { name: 'Apple', ticker: 'AAPL', country: 'US', currency: 'USD' } as const;
const byAmount = (amount: string) => getInitialOrderValues('MARKET_VALUE', { amount });

async function openReview(given: Partial<OrderSheetProps> = {}, backend = createBackend()) {
  const onConfirm = jest.fn();
  const onDismiss = jest.fn();
  const page = { change: (_: Partial<OrderSheetProps>) => {} };
  function Page() {
    useAccountData();
    const hasAccount = Boolean(useAppSelector(selectPortfolioId));
    const [props, setProps] = useState(given);
    useEffect(() => {
      page.change = setProps;
    }, []);
    const order = { security: apple, values: byAmount('500'), orderSide: 'BUY' } as const;
    const sheet = {
      isVisible: hasAccount,
      isRecurringBuy: false,
      showLoader: false,
      onConfirm,
      onDismiss,
    };
    return <OrderConfirmModal {...order} {...sheet} {...props} />;
  }
  const { store } = await signIn(backend, 'mei');
  renderScreen(store, Page);
  await settle();
  const change = async (props: Partial<OrderSheetProps>) => {
    act(() => page.change(props));
    await settle();
  };
  return { store, onConfirm, onDismiss, change };
}

async function confirm() {
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await settle();
}

it('confirms the values that were estimated, and remembers the wish to skip it', async () => {
  const { store, onConfirm, change } = await openReview();
  await change({ values: byAmount('5000') });
  fireEvent.press(screen.getByRole('checkbox', { name: 'Skip this review next time' }));
  await confirm();
  const [confirmed] = onConfirm.mock.calls[0];
  expect(confirmed.amount).toBe('500');
  expect(confirmed.estimatedUnits * confirmed.estimatedPrice).toBeCloseTo(500, -1);
  expect(selectUserFlag(store.getState(), UserFlags.AT_SKIP_ORDER_REVIEW)).toBe(true);
});

it('estimates anew at each opening', async () => {
  const { onConfirm, change } = await openReview();
  await change({ isVisible: false });
  await change({ values: byAmount('100') });
  await confirm();
  expect(Number(onConfirm.mock.calls[0][0].estimatedTxnValue)).toBeCloseTo(100, -1);
});

it.each([
  ['MARKET_SHARE', 400],
  ['LIMIT', 300],
] as const)('confirms a %s order with no price that has gone', async (type, expected) => {
  const backend = createBackend();
  const values = getInitialOrderValues(type, { quantity: '10', limitPrice: '300' });
  const at = (currentPrice: number) => {
    backend.prices.set('AAPL:US', currentPrice);
    return { security: { ...apple, currentPrice }, values };
  };
  const { onConfirm, change } = await openReview(at(300), backend);
  const answer = backend.faults.hold('FETCH_ORDER_ESTIMATE');
  await change(at(302));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  await change(at(400));
  if (type === 'MARKET_SHARE') {
    await confirm();
    expect(onConfirm).not.toHaveBeenCalled();
    answer();
    await settle();
  }
  await confirm();
  expect(Number(onConfirm.mock.lastCall?.[0].estimatedPrice)).toBeCloseTo(expected, -1);
});

it.each([
  [0.05, 0.06, 0.1],
  [3, 3.2, 3.5],
])('an option at %s can be confirmed while its price flutters', async (from, near, far) => {
  const put = { ...apple, ticker: 'AAPL260320P00250000', assetClass: DERIVATIVE } as const;
  const at = (currentPrice: number) => ({
    security: { ...put, currentPrice },
    values: getInitialOrderValues('MARKET_SHARE', { quantity: '2' }),
  });
  const backend = createBackend();
  const { change } = await openReview(at(from), backend);
  backend.faults.hold('FETCH_ORDER_ESTIMATE');
  await change(at(near));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  await change(at(far));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
});

it('lists the fees of others in their order, under their sum', async () => {
  await openReview({
    security: {
      name: 'Tencent',
      ticker: '0700',
      country: 'HK',
      currency: 'HKD',
      currentPrice: 400,
    },
    values: getInitialOrderValues('LIMIT', { quantity: '100', limitPrice: '300' }),
  });
  const [first, second] = screen.getAllByTestId('other_fees_key');
  expect(first).toHaveTextContent('Stamp duty');
  expect(second).toHaveTextContent('HKEX fees');
  expect(screen.getByTestId('clearing_fee_value')).toHaveTextContent('HK$33.00');
  expect(screen.getByTestId('trading_fee_value')).toHaveTextContent('HK$15.00');
  expect(screen.getByText('Your limit price is far from the market price.')).toBeOnTheScreen();
});

it('closes with the server’s message when there is no estimate, and confirms nothing', async () => {
  const backend = createBackend();
  backend.faults.next('FETCH_ORDER_ESTIMATE', { status: 400, message: 'Trading is halted' });
  const { store, onConfirm, onDismiss } = await openReview({}, backend);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(store.getState().uiReducer.actErrorBanner.message).toBe('Trading is halted');
  await confirm();
  expect(onConfirm).not.toHaveBeenCalled();
});
