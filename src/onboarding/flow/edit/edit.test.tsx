import { fireEvent, screen, within } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { SAVINGS_VALUE, TIME_HORIZON } from '@/onboarding/assessment/store/options';
import { openScreen } from '@/testing/openScreen';
import { aFile, carryUploads, pickFiles } from '@/testing/pickFiles';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { logIn } from '@backend/testing';

const route = () => navigation.getCurrentRoute()?.name;
const submitButton = () => screen.getByRole('button', { name: /^submit$/i });

async function press(name: string | RegExp) {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}

async function upload(field: string | RegExp, name: string) {
  pickFiles(aFile(name));
  fireEvent.press(within(await screen.findByLabelText(field)).getByRole('button'));
  await press('Choose a file');
}

const openHome = (situation: string) =>
  openScreen('mei', Routes.DASHBOARD, undefined, (backend) => backend.situation(situation, 'mei'));

beforeEach(() => void carryUploads());

test('details, employment and documents leave in one update, once, and stay after a refusal', async () => {
  const { backend } = await openHome('documents to edit');
  const { taxInformation, identityNumber } = backend.customer('mei').details;
  await press('Update');
  fireEvent.changeText(await screen.findByLabelText('Employer'), 'Tan & Co');
  expect(submitButton()).toBeDisabled();
  await upload('Front of ID', 'front.pdf');
  await upload(/proof of address/i, 'bill.pdf');

  backend.faults.next('DASHBOARD_KYC_DETAILS', { status: 400, message: 'Not now' });
  await press(/^submit$/i);
  expect(screen.getByText('Not now')).toBeOnTheScreen();

  const bodies = watchBodies(backend, 'DASHBOARD_KYC_DETAILS', 'PATCH');
  fireEvent.press(submitButton());
  fireEvent.press(submitButton());
  await settle();
  expect(bodies).toMatchObject([
    {
      userDetails: { identityNumber, taxInformation, employer: 'Tan & Co' },
      documents: { identity: [{ name: 'front.pdf' }], residential: [{ name: 'bill.pdf' }] },
      documentsReceived: true,
      mobileVerificationDone: true,
    },
  ]);
  await screen.findByText('Your investments');
  expect(screen.queryByRole('button', { name: 'Update' })).toBeNull();
});

const UNKNOWN = {
  employerAddress: '',
  employerCountry: '',
  employerPostalCode: '',
  employmentPosition: '',
  yearsOfServiceAtCurrentCompany: '',
};
test.each([
  ['Bedok Primary School', {}, 0],
  ['Tan & Co', UNKNOWN, 5],
])(
  'the employer "%s" changes %j of what was told of the former, and the SRS bank asks for %i things',
  async (employer, changes, count) => {
    const { backend } = await openScreen('siti', Routes.DASHBOARD, undefined, (given) =>
      given.situation('documents to edit', 'siti'),
    );
    const before = { ...backend.customer('siti').details };
    await press('Update');
    for (const typed of ['Somebody', employer])
      fireEvent.changeText(await screen.findByLabelText('Employer'), typed);
    await upload('Front of ID', 'front.pdf');
    await upload(/proof of address/i, 'bill.pdf');
    await press(/^submit$/i);
    expect(backend.customer('siti').details).toMatchObject({ ...before, employer, ...changes });
    const app = await logIn(backend, 'siti');
    expect((await app('ACCOUNT_KYC_DETAILS')).body.srsMissingFields).toHaveLength(count);
  },
);

test('one address tick decides both what is sent and whether a proof is asked for', async () => {
  const { backend } = await openHome('documents to edit');
  await press('Update');
  await upload('Front of ID', 'front.pdf');
  expect(submitButton()).toBeDisabled();

  fireEvent.press(screen.getByRole('checkbox', { name: /address/i }));
  await settle();
  expect(screen.queryByLabelText(/proof of address/i)).toBeNull();
  await press(/^submit$/i);
  expect(backend.customer('mei').details.confirmResidentialAddress).toBe(true);
});

test('a card that was uploaded doesn’t stand for the passport of another status', async () => {
  await openHome('documents to edit');
  await press('Update');
  await upload('Front of ID', 'card.pdf');
  expect(screen.getByText('card.pdf')).toBeOnTheScreen();
  await press(/^Residential status/);
  fireEvent.press(await screen.findByRole('radio', { name: 'Foreigner living elsewhere' }));
  await settle();
  expect(screen.queryByText('card.pdf')).toBeNull();
});

test('documents that were put off: identity, then residence, at which the home goes on after a break', async () => {
  await openHome('documents put off');
  await press('Upload');
  await upload('Front of ID', 'front.pdf');
  expect(screen.queryByRole('button', { name: /later/i })).toBeNull();
  await press(/^submit$/i);
  expect(route()).toBe(OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS);

  await press(/^(go )?back$/i);
  await press('Upload');
  await upload(/proof of address/i, 'bill.pdf');
  await press(/^submit$/i);
  expect(await screen.findByText('Documents submitted')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Upload' })).toBeNull();
});

test.each([
  ['olivia', 'documents to edit', true],
  ['olivia', undefined, false],
  ['mei', 'documents to edit', false],
])('%s with %s may amend an account under review: %s', async (account, situation, mayEdit) => {
  await openScreen(account, Routes.POST_KYC_DOC_UPLOAD, undefined, (backend) => {
    if (situation) backend.situation(situation, account);
  });
  await settle();
  expect(route() === Routes.POST_KYC_DOC_UPLOAD).toBe(mayEdit);
});

test('an objective is saved with all its answers inside it, and reopens with them', async () => {
  const done = jest.fn();
  const { backend } = await openScreen(
    'mei',
    Routes.INVESTMENT_OBJECTIVE_UPDATE,
    { onSubmit: toRouteCallback(done) },
    (world) => {
      world.customer('mei').assessment = {
        targetAmount: 50_000,
        investmentTimeHorizon: Object.values(TIME_HORIZON)[0],
        isInvestingSubstantialPortion: false,
        savedIncomePercentage: Object.values(SAVINGS_VALUE)[0],
        investmentObjective: { goal: 'HOME' },
      };
    },
  );
  const bodies = watchBodies(backend, 'DASHBOARD_KYC_DETAILS', 'PATCH');
  await screen.findByText('Investment Objective');
  await settle();
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await settle();
  await press(/^submit$/i);
  const answers = { targetAmount: 50_000, isInvestingSubstantialPortion: true };
  expect(bodies).toMatchObject([
    { financialAssessment: { investmentObjective: { goal: 'HOME', ...answers } } },
  ]);
  expect(done).toHaveBeenCalledTimes(1);

  await press(/^(go )?back$/i);
  await press('Buy a home');
  expect(await screen.findByRole('radio', { name: 'Yes' })).toBeChecked();
});

test('employment details are changed by themselves', async () => {
  const { backend } = await openScreen('olivia', Routes.EMPLOYMENT_DETAILS_UPDATE);
  fireEvent.changeText(await screen.findByLabelText('Employer (optional)'), 'City Clinic');
  await settle();
  await press(/^submit$/i);
  expect(backend.customer('olivia').details.employer).toBe('City Clinic');
});
