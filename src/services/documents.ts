import { Platform } from 'react-native';

import { fileSystem } from '@/platform/fileSystem';

import { captureException, captureMessage } from './crashReporting';
import { downloadDirectoryPath, downloadFile } from './fileSystem';

type Callback = () => void;
/** "elsewhere" is where its owner wanted a picture, and nobody has to tell them. */
type Outcome = 'done' | 'failed' | 'denied' | 'elsewhere';

/** Names come from services: none of their signs may lead to another folder. */
const addressIn = (folder: string, name: string) =>
  `${folder}/${encodeURIComponent(name.replace(/[/\\:*?"<>|]+/g, '-'))}`;

export const requestDownloadPermissionAndroid = (title: string, message: string) =>
  fileSystem.askToWrite(title, message);

async function putAmongPhotos(path: string): Promise<Outcome> {
  try {
    return (await fileSystem.saveToPhotos(path)) ? 'done' : 'elsewhere';
  } catch (error) {
    // "Access to photo library was denied"
    return error instanceof Error && error.message.includes('denied') ? 'denied' : 'failed';
  }
}

function tell(outcome: Outcome, done: Callback, failed: Callback, denied: Callback) {
  ({ done, failed, denied, elsewhere: () => {} })[outcome]();
}

/** @public */
export async function savePhotoToIOSCameraRoll(
  path: string,
  onSuccess: Callback,
  onFailure: Callback,
  onPermissionDenied: Callback,
) {
  const outcome = await putAmongPhotos(path);
  tell(outcome, onSuccess, onFailure, onPermissionDenied);
}

/**
 * Puts a picture that the app has drawn among the photos; false if its owner wanted it elsewhere. No copy of it stays
 * with the app, also after a failure.
 */
export async function savePicture(
  content: Uint8Array<ArrayBuffer>,
  name: string,
  permissionTitle: string,
  permissionMessage: string,
) {
  const permission = await requestDownloadPermissionAndroid(permissionTitle, permissionMessage);
  if (permission !== 'granted') throw new Error('The picture may not be saved');
  const address = addressIn(fileSystem.documents, name);
  try {
    await fileSystem.write(address, content);
    return await fileSystem.saveToPhotos(address);
  } finally {
    fileSystem.remove(address);
  }
}

/**
 * Saves a picture or a file where its owner finds it. One of the callbacks is called, unless the owner has sent it
 * elsewhere or has thought better of it.
 */
export async function saveFile(
  fromUrl: string,
  headers: Record<string, string> | undefined,
  prefix: string,
  extension: string,
  permissionTitle: string,
  permissionMessage: string,
  onSuccess: Callback,
  onFailure: Callback,
  onPermissionDenied: Callback,
) {
  const isIOS = Platform.OS === 'ios';
  const folder = isIOS ? fileSystem.documents : downloadDirectoryPath;
  const toFile = addressIn(folder, `${prefix}${Date.now()}.${extension}`);

  const save = async (): Promise<Outcome> => {
    const permission = await requestDownloadPermissionAndroid(permissionTitle, permissionMessage);
    if (permission !== 'granted') return 'denied';
    const status = await downloadFile({ fromUrl, headers, toFile });
    if (status !== 200) {
      captureMessage('Failed to save QR code', { status });
      return 'failed';
    }
    return isIOS ? putAmongPhotos(toFile) : 'done';
  };
  const outcome = await save().catch(() => 'failed' as const);
  tell(outcome, onSuccess, onFailure, onPermissionDenied);
}

/** Opens a document in the phone's own viewer. Exactly one of the callbacks is called, once it is open or can't be. */
export async function viewPdf(
  fromUrl: string | undefined,
  name: string,
  permissionTitle: string,
  permissionMessage: string,
  onSuccess: Callback,
  onFailure: Callback,
  onPermissionDenied: Callback = onFailure,
) {
  const folder = Platform.OS === 'android' ? downloadDirectoryPath : fileSystem.documents;
  const toFile = addressIn(folder, name.endsWith('.pdf') ? name : `${name}.pdf`);

  const open = async (): Promise<Outcome> => {
    if (!fromUrl) return 'failed';
    const permission = await requestDownloadPermissionAndroid(permissionTitle, permissionMessage);
    if (permission !== 'granted') return 'denied';
    const status = await downloadFile({ fromUrl, toFile });
    if (status !== 200) throw new Error(`The document's address answers with status ${status}`);
    await fileSystem.open(toFile);
    return 'done';
  };
  const outcome = await open().catch((error: unknown) => {
    captureException(error);
    return 'failed' as const;
  });
  tell(outcome, onSuccess, onFailure, onPermissionDenied);
}
