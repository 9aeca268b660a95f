/*
 * Runs the contract step from the opened screen to the route that follows, against a test backend,
 * for several accounts and products. Each test opens the step through openContract, presses what a
 * customer would press, and then checks the screen, the stored customer, the recorded requests or
 * the route. The faults set on the backend stand for lost and refused answers.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import { attribution } from '@/platform/marketing';
import { networkStatus } from '@/services/network';
import { getProfile } from '@/store/user/selectors';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

const button = (name: RegExp) => screen.getByRole('button', { name });
const signButton = () => button(/^Sign and/i);
/**
 * Settles after the press, so that the assertions that follow see its outcome. A bare
 * fireEvent.press is used where that wait isn't wanted.
 */
const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await settle();
};
const tickAll = () => screen.getAllByRole('checkbox').forEach((box) => fireEvent.press(box));
/**
 * The viewer is looked up by its host name, a string; the cast is needed because the query is
 * typed for components.
 */
const viewer = () => screen.UNSAFE_getByType('Pdf' as never);
const routeName = () => navigation.getCurrentRoute()?.name;
/**
 * Waits, because the route changes only some time after the success modal has appeared.
 */
const hasLeft = () => waitFor(() => expect(routeName()).not.toBe(OnboardingRoutes.ACCEPT_CONTRACT));

/**
 * Besides the opened app, returns the bodies of the PATCH requests to the KYC details, recorded
 * from here on.
 */
async function openContract(account: string, options?: Parameters<typeof openStep>[2]) {
  const app = await openStep(account, 'contractSigned', options);
  return { ...app, bodies: watchBodies(app.backend, 'ACCOUNT_KYC_DETAILS', 'PATCH') };
}

test('the common onboarding is signed once all three boxes are ticked, also after a lost answer', async () => {
  const { backend } = await openContract('arjun');
  // The first "Learn more" is skipped; the second one explains US persons.
  const [, explainUsPersons] = screen.getAllByRole('button', { name: 'Learn more' });
  await press(explainUsPersons ?? screen.root);
  expect(screen.getByText('US persons')).toBeOnTheScreen();
  await press(button(/^Close/));
  // The button is checked before each tick, so it must still be disabled when only the last box is
  // open.
  for (const box of screen.getAllByRole('checkbox', { checked: false })) {
    expect(signButton()).toBeDisabled();
    fireEvent.press(box);
  }
  // Only the next PATCH loses its answer. The customer must see an error and no success modal, and
  // a second press must then go through.
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', answer: 'lost' });
  await press(signButton());
  await screen.findByText(/Something went wrong/);
  await settle();
  expect(screen.queryByText('Agreement signed')).toBeNull();

  await press(signButton());
  expect(await screen.findByText('Agreement signed')).toBeOnTheScreen();
  const { details, wBenVersion } = backend.customer('arjun');
  expect(wBenVersion).toBe(8);
  // The order counts too: toEqual compares the lists entry by entry.
  expect(details.taxInformation?.map((entry) => entry.taxResidenceCountry)).toEqual([
    'US',
    'Singapore',
  ]);
  await hasLeft();
});

test('a US citizen reads and signs Form W-9; offline and a second tap send nothing', async () => {
  const { bodies } = await openContract('lena', {
    // void drops the assigned string, which the arrow function would otherwise return.
    prepare: (backend) => void (backend.customer('lena').details.citizenship = 'United States'),
  });
  await press(button(/Review these documents/));
  await press(button(/View Form W-9/));
  expect(viewer().props.source.uri).toMatch(/w-9\.pdf$/);
  await press(button(/^Close/));
  tickAll();

  // Replaces the getter for one press only; it is restored before the real signing below.
  const offline = jest.spyOn(networkStatus, 'isNetworkConnected', 'get').mockReturnValue(false);
  await press(signButton());
  expect(bodies).toEqual([]);
  offline.mockRestore();

  // Spied on only now, so nothing tracked during the offline attempt is counted.
  const track = jest.spyOn(attribution, 'track');
  // Not awaited: the second press has to arrive while the first is still under way.
  fireEvent.press(signButton());
  await press(signButton());
  await screen.findByText('Agreement signed');
  // One entry in the expected list means exactly one request, so the second tap sent none.
  expect(bodies).toMatchObject([{ contractualInfoSigned: true, wBenVersion: 9 }]);
  // Both product events are expected once each, in the order in which logContractSigned sends
  // them.
  expect(track.mock.calls.map(([name]) => name).filter((name) => name.endsWith('signed'))).toEqual([
    'ac_onboarding_contract_signed',
    'wl_onboarding_contract_signed',
  ]);
  await hasLeft();
});

