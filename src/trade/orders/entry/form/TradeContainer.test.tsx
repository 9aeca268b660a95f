import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { UserFlags } from '@/constants/flags';
import type { ParsedOrderTypeEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { useAccountData } from '@/shared/account/useAccountData';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectUserFlag } from '@/store/user/selectors';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { getOrderFormValidationSchema } from '@/trade/orders/rules/orderFormSchema';
import { createBackend } from '@backend/index';

import { OrderField } from './OrderField';
import {
  getInitialOrderValues,
  type HandleOrderConfirmation,
  type HandleSubmit,
  type OrderFormValues,
} from './orderForm';
import { TradeContainer, type TradeContainerProps } from './TradeContainer';
import { useBuyingPower } from './useBuyingPower';

const apple = { name: 'Apple', ticker: 'AAPL', country: 'US', currency: 'USD' } as const;
const basket = { ...apple, securityType: 'BASKET', isCustom: false } as const;

interface Options extends Partial<TradeContainerProps> {
  type?: ParsedOrderTypeEnum;
  fields?: readonly ('amount' | 'quantity' | 'limitPrice')[];
  prefilled?: Partial<OrderFormValues>;
  handleSubmit?: HandleSubmit;
  /** Whether each try to load the security succeeds. */
  loads?: boolean[];
}

async function openForm({
  type = 'MARKET_VALUE',
  fields = ['amount'],
  prefilled,
  handleSubmit,
  loads,
  ...props
}: Options = {}) {
  const submitted = jest.fn(handleSubmit);
  const placed = jest.fn<void, Parameters<HandleOrderConfirmation>>();
  function Order() {
    const [isLoaded, setLoaded] = useState(false);
    const validationSchema = getOrderFormValidationSchema({
      ...apple,
      strings: useActTranslations().trade_screen.trade_form_validations,
      orderSide: 'BUY',
      stockPrice: 200,
      minTradableUnitsSize: '0.0001',
      tradableBalance: useBuyingPower('US', 'USD')?.buyingPower,
      hasUserAddedFunds: true,
    });
    const load = (done: () => void) => {
      setLoaded(loads?.shift() ?? false);
      done();
    };
    return (
      <TradeContainer
        HeaderComponent={null}
        security={apple}
        orderSide="BUY"
        fetchInitialData={loads && load}
        initialDataLoaded={isLoaded}
        handleOrderConfirmation={placed}
        formConfig={{
          formInitialValues: getInitialOrderValues(type, prefilled),
          validationSchema,
          handleSubmit: submitted,
          renderFields: () =>
            fields.map((name) => <OrderField key={name} name={name} aria-label={name} />),
        }}
        {...props}
      />
    );
  }
  function WithAccount() {
    useAccountData();
    return useAppSelector(selectPortfolioId) ? <Order /> : null;
  }
  const { store } = await signIn(createBackend(), 'mei');
  renderScreen(store, WithAccount);
  await settle();
  return { store, submitted, placed };
}

async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
async function enter(...keys: number[]) {
  for (const key of keys) fireEvent.press(screen.getByRole('button', { name: String(key) }));
  await settle();
}
async function slide(times = 1) {
  const button = screen.getByRole('button', { name: 'Slide to review' });
  for (let count = 0; count < times; count += 1) fireEvent(button, 'accessibilityAction');
  await settle();
}

it('keeps an empty order, and one beyond the buying power, from the screen', async () => {
  const { submitted } = await openForm();
  await slide();
  expect(screen.getByText('Enter an amount')).toBeOnTheScreen();
  await enter(9, 9, 9, 9, 9, 9);
  await slide();
  expect(screen.getByText(/more than your buying power/)).toBeOnTheScreen();
  expect(submitted).not.toHaveBeenCalled();
});

it('says after a slide what is wrong with any field, also with one that was filled in before', async () => {
  await openForm({
    type: 'LIMIT',
    fields: ['limitPrice', 'quantity'],
    prefilled: { quantity: '5000' },
  });
  const tooMany = /^You can buy up to/;
  await slide();
  expect(screen.queryByText(tooMany)).toBeNull();
  await enter(2, 0, 0);
  expect(screen.getByText(tooMany)).toBeOnTheScreen();
});

