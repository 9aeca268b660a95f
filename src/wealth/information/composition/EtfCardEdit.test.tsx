/*
 * Tests the editable ETF list against a real store: what is typed, when it is taken, and what a
 * deletion does to the other shares. Cart plays the page around the list, and showCart fills the
 * store with four ETFs of 25 each and returns readers of the resulting shares and edited flag. The
 * helpers find controls by their accessibility labels, so a changed label text breaks them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { getEtfEditedStatus, getEtfsList } from '@/wealth/catalogue/store/selectors';
import { setEtfsEditStatus, setSelectedEtfs } from '@/wealth/catalogue/store/slice';

import { EtfCard } from './EtfCardEdit';

const portfolioType = 'CUSTOM_DETAILS';

/**
 * Stands in the page's place: its Take button exists only while the list reports typing, and each
 * press raises the counter that asks the open row to close.
 */
function Cart() {
  const [isTyping, setTyping] = useState(false);
  const [requests, setRequests] = useState(0);
  return (
    <>
      <EtfCard
        portfolioType={portfolioType}
        setEditModeToggle={setTyping}
        setEditedValue={requests}
      />
      {isTyping && <Button title="Take" onPress={() => setRequests(requests + 1)} />}
    </>
  );
}

/**
 * The edited flag is set after the ETFs are stored; it decides whether a deletion may split the
 * shares anew.
 */
async function showCart(isEdited = false) {
  const store = makeStore();
  const etfs = ['A', 'B', 'C', 'D'].map((symbol) => ({ symbol, name: symbol, allocation: 25 }));
  store.dispatch(setSelectedEtfs({ portfolioType, etfs }));
  store.dispatch(setEtfsEditStatus({ portfolioType, status: isEdited }));
  renderScreen(store, Cart);
  await screen.findByText('Fully allocated');
  return {
    shares: () => getEtfsList(store.getState(), portfolioType).map(({ allocation }) => allocation),
    isEdited: () => getEtfEditedStatus(store.getState(), portfolioType),
  };
}

/**
 * getBy throws on more than one match, so this also checks that a single input is open.
 */
const input = () => screen.getByLabelText(/^Allocation of/);
/**
 * Without a text the input is opened and left as it was.
 */
function type(name: string, text?: string) {
  fireEvent.press(screen.getByLabelText(new RegExp(`^Change the allocation of ${name}`)));
  if (text !== undefined) fireEvent.changeText(input(), text);
}
/**
 * The button behind a row is hidden from screen readers until a swipe, so the query has to ask for
 * hidden elements.
 */
const swipeAway = (name: string) =>
  fireEvent.press(screen.getByLabelText(`Remove ${name}`, { includeHiddenElements: true }));

// Columns are the text, the share of B afterwards and the edited flag. An unchanged number, as in
// 25.0, does not count as an edit, while an emptied input keeps 25 but does.
test.each([
  [undefined, 25, false],
  ['25.0', 25, false],
  ['30', 30, true],
  ['2,5', 2.5, true],
  ['33,333', 25, false],
  ['-1x2.', 12, true],
  ['0', 0, true],
  ['', 25, true],
  ['1.2.3', 25, false],
])('typing %p leaves %p', async (text, share, isEdited) => {
  const cart = await showCart();
  type('B', text);
  fireEvent(input(), 'blur');
  expect(cart.shares()).toEqual([25, share, 25, 25]);
  expect(cart.isEdited()).toBe(isEdited);
});

test('what is typed is taken when another input opens, and when the page asks', async () => {
  const cart = await showCart();
  type('A', '10.1');
  type('C', '40.2');
  fireEvent.press(screen.getByText('Take'));
  expect(cart.shares()).toEqual([10.1, 25, 40.2, 25]);
  screen.getByText('0.3% too much');
  expect(screen.queryByText('Take')).toBeNull();
});

// Deleting A keeps the 50 typed for C beside the 25 of B and D. Deleting C drops its typed 50 with
// it.
test.each([
  ['A', [25, 50, 25]],
  ['C', [25, 25, 25]],
])('deleting %s while C is typed in gives the share to no other', async (name, shares) => {
  const cart = await showCart(true);
  type('C', '50');
  swipeAway(name);
  const take = screen.queryByText('Take');
  if (take) fireEvent.press(take);
  expect(cart.shares()).toEqual(shares);
  expect(screen.queryByText('Take')).toBeNull();
});

// 100 over three is 33.33 each, and the last takes the odd hundredth, 33.34, so that the total is
// still exactly 100.
test('shares that nobody has changed are split anew after a deletion', async () => {
  const cart = await showCart();
  fireEvent.press(screen.getByRole('button', { name: 'Remove ETFs' }));
  fireEvent.press(screen.getByRole('button', { name: 'Remove B' }));
  expect(cart.shares()).toEqual([33.33, 33.33, 33.34]);
  screen.getByText('Fully allocated');
});