test('the brokerage contract opens its links, stays after a refusal, and leads to the funding', async () => {
  const { backend } = await openContract('siti', { product: ProductEnum.ACTIVE_TRADING });
  await press(screen.getByRole('link', { name: 'Alpaca Customer Agreement' }));
  expect(viewer().props.source.uri).toMatch(/alpaca-customer-agreement/);
  await press(button(/^Close/));
  expect(screen.queryByRole('link', { name: /Openmarkets/ })).toBeNull();

  // Unlike a lost answer, a refusal brings its own message, which is shown as it stands while the
  // route stays the same.
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 400, message: 'Not now.' });
  await press(signButton());
  expect(screen.getByText('Not now.')).toBeOnTheScreen();
  expect(routeName()).toBe(OnboardingRoutes.ACCEPT_CONTRACT);

  await press(signButton());
  expect(backend.customer('siti').npsChecked).toBe(true);
  expect(routeName()).toBe(OnboardingRoutes.CHOOSE_PAYMENT_METHOD);
});

test('a US citizen certifies Form W-9 to the broker too, since W-8BEN says that they are none', async () => {
  await openContract('siti', {
    product: ProductEnum.ACTIVE_TRADING,
    prepare: (backend) => backend.situation('US citizen', 'siti'),
  });
  await press(button(/^Documents/));
  expect(button(/View Form W-9/)).toBeOnTheScreen();
  // Both phrases must stand in this order in one text element.
  expect(screen.getByText(/under penalties of perjury .* W-9/)).toBeOnTheScreen();
  expect(screen.queryByText(/W-8BEN/)).toBeNull();
});

test('Australia names its own broker, and goes on with a bank transfer', async () => {
  const { store } = await openContract('liam');
  expect(screen.getAllByRole('link', { name: /Openmarkets/ })).toHaveLength(2);
  await press(signButton());
  // The payment method has to reach both the stored profile and the parameters of the next route.
  expect(getProfile(store.getState()).paymentMethod).toBe('BANK_TRANSFER');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: OnboardingRoutes.ADD_FUND_TRANSACTION,
    params: { paymentMethod: 'BANK_TRANSFER', currency: 'AUD' },
  });
});

test('Hong Kong signs by name, after the agreement has been shown', async () => {
  const { backend } = await openContract('jason');
  await press(button(/Review agreement/i));
  expect(button(/I’ve read it/)).toBeDisabled();
  // Fired by hand with 3 pages: the reader's count goes from 0 to 3, which enables the confirm
  // button.
  fireEvent(viewer(), 'loadComplete', 3);
  await press(button(/I’ve read it/));

  tickAll();
  const name = screen.getByLabelText('Sign with your full name');
  // The box is already ticked, so only the name can be what keeps the button disabled.
  fireEvent.changeText(name, 'Somebody Else');
  expect(signButton()).toBeDisabled();
  // The blank at the end doesn't stop the match, and it is trimmed before the name is stored.
  fireEvent.changeText(name, 'CHEUNG Jason ');
  await press(signButton());
  expect(backend.customer('jason').legalName).toBe('CHEUNG Jason');
  await hasLeft();
  expect(routeName()).toBe(OnboardingRoutes.VERIFY_IDENTITY);
});
