import { streaming } from '@/app/request/client';
import { fileUpload } from '@/platform/fileUpload';
import { type PickedFile, pickers } from '@/platform/pickers';
import { writeDocument } from '@backend/pages/document';

export const aFile = (name: string, rest?: Partial<PickedFile>): PickedFile => ({
  uri: `file:///cache/${name}`,
  fileCopyUri: `file:///cache/${name}`,
  name,
  size: 2048,
  type: 'application/pdf',
  ...rest,
});

/** Uploads reach the backend of the test, without a phone's networking. */
export const carryUploads = () =>
  jest.spyOn(fileUpload, 'put').mockImplementation(async (url, { uri }) => {
    const answer = await streaming.fetch(url, { method: 'PUT', body: writeDocument(uri) });
    if (!answer.ok) throw new Error(`The upload was answered with status ${answer.status}`);
  });

/** What the document picker answers from now on. */
export const pickFiles = (...files: PickedFile[]) =>
  jest.spyOn(pickers, 'chooseFiles').mockResolvedValue(files);
