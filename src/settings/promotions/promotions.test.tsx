/*
 * Drives the redeem, referral and history screens through the rendered interface, against a
 * backend that the tests can seed and disturb. A test opens a route as one customer, with optional
 * route parameters and an optional callback that gets the backend to set promos or faults. It then
 * types, presses and reads what stands on the screen. Most presses go through a helper that
 * settles afterwards, while requests that have to stay open are started with a plain press event.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';

/**
 * getByRole throws on no match and on more than one, so this lookup also asserts that exactly one
 * such button is there. The patterns are anchored at the start only, because a card's name goes on
 * after its code.
 */
const button = (name: RegExp) => screen.getByRole('button', { name });
/**
 * The wait belongs to the helper, so the expectations after it read the screen as it is once the
 * press has taken effect.
 */
async function press(name: RegExp) {
  fireEvent.press(button(name));
  await settle();
}
/**
 * changeText hands over the whole new text. A second call therefore replaces the first code and
 * doesn't add to it.
 */
const type = (code: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Enter your code'), code);

test('a redeemed code stands in the list at once, and can’t be applied again', async () => {
  const { backend } = await openScreen('mei', Routes.REDEEM);
  expect(button(/^Apply/)).toBeDisabled();
  // The spaces and the lower case are part of the test: the card is looked up below as WELCOME.
  type(' welcome ');
  await press(/^Apply/);
  expect(screen.getByRole('img', { name: 'Code applied' })).toBeOnTheScreen();
  expect(screen.getByText(/^You get SGD 20 in your portfolio once/)).toBeOnTheScreen();
  await press(/^WELCOME/);
  expect(screen.getByText('Welcome bonus')).toBeOnTheScreen();
  expect(screen.getByText('Under review')).toBeOnTheScreen();
  await press(/^Close/);

  type('WELCOME');
  await press(/^Apply/);
  expect(screen.getByText('You have already applied this code.')).toBeOnTheScreen();
  // The second attempt must not leave a second record behind, whatever the message says.
  expect(backend.customer('mei').promos).toHaveLength(1);
});

// The slash and the percent sign have a meaning of their own in a URL. Unescaped, "A/B" would
// become two path segments and "50%" a broken escape, so the refusal for an unknown code shows
// that both reach the server as codes.
test.each([
  ['USED', /already been used/],
  ['A/B', /don’t know this code/],
  ['50%', /don’t know this code/],
])('"%s" gets the server’s refusal, until another code is typed', async (code, refusal) => {
  await openScreen('mei', Routes.REFERRALS, { promo: code });
  await press(/^Add/);
  expect(screen.getByText(refusal)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('Enter code'), 'PARTNER');
  // The change of text alone has to remove the refusal, before anything is sent again.
  expect(screen.queryByText(refusal)).toBeNull();
  await press(/^Add/);
  await press(/^View history/);
  expect(button(/^PARTNER/)).toBeOnTheScreen();
});

test('the code of a link whose answer was lost is looked up in the history', async () => {
  // The code comes from the route parameter, so nothing is typed. The fault lets the next request
  // to apply a code go without an answer, and the card can then only come from a history that was
  // asked for afterwards.
  await openScreen('mei', Routes.REDEEM, { promo: 'WELCOME' }, (backend) =>
    backend.faults.next('ADDPROMO_URL', { answer: 'lost' }),
  );
  await press(/^Apply/);
  expect(screen.getByText(/couldn’t tell whether/)).toBeOnTheScreen();
  expect(button(/^WELCOME/)).toBeOnTheScreen();
});

test('a history from before a code, which arrives after the new one, doesn’t take it away', async () => {
  // The history that the screen asks for on opening is held up for a second and then comes back
  // without any promos, as if it had been read before the code was applied.
  await openScreen('mei', Routes.REDEEM, undefined, (backend) =>
    backend.faults.next('PROMO_HISTORY', { delay: 1000, body: {} }),
  );
  type('WELCOME');
  await press(/^Apply/);
  expect(button(/^WELCOME/)).toBeOnTheScreen();
  // 1200 ms is longer than the delay of 1000 ms, so the stale history has arrived by the second
  // look at the card. Inside act, the updates that it causes are rendered before the expectation
  // runs.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(button(/^WELCOME/)).toBeOnTheScreen();
});

test('a code that is underway is followed again after the screen was left', async () => {
  const { backend } = await openScreen('mei', Routes.REDEEM);
  // The request stays unanswered until answer() is called. That leaves time to go back, open the
  // screen again and apply the same code a second time.
  const answer = backend.faults.hold('ADDPROMO_URL');
  type('WELCOME');
  fireEvent.press(button(/^Apply/));
  act(() => navigationRef.goBack());
  act(() => navigation.navigate(Routes.REDEEM));
  type('WELCOME');
  fireEvent.press(button(/^Apply/));
  answer();
  // The answer is released once, and the screen that was opened second has to show the tick.
  await screen.findByRole('img', { name: 'Code applied' });
});

test('each reward shows its state, but a partner’s code opens nothing', async () => {
  const appliedDate = '2026-03-02T03:00:00Z';
  await openScreen('mei', Routes.REDEEM, undefined, (backend) => {
    backend.customer('mei').promos = [
      { code: 'SUMMER', appliedDate, states: ['ACTIVE', 'UNDER_REVIEW'] },
      { code: 'PARTNER', appliedDate, states: ['ACTIVE'] },
      { code: 'NEWYEAR', appliedDate, states: ['EXPIRED', 'INELIGIBLE'] },
      { code: 'WELCOME', appliedDate, states: ['CREDITED'] },
    ];
  });
  expect(button(/^PARTNER/)).toBeDisabled();
  const states: string[] = [];
  const sheets: string[] = [];
  // The codes follow the order of the labels in the filter below. SUMMER adds two labels, NEWYEAR
  // two and WELCOME one, which makes the five in the expectation.
  for (const code of [/^SUMMER/, /^NEWYEAR/, /^WELCOME/]) {
    await press(code);
    // The search is limited to the sheet, so that texts elsewhere on the page can't count as a
    // state.
    const sheet = within(screen.getByLabelText('Status'));
    sheets.push(tellPage());
    states.push(
      ...['Active', 'Under review', 'Expired', 'Ineligible', 'Credited'].filter((state) =>
        sheet.queryByText(state),
      ),
    );
    await press(/^Close/);
  }
  expect(states).toEqual(['Active', 'Under review', 'Expired', 'Ineligible', 'Credited']);
  // 90 days after the code was applied
  expect(sheets[0]).toContain('Expiry: 31 May 2026');
});

/**
 * 23:30 UTC on 5 March is already 6 March in Hong Kong and in Sydney. A date that was formatted in
 * UTC would read 05 Mar and fail the tests that use this promo.
 */
const withPromo =
  (id: string): Prepare =>
  (backend) => {
    backend.customer(id).promos = [
      { code: 'SUMMER', appliedDate: '2024-03-05T23:30:00Z', states: ['ACTIVE', 'CREDITED'] },
    ];
  };

test('Hong Kong has a line for each reward, with its meaning in plain text', async () => {
  await openScreen('yuki', Routes.REFERRAL_HISTORY, undefined, withPromo('yuki'));
  expect(screen.getAllByText('SUMMER')).toHaveLength(2);
  // Half past seven in the morning there.
  expect(screen.getAllByText('06 Mar 2024')).toHaveLength(2);
  // The second row belongs to the second state, CREDITED, whose meaning is expected below. Without
  // such a row the press goes to the root, and that expectation fails.
  fireEvent.press(screen.getAllByRole('button', { name: /SUMMER/ })[1] ?? screen.root);
  await settle();
  expect(screen.getByText('We’ve added this reward to your account.')).toBeOnTheScreen();
});

test('the brokerage’s history leads to the redemption of a code', async () => {
  await openScreen('olivia', ActRoutes.REFERRAL_HISTORY, undefined, withPromo('olivia'));
  fireEvent.press(screen.getAllByRole('button', { name: /SUMMER/ })[0] ?? screen.root);
  await settle();
  // 90 days after the day that it was applied on in Sydney
  expect(screen.getByText('Expiry:', { exact: false })).toHaveTextContent('Expiry: 4 Jun 2024');
  await press(/^Redeem a code/);
  expect(screen.getByText('Have a code?')).toBeOnTheScreen();
  expect(screen.getByText('06 Mar 2024')).toBeOnTheScreen();
});

// Only the next history request fails, so the retry gets the customer's real history.
test('a history that can’t be loaded doesn’t read as empty', async () => {
  await openScreen('victor', Routes.REFERRAL_HISTORY, undefined, (backend) =>
    backend.faults.next('PROMO_HISTORY', { status: 500 }),
  );
  expect(screen.queryByText(/No referral/)).toBeNull();
  await press(/^Retry/);
  expect(button(/^SUMMER/)).toBeOnTheScreen();
});
