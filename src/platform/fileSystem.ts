import { File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform, Share } from 'react-native';

import type { FileSystem } from './fileSystem.types';
import { mimeTypeOf } from './mimeTypes';

const isAndroid = Platform.OS === 'android';
/** From this version on the downloads take files without a permission. */
const OPEN_DOWNLOADS = 33;
/** From this version on the downloads are no folder. */
const DOWNLOADS_APART = 29;

/** What Apple's sheet calls "Save Image". */
const SAVE_IMAGE = 'com.apple.UIKit.activity.SaveToCameraRoll';

const cache = Paths.cache.uri.replace(/\/$/, '');
// Android's downloads are no folder that an app writes to: a file is made here and handed over.
const downloads = `${cache}/downloads`;
const documents = `${cache}/documents`;
/** Cameras, pickers and the viewer for documents never delete what they have put beside these two. */
const COPIES = /^(?:documents|downloads|Camera|ImagePicker|DocumentPicker|.+\.pdf)$/;

/** Cameras give plain paths. */
const fileAt = (address: string) =>
  new File(address.startsWith('/') ? `file://${encodeURI(address)}` : address);
const pathOf = (address: string) => decodeURIComponent(address.replace('file://', ''));

const loadNative = async () => (await import('react-native-blob-util')).default;

/** Copies a file to where other apps see it. */
async function publish(address: string, collection: 'Download' | 'Image') {
  const path = pathOf(address);
  const name = path.split('/').at(-1) ?? path;
  const native = await loadNative();
  await native.MediaCollection.copyToMediaStore(
    { name, parentFolder: '', mimeType: mimeTypeOf(name) },
    collection,
    path,
  );
}

export const fileSystem: FileSystem = {
  downloads,
  documents,

  askToWrite: async (title, message) => {
    if (!isAndroid || Number(Platform.Version) >= OPEN_DOWNLOADS) return 'granted';
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    return PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE, {
      title,
      message,
      buttonPositive: 'OK',
    });
  },

  write: async (address, content) => {
    const file = fileAt(address);
    file.create({ intermediates: true, overwrite: true });
    file.write(content);
    if (isAndroid && address.startsWith(downloads)) await publish(address, 'Download');
  },

  downloadPdf: async (url, name, description) => {
    const native = await loadNative();
    const place =
      Number(Platform.Version) >= DOWNLOADS_APART
        ? { storeInDownloads: true }
        : { path: `${native.fs.dirs.LegacyDownloadDir}/${name}` };
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      mime: mimeTypeOf(name),
      title: name,
      description,
      ...place,
    };
    await native.config({ addAndroidDownloads }).fetch('GET', url);
  },

  open: async (address) => {
    const path = pathOf(address);
    const native = await loadNative();
    if (isAndroid) await native.android.actionViewIntent(path, mimeTypeOf(path));
    else await native.ios.openDocument(path);
  },

  saveToPhotos: async (address) => {
    if (isAndroid) {
      await publish(address, 'Image');
      return true;
    }
    // The system's own sheet puts a picture among the photos, without access to the others. It can do more with it.
    const answer = await Share.share({ url: address });
    return answer.action === Share.sharedAction && answer.activityType === SAVE_IMAGE;
  },

  remove: (address) => {
    const file = fileAt(address);
    if (file.exists) file.delete();
  },

  move: (from, to) => fileAt(from).move(fileAt(to), { overwrite: true }),

  getSize: async (address) => {
    const file = fileAt(address);
    if (!file.exists) throw new Error('There is no such file');
    return file.size;
  },

  clear: () => {
    const files = Paths.cache.exists ? Paths.cache.list() : [];
    for (const file of files) if (COPIES.test(file.name)) file.delete();
  },
};
