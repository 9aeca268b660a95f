/*
 * Walks through the photo screens as a customer would, from a step of the onboarding or from the
 * home, and checks the routes, the texts and the bodies sent by PATCH. The camera is a mock: each
 * test decides what `takePhoto` answers and whether the camera reports itself as unavailable.
 * `press`, `choose` and `photograph` build on one another, and `watchBodies` has to be called
 * before the photos whose request a test wants to see.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { OnboardingRoutes as R, Routes } from '@/constants/routes';
import { fileSystem } from '@/platform/fileSystem';
import type { LiveCameraProps } from '@/platform/LiveCamera.types';
import { pickers } from '@/platform/pickers';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { carryUploads } from '@/testing/pickFiles';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above these declarations and lets its
 * factory use only outer variables with such names.
 */
const mockTakePhoto = jest.fn();
/**
 * Undefined stands for a working camera. A value is reported once the camera mounts, so a test
 * sets it before opening the scanner.
 */
let mockFallback: { asksForFile: boolean } | undefined;
jest.mock('@/platform/LiveCamera', () => ({
  LiveCamera: ({ ref, onUnavailable }: LiveCameraProps) => {
    const { useEffect, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
    // Reported from an effect because the scanner answers by setting state, which it must not do
    // while this child renders.
    useEffect(() => {
      if (mockFallback) onUnavailable(mockFallback);
    }, [onUnavailable]);
    useImperativeHandle(ref, () => ({ takePhoto: mockTakePhoto }));
    return null;
  },
}));

/**
 * A function, so that each check reads the route of that moment.
 */
const route = () => navigation.getCurrentRoute()?.name;
/**
 * With the face check skipped, `afterDocument` leads to the home, which makes the passport or the
 * back of the card the last photo.
 */
const skipsFace: Prepare = (backend) => backend.situation('face check skipped', 'jason');

/**
 * Settles after the press, so callers may look for the result at once with `getByText`.
 */
async function press(name: string | RegExp) {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}

async function choose(document: string) {
  fireEvent.press(await screen.findByRole('radio', { name: document }));
  await press(/^next$/i);
}

async function photograph(name: string) {
  const uri = `file:///cache/${name}`;
  mockTakePhoto.mockResolvedValue({ path: uri, uri });
  await press('Take a photo');
  await press(/use photo/i);
}

// Each test starts with a camera that works and is allowed. The size of 2048 bytes is what the
// first test finds as `2 KB` in the record.
beforeEach(() => {
  mockFallback = undefined;
  carryUploads();
  jest.spyOn(pickers, 'getCameraPermission').mockResolvedValue('granted');
  jest.spyOn(fileSystem, 'getSize').mockResolvedValue(2048);
});

test('card and face are sent together with the last photo, without those of an earlier choice', async () => {
  const { backend } = await openStep('jason', 'identityVerification');
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await choose('Passport');
  await photograph('passport.jpg');
  await press(/back/i);
  await choose('HKID card');
  await photograph('front.jpg');
  await photograph('back.jpg');
  await press(/^start$/i);
  // Both sides of the card are only held in the store so far, since the face is still to come.
  expect(bodies).toEqual([]);

  await photograph('face.jpg');
  // A passport left over from the first choice would fail here: `toMatchObject` lets objects hold
  // more than is listed, but arrays must have the same length.
  expect(bodies).toMatchObject([
    {
      currentStep: 'identityVerification',
      documents: {
        identity: [
          { name: 'front.jpg', size: '2 KB', side: 'FRONT', type: 'HKID', deleted: false },
          { name: 'back.jpg', side: 'BACK' },
          { name: 'face.jpg', type: 'SELFIE' },
        ],
      },
    },
  ]);
  expect(screen.getByText('We have your photos')).toBeOnTheScreen();
  // The success shows for a while before the road goes on, so the new route has to be waited for.
  await waitFor(() => expect(route()).toBe(R.IDENTITY_VERIFICATION_SUCCESS));
});

test.each([
  [undefined, /couldn’t take the photo/],
  [{ asksForFile: true }, /couldn’t open this file/],
])(
  'a photo that fails says whether a camera or a file was at fault: %j',
  async (fallback, text) => {
    mockFallback = fallback;
    await openStep('jason', 'identityVerification');
    await choose('Passport');
    // The failure holds for a single call. It has to be set before the press that takes the photo.
    mockTakePhoto.mockRejectedValueOnce(new Error('No picture'));
    await press('Take a photo');
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);

test('from the home and without the face check, a resident’s passport is sent too', async () => {
  const { backend } = await openScreen('jason', Routes.DASHBOARD, undefined, skipsFace);
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await press('Upload');
  await choose('HKID card');
  await photograph('front.jpg');
  await press(/back/i);
  // The table names `VERIFY_IDENTITY` as the way back, and `open` turns that into the page of the
  // choice outside the onboarding.
  expect(route()).toBe(Routes.SELECT_IDENTITY_VERIFICATION);

  await choose('Passport');
  await photograph('passport.jpg');
  // The passport is the first and the last photo of its road, so one request carries it, without
  // the front of the card taken before.
  expect(bodies).toMatchObject([{ documents: { identity: [{ name: 'passport.jpg' }] } }]);
  expect(await screen.findAllByText('Verified')).not.toHaveLength(0);
});

// Leaving the last photo doesn't always end on the home: here the customer has to return to the
// transfer step, which then no longer asks for an upload.
test('photos that the transfer step asks for lead back to it', async () => {
  await openStep('jason', 'transferInstructionsSetup', {
    prepare(backend) {
      skipsFace(backend);
      backend.situation('documents to upload again', 'jason');
    },
  });
  await press('Upload');
  await choose('Passport');
  await photograph('passport.jpg');
  await waitFor(() => expect(route()).toBe(Routes.TRANSFER_INSTRUCTION));
  await settle();
  expect(screen.queryByRole('button', { name: 'Upload' })).toBeNull();
});

test('after a broken or stopped upload, or a refusal, the photo can be sent again', async () => {
  const { backend } = await openStep('jason', 'identityVerification', { prepare: skipsFace });
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await choose('Passport');
  // Only the next upload breaks off; the one after it is carried out again.
  carryUploads().mockRejectedValueOnce(new Error('The upload broke off'));
  await photograph('passport.jpg');
  expect(screen.getByText(/couldn’t upload the photo/)).toBeOnTheScreen();

  let finish = () => {};
  // The promise stays open until `finish` is called, so the upload is still running when the
  // customer presses stop.
  carryUploads().mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  await press(/retake/i);
  await photograph('passport.jpg');
  await press(/^stop$/i);
  // The upload succeeds after it was stopped. Its answer must be dropped, or a record would be
  // sent that the customer called back.
  await act(async () => finish());
  expect(bodies).toEqual([]);

  // This time the upload works and the server refuses the record. Its own message has to appear
  // instead of the general text.
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 400, message: 'Blurred' });
  await press(/retake/i);
  await photograph('blurred.jpg');
  expect(screen.getByText('Blurred')).toBeOnTheScreen();

  await press(/retake/i);
  await photograph('sharp.jpg');
  // Looks at the last body, because the refused request went out before it. The blurred photo
  // isn't in it, as a refused record is never put into the store.
  expect(bodies.at(-1)).toMatchObject({ documents: { identity: [{ name: 'sharp.jpg' }] } });
});

test('photos that are put off are asked for on the home', async () => {
  await openStep('jason', 'identityVerification');
  await press(/complete later/i);
  await press(/upload later/i);
  await press('Upload');
  expect(route()).toBe(Routes.SELECT_IDENTITY_VERIFICATION);
});

// Any answer but `granted` counts as a refusal, so the way to the settings takes the place of the
// capture button.
test('a camera that isn’t allowed leads to the settings', async () => {
  jest.spyOn(pickers, 'getCameraPermission').mockResolvedValue('blocked');
  await openStep('jason', 'identityVerification', { route: R.FACE_VERIFICATION });
  expect(await screen.findByRole('button', { name: /settings/i })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Take a photo' })).toBeNull();
});
