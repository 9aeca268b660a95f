import { Platform } from 'react-native';

import { streaming } from '@/app/request/client';
import { fileSystem } from '@/platform/fileSystem';

import { saveFile, viewPdf } from './documents';
import { deleteOpenedFiles } from './fileSystem';

jest.mock('@/platform/fileSystem', () => ({
  fileSystem: { downloads: 'file:///downloads', documents: 'file:///documents' },
}));
const files = {
  askToWrite: jest.fn(() => Promise.resolve('granted')),
  write: jest.fn<Promise<void>, [string]>(() => Promise.resolve()),
  open: jest.fn<Promise<void>, [string]>(() => Promise.resolve()),
  saveToPhotos: jest.fn<Promise<boolean>, [string]>(() => Promise.resolve(true)),
  clear: jest.fn(),
};
Object.assign(fileSystem, files);

const answer = (content: string, status = 200) => {
  streaming.fetch = () => Promise.resolve(new Response(content, { status }));
};
/** Which callbacks were called, in order. */
async function outcome(act: (...callbacks: (() => void)[]) => Promise<void>) {
  const calls: string[] = [];
  const names = ['success', 'failure', 'denied'];
  await act(...names.map((name) => () => void calls.push(name)));
  return calls;
}
const view = (url: string | undefined, name = 'Statement') =>
  outcome((done = () => {}, failed = () => {}, denied) =>
    viewPdf(url, name, 'Storage', 'May we?', done, failed, denied),
  );
const save = () =>
  outcome((done = () => {}, failed = () => {}, denied = () => {}) =>
    saveFile('https://x.example/qr', {}, 'QR', 'png', 'Storage', 'May we?', done, failed, denied),
  );

const url = 'https://x.example/statement';
beforeEach(() => {
  jest.clearAllMocks();
  answer('%PDF-1.4');
});

test('a document opens, then its caller hears of it', async () => {
  expect(await view(url, '../2024/03.pdf')).toEqual(['success']);
  expect(files.open).toHaveBeenCalledWith('file:///documents/..-2024-03.pdf');
});

test.each([
  ['no address', () => {}, undefined],
  ['an error', () => answer('%PDF-1.4', 404), url],
  ['a page instead of a document', () => answer('<html>Log in</html>'), url],
  ['no viewer', () => files.open.mockRejectedValueOnce(new Error('ENOAPP')), url],
])('%s is a failure, told once', async (_, prepare, address) => {
  prepare();
  expect(await view(address)).toEqual(['failure']);
});

test('a document that arrives after its customer has left is neither kept nor opened', async () => {
  streaming.fetch = () => {
    deleteOpenedFiles();
    return Promise.resolve(new Response('%PDF-1.4'));
  };
  expect(await view(url)).toEqual(['failure']);
  expect(files.write).not.toHaveBeenCalled();
});

test('pictures go where their owner looks for them', async () => {
  expect(await save()).toEqual(['success']);
  expect(files.saveToPhotos).toHaveBeenCalledWith(expect.stringMatching(/documents\/QR\d+\.png$/));
  files.saveToPhotos.mockRejectedValueOnce(new Error('Access to photo library was denied'));
  expect(await save()).toEqual(['denied']);
  files.saveToPhotos.mockResolvedValueOnce(false);
  expect(await save()).toEqual([]);

  const android = jest.replaceProperty(Platform, 'OS', 'android');
  expect(await save()).toEqual(['success']);
  expect(files.write.mock.lastCall?.[0]).toMatch(/downloads\/QR\d+\.png$/);
  answer('Not found', 404);
  expect(await save()).toEqual(['failure']);
  files.askToWrite.mockResolvedValueOnce('denied');
  expect(await save()).toEqual(['denied']);
  android.restore();
});
