import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { UnreadableFile } from '@/platform/fileUpload';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { aFile, carryUploads, pickFiles } from '@/testing/pickFiles';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { logIn, uploadFile } from '@backend/testing';

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const route = () => navigation.getCurrentRoute()?.name;

async function press(name: string | RegExp) {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}

async function upload(field: string, name: string) {
  pickFiles(aFile(name));
  fireEvent.press(within(await screen.findByLabelText(field)).getByRole('button'));
  await press('Choose a file');
}

beforeEach(() => void carryUploads());

test('the combined step sends what was uploaded, once, and keeps it after a refusal', async () => {
  const { backend } = await openStep('lena', 'documentUpload');
  await screen.findByText('Front of ID');
  expect(button(/submit/i)).toBeDisabled();
  await upload('Front of ID', 'front.pdf');
  await upload('Proof of address', 'bill.pdf');

  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 400, message: 'Not now' });
  await press(/submit/i);
  expect(screen.getByText('Not now')).toBeOnTheScreen();

  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  fireEvent.press(button(/submit/i));
  fireEvent.press(button(/submit/i));
  await settle();
  expect(bodies).toMatchObject([
    {
      currentStep: 'documentUpload',
      documentsReceived: true,
      documents: {
        identity: [
          { name: 'front.pdf', size: '2 KB', side: 'FRONT', type: 'NRIC', deleted: false },
        ],
        residential: [{ name: 'bill.pdf' }],
      },
    },
  ]);
  expect(route()).not.toBe(OnboardingRoutes.UPLOAD_DOCUMENTS);
});

test('a foreigner proves their address, whatever was ticked under another status', async () => {
  await openStep('lena', 'documentUpload', {
    prepare: ({ customer }) =>
      Object.assign(customer('lena').details, {
        residentialStatus: 'fr',
        confirmResidentialAddress: true,
      }),
  });
  expect(await screen.findByLabelText('Proof of address')).toBeOnTheScreen();
});

test('a refused, an unreadable, a broken, a stopped and a deleted upload each leave the box empty', async () => {
  const { backend } = await openStep('lena', 'documentUpload');
  backend.faults.next('DOCUMENT_UPLOAD', { status: 400, message: 'No room' });
  await upload('Front of ID', 'front.pdf');
  expect(await screen.findByText('No room')).toBeOnTheScreen();

  carryUploads().mockRejectedValueOnce(new UnreadableFile());
  await upload('Front of ID', 'front.pdf');
  expect(await screen.findByText(/couldn’t open this file/)).toBeOnTheScreen();

  carryUploads().mockRejectedValueOnce(new Error('The upload broke off'));
  await upload('Front of ID', 'front.pdf');
  expect(await screen.findByText(/couldn’t upload this file/)).toBeOnTheScreen();

  await upload('Front of ID', 'front.pdf');
  await upload('Proof of address', 'bill.pdf');
  let finish = () => {};
  carryUploads().mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  await upload('Back of ID', 'back.pdf');
  expect(button(/submit/i)).toBeDisabled();
  await press(/stop upload/i);
  await press(/^stop$/i);
  await act(async () => finish());
  expect(screen.queryByText('back.pdf')).toBeNull();
  expect(button(/submit/i)).toBeEnabled();

  fireEvent.press(
    within(screen.getByLabelText('Front of ID')).getByRole('button', { name: /delete/i }),
  );
  await press(/^delete$/i);
  expect(screen.queryByText('front.pdf')).toBeNull();
  await waitFor(() => expect(button(/submit/i)).toBeDisabled());
});

test('documents are put off after a question', async () => {
  const { backend } = await openStep('lena', 'documentUpload');
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await press(/upload later/i);
  expect(bodies).toEqual([]);
  fireEvent.press(screen.getByTestId(/primary_cta/));
  await waitFor(() => expect(route()).not.toBe(OnboardingRoutes.UPLOAD_DOCUMENTS));
  expect(bodies).toEqual([
    expect.objectContaining({ documents: {}, currentStep: 'documentUpload' }),
  ]);
  expect(bodies[0]).not.toHaveProperty('documentsReceived');
});

test('in Australia they end the onboarding, also for a browser’s Back', async () => {
  const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  await openScreen('olivia', OnboardingRoutes.ONBOARDING_CONTAINER, {
    screen: OnboardingRoutes.UPLOAD_DOCUMENTS,
  });
  const before = navigationRef.getRootState();
  await press('Send them later');
  fireEvent.press(screen.getByTestId(/primary_cta/));
  await waitFor(() => expect(stack()).toEqual([Routes.DASHBOARD]));
  act(() => navigationRef.resetRoot(before));
  await waitFor(() => expect(stack()).toEqual([Routes.DASHBOARD]));
});

