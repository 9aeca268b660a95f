/*
 * Opens the camera or the gallery and settles the permission for the camera. On iOS each picture
 * of a known type is renamed to end in ".bin" before the result is handed on; elsewhere results
 * pass unchanged. Callers have to ask `checkCameraPermission` before `cameraLaunch`, which doesn't
 * ask itself.
 */
import { Platform } from 'react-native';

import {
  type PhotoAsset,
  type PhotoOptions,
  type PhotoPickResult,
  pickers,
} from '@/platform/pickers';
import { captureMessage } from '@/services/crashReporting';
import { moveFile } from '@/services/fileSystem';

const isIOS = () => Platform.OS === 'ios';

const JPEG = { ending: /\.jpe?g$/i, type: 'image/jpeg' };
const RENAMED: Partial<Record<string, { ending: RegExp; type: string }>> = {
  'image/jpeg': JPEG,
  'image/jpg': JPEG,
  'image/png': { ending: /\.png/, type: 'image/png' },
  'image/heif': { ending: /\.heic/, type: 'image/jpeg' },
};

/** iOS encodes a file anew while sending it when its name is that of a picture. */
async function updateImageSource(asset: PhotoAsset): Promise<PhotoAsset> {
  const rule = RENAMED[asset.type];
  if (!rule) return asset;
  const uri = asset.uri.replace(rule.ending, '.bin');
  // If the ending didn't match there is nothing to move. The new address is used just when the
  // move succeeded, since otherwise the picture still lies at the old one.
  const isMoved = uri !== asset.uri && (await moveFile(decodeURIComponent(asset.uri), uri));
  return {
    ...asset,
    uri: isMoved ? uri : asset.uri,
    fileName: asset.fileName.replace(rule.ending, '.bin'),
    type: rule.type,
  };
}

async function prepare(result: PhotoPickResult): Promise<PhotoPickResult> {
  if (!isIOS() || !result.assets) return result;
  const assets: PhotoAsset[] = [];
  for (const asset of result.assets) assets.push(await updateImageSource(asset));
  return { ...result, assets };
}

/** Asks where it still may. "refused" is worth a word about the settings, "undecided" isn't. */
export async function checkCameraPermission(): Promise<'granted' | 'refused' | 'undecided'> {
  try {
    const known = await pickers.getCameraPermission();
    const permission = known === 'denied' ? await pickers.askForCamera() : known;
    if (permission === 'granted') return 'granted';
    // After the question, "denied" is "undecided" on iOS and "refused" elsewhere. Other answers
    // short of "granted" are "refused" on both.
    return permission === 'denied' && isIOS() ? 'undecided' : 'refused';
  } catch (error) {
    captureMessage(
      isIOS() ? 'iOS camera permission request failed' : 'Android camera permission request failed',
      { error },
    );
    // A failed check neither opens the camera nor sends the customer to the settings.
    return 'undecided';
  }
}

export const cameraLaunch = async (options?: PhotoOptions) =>
  prepare(await pickers.takePhoto(options));

/**
 * The order counts: `options` may override the quality of 1, but not the limit.
 */
export const imageGalleryLaunch = async (selectionLimit: number, options?: PhotoOptions) =>
  prepare(await pickers.choosePhotos({ quality: 1, ...options, selectionLimit }));
