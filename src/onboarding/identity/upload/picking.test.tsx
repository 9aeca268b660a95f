/*
 * Checks what the pickers hand on and what they tell the user: file types, sizes, limits on the
 * number of files, photos that are moved on iOS, and answers about the camera. The platform's
 * pickers are replaced by mocks, while the checks themselves run for real. Most outcomes are read
 * from one list that collects file names and toasts alike.
 */
import { Platform } from 'react-native';

import { LocalizedStrings } from '@/localisation/strings';
import { fileSystem } from '@/platform/fileSystem';
import { type PickedFile, pickers } from '@/platform/pickers';
import { checkPhoto, PickDocument, PickMultipleDocuments } from '@/shared/documents/fileChecks';
import { checkCameraPermission, imageGalleryLaunch } from '@/shared/documents/photoSources';
import { aFile, pickFiles } from '@/testing/pickFiles';

const { unsupportedTypeText, sizeTooLargeText, errorText } = LocalizedStrings.fileUploads;

/**
 * Names and toasts share one list, so a test also fixes their order and proves that nothing else
 * was reported. `flat` lets a single file and an array go the same way.
 */
function listen() {
  const heard: string[] = [];
  const onSuccess = (files: PickedFile | PickedFile[]) =>
    void heard.push(...[files].flat().map(({ name }) => name));
  return { heard, onSuccess, showToastMessage: (text: string) => void heard.push(text) };
}

/** The 30 MB that the screens announce */
const LARGEST = 30 * 1024 ** 2;

// The limit itself is still accepted, and one byte more is not. An oversized GIF gets only the
// toast about its type, so the type is judged before the size. A name without an extension gains
// one.
test.each([
  [aFile('a.pdf', { size: LARGEST }), ['a.pdf']],
  [aFile('a.pdf', { size: LARGEST + 1 }), [sizeTooLargeText]],
  [aFile('a.pdf', { size: 0 }), [errorText]],
  [aFile('a.gif', { size: LARGEST + 1, type: 'image/gif' }), [unsupportedTypeText]],
  [aFile('scan'), ['scan.pdf']],
  [aFile('unknown', { type: '' }), []],
])('picked file %#', async (file, heard) => {
  pickFiles(file);
  const listener = listen();
  await PickDocument(listener);
  expect(listener.heard).toEqual(heard);
});

// The rejection must end in a toast: if it escaped from `PickDocument`, the `await` would throw
// and fail the test.
test('a picker that fails gets a toast and raises nothing', async () => {
  pickFiles().mockRejectedValue(new Error('No picker'));
  const listener = listen();
  await PickDocument(listener);
  expect(listener.heard).toEqual([errorText]);
});

// With three already uploaded there is room for two, so `c.pdf` is cut before the types are
// checked, and the refused GIF doesn't give its place back. With six there is no room, and the
// files aren't checked at all.
test.each([
  [undefined, [unsupportedTypeText, 'a.pdf', 'c.pdf']],
  [3, ['Too many', unsupportedTypeText, 'a.pdf']],
  [6, ['Too many']],
])('three files beside %p of at most five', async (alreadyUploadedDocNumber, heard) => {
  pickFiles(aFile('a.pdf'), aFile('b.gif', { type: 'image/gif' }), aFile('c.pdf'));
  const listener = listen();
  await PickMultipleDocuments({
    ...listener,
    alreadyUploadedDocNumber,
    docLimit: 5,
    maxDocErrorMessage: 'Too many',
  });
  expect(listener.heard).toEqual(heard);
});

test('on iOS a photo that cannot be moved keeps its address', async () => {
  const photo = (fileName: string, type: string) => ({
    uri: `file:///${fileName}`,
    fileName,
    fileSize: 1,
    type,
  });
  jest
    .spyOn(pickers, 'choosePhotos')
    .mockResolvedValue({ assets: [photo('x.heic', 'image/heif'), photo('a.JPG', 'image/jpg')] });
  // The first move succeeds and the second fails, which shows that one failure spoils neither the
  // other photo nor the whole choice.
  jest.spyOn(fileSystem, 'move').mockResolvedValueOnce().mockRejectedValueOnce(new Error('Busy'));
  const selectDocResponse = await imageGalleryLaunch(2);
  expect(selectDocResponse.assets?.map(({ uri }) => uri)).toEqual([
    'file:///x.bin',
    'file:///a.JPG',
  ]);
  const listener = listen();
  checkPhoto({ ...listener, selectDocResponse });
  expect(listener.heard).toEqual(['x.bin.jpeg']);
});

// The permission starts out as `denied` in each case, so the outcome rests on the answer to the
// request. The same `denied` is final on Android but leaves the matter open on iOS.
test.each([
  ['android', 'denied', 'refused'],
  ['ios', 'denied', 'undecided'],
  ['ios', 'blocked', 'refused'],
  ['ios', 'granted', 'granted'],
] as const)(
  'on %s the answer %p about the camera counts as %p',
  async (system, answer, outcome) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(pickers, 'getCameraPermission').mockResolvedValue('denied');
    jest.spyOn(pickers, 'askForCamera').mockResolvedValue(answer);
    expect(await checkCameraPermission()).toBe(outcome);
  },
);