it('takes no second slide until the first is finished', async () => {
  const { submitted } = await openForm();
  await enter(5);
  await slide(2);
  expect(submitted).toHaveBeenCalledTimes(1);
  act(() => submitted.mock.calls[0]?.[1].finishSubmit());
  await slide();
  expect(submitted).toHaveBeenCalledTimes(2);
});

it('has no form until the security is there, and tries again', async () => {
  await openForm({ loads: [false, true] });
  expect(screen.queryByText('Slide to review')).toBeNull();
  await press('Retry');
  expect(screen.getByText('Slide to review')).toBeOnTheScreen();
});

it('places a recurring buy once, on a day that fits its frequency', async () => {
  const { placed } = await openForm({
    type: 'RECURRING_MARKET_VALUE',
    handleSubmit: (_values, { finishSubmit, openRecurringConfirm }) => {
      finishSubmit();
      openRecurringConfirm();
    },
  });
  await enter(5, 0);
  await press(/^Frequency/);
  await press('Weekly', 'radio');
  await press('Friday', 'radio');
  await press('Monthly', 'radio');
  expect(screen.getByRole('radio', { name: String(new Date().getDate()) })).toBeChecked();
  await press('31', 'radio');
  await press('Done');
  await slide();
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  const frequency = { selectedType: 'Monthly', recurringTimeLine: 31 };
  expect(placed.mock.calls).toEqual([
    [expect.objectContaining({ amount: '50', frequency }), expect.any(Function)],
  ]);
});

it('offers a basket no other frequency than monthly', async () => {
  await openForm({ security: basket, isRecurringBuy: true });
  await press(/^Frequency/);
  expect(screen.getByRole('radio', { name: 'Monthly' })).toBeChecked();
  expect(screen.queryByRole('radio', { name: 'Weekly' })).toBeNull();
});

it.each([
  [apple, 'Keep my order'],
  [basket, 'Continue'],
])('asks about odd lots only once for a slide (%#)', async (security, answer) => {
  const { submitted } = await openForm({
    security,
    handleSubmit: (_values, { finishSubmit, handleOddLotSwitcher, handleOddLotConfirmation }) => {
      finishSubmit();
      if (security === apple) handleOddLotSwitcher(true);
      else handleOddLotConfirmation?.();
    },
  });
  await enter(5);
  await slide();
  await press(answer);
  await slide();
  expect(submitted.mock.calls.map(([, steps]) => Boolean(steps.handleOddLotConfirmation))).toEqual([
    true,
    false,
    true,
  ]);
});

it('goes on after the warning about a penny stock, and remembers to leave it out', async () => {
  const handleOrderProceed = jest.fn();
  const { store } = await openForm({
    handleOrderProceed,
    handleSubmit: (_values, { finishSubmit, openPennyStockConfirm }) => {
      openPennyStockConfirm();
      finishSubmit();
    },
  });
  await enter(5);
  await slide();
  await press(/Don’t show this/, 'checkbox');
  await press('Continue');
  expect(handleOrderProceed).toHaveBeenCalledTimes(1);
  expect(selectUserFlag(store.getState(), UserFlags.AT_SKIP_PENNY_ORDER_REVIEW)).toBe(true);
});

it.each([
  ['LIMIT', 'EQUITY', ['Day', 'Until cancelled']],
  ['ODD_LOT_LIMIT', 'EQUITY', ['Until cancelled']],
  ['LIMIT', 'DERIVATIVE', ['Day']],
  ['MARKET_SHARE', 'EQUITY', []],
] as const)('%s of %s can last: %j', async (type, assetClass, names) => {
  await openForm({ type, security: { ...apple, assetClass } });
  const offered = screen.queryAllByRole('radio');
  expect(offered).toEqual(names.map((name) => screen.getByRole('radio', { name })));
});

it('counts only settled cash of another currency as buying power', async () => {
  await openForm();
  await press('About your buying power');
  expect(screen.getByText('Settled and unsettled cash in USD')).toBeOnTheScreen();
  expect(screen.getByText('Settled cash in SGD')).toBeOnTheScreen();
});
