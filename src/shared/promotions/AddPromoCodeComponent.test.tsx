import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { getPortfolios } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const button = (name: RegExp) => screen.getByRole('button', { name });
const type = (code: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Enter your code'), code);

async function press(name: RegExp) {
  fireEvent.press(button(name));
  await settle();
}

async function verify(code: string) {
  const opened = await openScreen('mei', Routes.ADD_FUNDS_INSTRUCTIONS, {});
  const [portfolio] = getPortfolios(opened.store.getState());
  act(() => navigation.navigate(Routes.ADD_FUNDS_INSTRUCTIONS, { portfolioId: portfolio?.id }));
  await settle();
  await press(/Have a promo/i);
  type(code);
  await press(/^Verify/i);
  return opened;
}

test('a verified code is applied', async () => {
  const { backend } = await verify(' welcome ');
  expect(screen.getByText(/You get SGD 20/)).toBeOnTheScreen();
  await press(/^Apply/i);
  expect(screen.getByText('Your code is applied')).toBeOnTheScreen();
  expect(backend.customer('mei').promos).toMatchObject([{ code: 'WELCOME' }]);
});

test('a second use is refused in the pop-up', async () => {
  const { backend } = await verify('WELCOME');
  backend.customer('mei').promos = [{ code: 'WELCOME', appliedDate: '2025-01-01' }];
  await press(/^Apply/i);
  expect(screen.getByText('You have already applied this code.')).toBeOnTheScreen();
  expect(screen.queryByText('Your code is applied')).toBeNull();
});

test('a changed code has to be verified anew', async () => {
  await verify('WELCOME');
  type('PARTNER');
  expect(button(/^Apply/i)).toBeDisabled();
});

test.each([
  ['USED', /already been used/],
  ['A/B', /don’t know this code/],
  ['WELCOME?B', /don’t know this code/],
  ['50%', /don’t know this code/],
])('"%s" gets the server’s refusal', async (code, refusal) => {
  await verify(code);
  expect(screen.getByText(refusal)).toBeOnTheScreen();
  expect(button(/^Apply/i)).toBeDisabled();
});