test.each([
  ['proof of residence to upload again', 'front.pdf', 'bill.pdf'],
  ['documents to upload again', 'bill.pdf', 'front.pdf'],
] as const)('in Australia, after "%s", %s is kept and %s isn’t', async (refusal, kept, refused) => {
  const { backend, store } = await openScreen('olivia', Routes.DASHBOARD);
  const app = await logIn(backend, 'olivia');
  const file = async (name: string, type: string) => [
    { ...(await uploadFile(backend, app, name)), type, side: 'FRONT' },
  ];
  const documents = {
    identity: await file('front.pdf', 'PASSPORT'),
    residential: await file('bill.pdf', 'UTILITY_BILL'),
  };
  const sent = { currentStep: 'documentUpload', documentsReceived: true, documents };
  await app('DASHBOARD_KYC_DETAILS', sent, { method: 'PATCH' });
  backend.situation(refusal, 'olivia');
  act(() => store.dispatch(fetchUserInfoData()));
  await settle();
  await press('Upload now');
  expect(screen.getByText(kept)).toBeOnTheScreen();
  expect(screen.queryByText(refused)).toBeNull();
  expect(button('Submit')).toBeDisabled();
});

test.each([
  ['proof of residence', 'residential', 'Utility bill', 'Upload proof of address', 'Front of ID'],
  ['documents', 'identity', 'Passport', 'Front of ID', 'Upload proof of address'],
] as const)(
  'in Australia, who has none on file is asked for the refused %s only, also after "later"',
  async (refused, proof, kind, asked, other) => {
    const { backend, store } = await openScreen('olivia', Routes.DASHBOARD, undefined, (world) =>
      world.situation(`${refused} to upload again`, 'olivia'),
    );
    const bodies = watchBodies(backend, 'DASHBOARD_KYC_DETAILS', 'PATCH');
    await press('Upload now');
    await press('Send them later');
    fireEvent.press(screen.getByTestId(/primary_cta/));
    await waitFor(() => expect(route()).not.toBe(OnboardingRoutes.UPLOAD_DOCUMENTS));
    act(() => store.dispatch(fetchUserInfoData()));
    await settle();

    await press('Upload now');
    expect(screen.queryByText(other)).toBeNull();
    await press(/choose one/i);
    fireEvent.press(await screen.findByRole('menuitem', { name: kind }));
    await upload(asked, 'new.pdf');
    await press('Submit');
    expect(bodies.at(-1)).toMatchObject({ documents: { [proof]: [{ name: 'new.pdf' }] } });
    await screen.findByText('Portfolio value');
    expect(screen.queryByText('Upload now')).toBeNull();
  },
);

test('an open account sends its documents past the onboarding and ends on the home', async () => {
  const { backend } = await openScreen('mei', OnboardingRoutes.ONBOARDING_CONTAINER, {
    screen: OnboardingRoutes.UPLOAD_DOCUMENTS,
  });
  const bodies = watchBodies(backend, 'DASHBOARD_KYC_DETAILS', 'PATCH');
  await upload('Front of ID', 'front.pdf');
  if (screen.queryByLabelText('Upload proof of address'))
    await upload('Upload proof of address', 'bill.pdf');
  await press(/submit/i);
  expect(bodies).toMatchObject([{ documents: { identity: [{ name: 'front.pdf' }] } }]);
  expect(screen.queryByText('Front of ID')).toBeNull();
});

test.each([
  ['citizen', true, OnboardingRoutes.TAX_INFORMATION],
  ['citizen', false, OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS],
  ['fr', true, OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS],
])(
  'after the identity document of a %s whose address stands on it (%s) comes %s',
  async (residentialStatus, confirmResidentialAddress, next) => {
    await openStep('arjun', 'identityInformation', {
      prepare: ({ customer }) =>
        Object.assign(customer('arjun').details, {
          residentialStatus,
          confirmResidentialAddress,
          passExpiryDate: '2090-12-31',
        }),
    });
    await upload('Front of ID', 'front.pdf');
    await press(/submit/i);
    expect(route()).toBe(next);
  },
);

test('a refused identity number shows under its field; identity and residence then go through', async () => {
  const { backend } = await openStep('arjun', 'identityInformation');
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  const number = await screen.findByLabelText(/^(NRIC number|FIN)$/);
  fireEvent.changeText(number, 'S0000000X');
  await upload('Front of ID', 'front.pdf');
  await press(/submit/i);
  expect(screen.getByText(/identity number is not valid/)).toBeOnTheScreen();

  fireEvent.changeText(number, 'S7654321F');
  await press(/submit/i);
  expect(bodies.at(-1)).toMatchObject({
    identityDocumentsReceived: true,
    userDetails: { uinfin: 'S7654321F' },
  });

  await upload('Upload proof of address', 'bill.pdf');
  await press(/submit/i);
  expect(bodies.at(-1)).toMatchObject({
    currentStep: 'addressInformation',
    userDetails: { city: 'Singapore', state: 'Singapore' },
    documents: { residential: [{ name: 'bill.pdf', side: 'FRONT' }] },
  });
  expect(route()).toBe(OnboardingRoutes.TAX_INFORMATION);
});

test('"Complete later" puts off each proof and goes on with the onboarding', async () => {
  const { backend } = await openStep('arjun', 'identityInformation');
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await press(/complete later/i);
  expect(route()).toBe(OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS);
  await press(/complete later/i);
  expect(bodies).toMatchObject([
    { identityDocumentsReceived: false },
    { residentialDocumentsReceived: false },
  ]);
  expect(route()).toBe(OnboardingRoutes.TAX_INFORMATION);
});
