import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { API_STATUS } from '@/constants/apiStatus';
import { OnboardingRoutes } from '@/constants/routes';
import { openStep, openStepInstead } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

const UPDATE = 'ACCOUNT_KYC_DETAILS';
const REFUSED = 'This identity number is not valid. Please check it.';

const route = () => navigation.getCurrentRoute()?.name;
const next = () => screen.getByRole('button', { name: /^next$/i });

function fill(texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts))
    fireEvent.changeText(screen.getByLabelText(label), text);
}

async function choose(label: string, answer: string, role: 'radio' | 'menuitem' = 'radio') {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${label}`) }));
  fireEvent.press(await screen.findByRole(role, { name: answer }));
  await settle();
}

async function goOn() {
  fireEvent.press(next());
  await settle();
}

async function fillSingapore(variant?: 'DEFAULT') {
  const opened = await openStep('arjun', 'basicInformation', { variant });
  expect(next()).toBeDisabled();
  expect(screen.queryByText('Required')).toBeNull();
  await choose('Residential status', 'Singapore citizen');
  await choose('Gender', 'Male');
  fill({
    'Full legal name': 'Arjun Menon',
    'Date of birth': '07/03/1990',
    'NRIC number': 'S9012345I',
    Street: '1 Raffles Place',
    'Postal code': '048616',
  });
  return opened;
}

test.each([undefined, 'DEFAULT'] as const)(
  'a refused number is corrected under its field and sent once (variant %s)',
  async (variant) => {
    const { backend } = await fillSingapore(variant);
    fill({ 'NRIC number': 'S0000000X' });
    await goOn();
    expect(screen.getByText(REFUSED)).toBeOnTheScreen();
    expect(next()).toBeDisabled();

    fill({ 'NRIC number': 'S9012345I' });
    const bodies = watchBodies(backend, UPDATE, 'PATCH');
    fireEvent.press(next());
    await goOn();
    expect(bodies).toMatchObject([
      {
        currentStep: 'basicInformation',
        userDetails: {
          firstName: 'Arjun',
          citizenship: 'Singapore',
          country: 'Singapore',
          uinfin: 'S9012345I',
          partial: false,
        },
      },
    ]);
    expect(route()).toBe(OnboardingRoutes.SELECT_MOBILE_NUMBER);
  },
);

describe('what another device has saved and this one doesn’t show', () => {
  const { EDIT_PERSONAL_DETAILS, RESIDENTIAL_INFORMATION } = OnboardingRoutes;
  const middle = { middleName: 'James' };
  const unit = { unit: '12' };
  const both = { aliasName: 'AJ', ...unit };
  // What is typed, what was saved elsewhere meanwhile, and what becomes of it
  test.each([
    ['arjun', EDIT_PERSONAL_DETAILS, { Street: '7 Quay' }, both, { ...both, unit: '' }],
    ['arjun', EDIT_PERSONAL_DETAILS, { 'Full legal name': 'Jo' }, both, { ...both, aliasName: '' }],
    ['arjun', EDIT_PERSONAL_DETAILS, { 'Date of birth': '07/03/1990' }, both, both],
    ['jason', RESIDENTIAL_INFORMATION, { Street: 'Rua 7' }, unit, { unit: '' }],
    ['jason', RESIDENTIAL_INFORMATION, {}, unit, unit],
    ['liam', RESIDENTIAL_INFORMATION, { 'Street number': '7' }, unit, { unit: '' }],
    ['liam', RESIDENTIAL_INFORMATION, {}, unit, unit],
    ['liam', EDIT_PERSONAL_DETAILS, { 'Legal last name': 'Else' }, middle, { middleName: '' }],
    ['liam', EDIT_PERSONAL_DETAILS, { 'Date of birth': '07/03/1990' }, middle, middle],
  ] as const)('%s on %s after %j', async (account, page, typed, elsewhere, expected) => {
    const { backend } = await openStep(account, 'taxResidency', {
      prepare: ({ customer }) => {
        const { details } = customer(account);
        delete details.unit;
        const abroad = { country: 'Macau', city: 'Macau', state: 'Taipa', street: 'Rua 5' };
        if (account === 'jason') Object.assign(details, abroad);
      },
    });
    await openStepInstead(page);
    Object.assign(backend.customer(account).details, elsewhere);
    const bodies = watchBodies(backend, UPDATE, 'PATCH');
    fill(typed);
    await goOn();
    expect(bodies).toHaveLength(1);
    expect(backend.customer(account).details).toMatchObject(expected);
  });
});

test('another refusal is explained, and after a lost answer the step is sent again', async () => {
  const { backend } = await fillSingapore();
  const message = 'We can’t open an account for you.';
  backend.faults.next(UPDATE, {
    method: 'PATCH',
    body: { status: '400', data: { code: 1, message } },
  });
  await goOn();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: /contact support/i }));
  await settle();

  backend.faults.next(UPDATE, { method: 'PATCH', answer: 'lost' });
  await goOn();
  expect(route()).toBe(OnboardingRoutes.EDIT_PERSONAL_DETAILS);
  await goOn();
  expect(route()).toBe(OnboardingRoutes.SELECT_MOBILE_NUMBER);
});

test('refused details don’t come on record with a later step', async () => {
  const { backend } = await openStep('jason', 'taxResidency');
  await openStepInstead(OnboardingRoutes.EDIT_PERSONAL_DETAILS);
  fill({ 'Full legal name': 'Somebody Else' });
  backend.faults.next(UPDATE, { method: 'PATCH', status: 400, message: 'Not like this' });
  await goOn();
  expect(screen.getByText('Not like this')).toBeOnTheScreen();
  await openStepInstead(OnboardingRoutes.TAX_INFORMATION);
  await goOn();
  expect(route()).toBe(OnboardingRoutes.UPLOAD_DOCUMENTS);
  expect(backend.customer('jason').details.name).toBe('Jason Cheung');
});

test('a citizen who turns out to be a foreigner starts again on document and citizenship', async () => {
  await fillSingapore();
  await choose('Residential status', 'Foreigner living in Singapore');
  expect(screen.getByLabelText('FIN')).toHaveDisplayValue('');
  fill({ FIN: 'G1234567X', 'Pass expiry date': '31/12/2090' });
  expect(next()).toBeDisabled();
});

test('a suggested address that loads slowly leaves what was typed meanwhile', async () => {
  const { backend } = await openStep('arjun', 'basicInformation');
  await choose('Residential status', 'Singapore citizen');
  fill({ 'Unit number': '01-01', 'Search for your address': 'raffles' });
  const suggestion = await screen.findByRole('menuitem', { name: /Raffles Place/ });
  backend.faults.next('PLACES_API', { delay: 100 });
  fireEvent.press(suggestion);
  fill({ 'Unit number': '12-34' });
  await waitFor(() => expect(screen.getByLabelText('Postal code').props.value).toBe('048616'));
  expect(screen.getByLabelText('Unit number').props.value).toBe('12-34');
});

test('in Hong Kong the address follows the details, keeps their dates and shows its district again', async () => {
  const { backend } = await openStep('jason', 'identityInformation');
  await choose('Gender', 'Male');
  await choose('Residential status', 'Non-permanent resident');
  fill({
    'Full legal name': 'Jason Cheung',
    'Date of birth': '07/03/1990',
    'Passport number': 'Z1234567',
    'Passport expiry date': '31/12/2090',
  });
  expect(next()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: /bank account/ }));
  await goOn();

  fill({ 'Unit number': ' 12B ', Street: '88 Queensway' });
  await choose('District', 'Admiralty');
  await goOn();
  expect(backend.customer('jason').details).toMatchObject({
    passportExpiryDate: '2090-12-31',
    country: 'Hong Kong',
    state: 'Admiralty',
    unit: '12B',
  });

  fireEvent.press(screen.getByRole('button', { name: /back/i }));
  expect(await screen.findByText('Admiralty')).toBeOnTheScreen();
});

test('a customer of Hong Kong who lives in Macau has no postal code', async () => {
  const { backend } = await openStep('jason', 'addressInformation');
  fireEvent.press(screen.getByRole('button', { name: /^District/ }));
  fireEvent.changeText(screen.getByLabelText('Search'), 'macao');
  expect(await screen.findByText('No results found')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Search'), 'new territories');
  expect(await screen.findByRole('radio', { name: 'Sha Tin' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();

  await choose('Country', 'Macau');
  expect(screen.getByLabelText('Postal code (optional)')).toBeOnTheScreen();
  fill({ Street: 'Rua da Felicidade 5', City: 'Macau', State: 'Macau' });
  await goOn();
  expect(backend.customer('jason').details).toMatchObject({ country: 'Macau', city: 'Macau' });
});

test('in Australia another document replaces the one before, a refusal lands on it, and a found address must be confirmed', async () => {
  const { backend } = await openStep('liam', 'identityInformation', {
    prepare: ({ customer }) =>
      Object.assign(customer('liam').details, {
        idType: 'DRIVING_LICENSE',
        driversLicenseInformation: { drivingLicenseNumber: '12345678' },
      }),
  });
  expect(screen.getByText(/^If you have only one name/)).toBeOnTheScreen();
  await choose('Gender', 'Male', 'menuitem');
  await choose('Citizenship', 'Australia');
  await choose('Document', 'Medicare card', 'menuitem');
  await choose('Card colour', 'Green', 'menuitem');
  fill({
    'Date of birth': '07/03/1990',
    'Medicare number': '2123456701',
    'Reference number': '1',
    'Expiry date': '032090',
  });
  expect(screen.getByDisplayValue('03/2090')).toBeOnTheScreen();
  // Cards of this colour expire on a day.
  await choose('Card colour', 'Yellow', 'menuitem');
  expect(next()).toBeDisabled();
  fill({ 'Expiry date': '15/03/2090' });
  backend.faults.next(UPDATE, {
    method: 'PATCH',
    status: 400,
    code: API_STATUS.INVALID_IDENTITY_NUMBER,
    message: REFUSED,
  });
  await goOn();
  expect(screen.getByText(REFUSED)).toBeOnTheScreen();
  fill({ 'Medicare number': '2123456702' });
  expect(screen.queryByText(REFUSED)).toBeNull();
  await goOn();
  expect(backend.customer('liam').details).not.toHaveProperty('driversLicenseInformation');

  fill({ 'Search for your address': 'collins' });
  fireEvent.press(await screen.findByRole('menuitem', { name: /Collins Street/ }));
  const confirmation = await screen.findByRole('checkbox', { name: 'I live at this address' });
  expect(next()).toBeDisabled();
  fireEvent.press(confirmation);
  await goOn();
  expect(backend.customer('liam').details).toMatchObject({
    medicareInformation: { medicareNumber: '2123456702', medicareExpiryDate: '2090-03-15' },
    unit: '12',
    streetNo: '480',
    suburb: 'Melbourne',
    zip: '3000',
  });
  expect(route()).toBe(OnboardingRoutes.SELECT_MOBILE_NUMBER);
});
