/*
 * Takes files from the document picker, the camera or the gallery and hands on those that pass.
 * The paths meet in `check`, which shows a toast for each refused file and calls `onSuccess` just
 * when at least one is left. The versions for a single file go the same way through `forOne`. A
 * picker that fails is reported and gets a toast, unless the caller takes the error by `onError`.
 */
import { Platform } from 'react-native';

import { MAX_FILE_SIZE } from '@/constants/limits';
import { FILE_FORMATS } from '@/constants/patterns';
import { LocalizedStrings } from '@/localisation/strings';
import {
  type PhotoAsset,
  type PhotoPickResult,
  type PickedFile,
  pickers,
} from '@/platform/pickers';
import { captureException } from '@/services/crashReporting';
import { getIsFileTypeSupported } from '@/services/files';

interface Check<Result> {
  onSuccess: (result: Result) => void;
  showToastMessage: (text: string) => void;
}

interface FileCheck<Result> extends Check<Result> {
  /** The picker has failed. In place of the toast. */
  onError?: (error: unknown) => void;
}

interface CountLimit {
  maxDocErrorMessage?: string;
  alreadyUploadedDocNumber?: number;
  docLimit?: number;
}

interface PhotoCheck<Result> extends Check<Result> {
  selectDocResponse: PhotoPickResult;
}

/** Android's camera names its files by a UUID, of which the last group is enough to tell them apart. */
const TEMPORARY_PREFIX = /^[\da-f]{8}(?:-[\da-f]{4}){3}-/;

/**
 * The first reason wins: type, then emptiness, then size. A file of exactly `MAX_FILE_SIZE` still
 * passes.
 */
function getRefusal({ type, size }: PickedFile) {
  const { unsupportedTypeText, sizeTooLargeText, errorText } = LocalizedStrings.fileUploads;
  if (!getIsFileTypeSupported(type)) return unsupportedTypeText;
  if (size === 0) return errorText;
  return size > MAX_FILE_SIZE ? sizeTooLargeText : undefined;
}

/**
 * Completes a name that `FILE_FORMATS` doesn't match from the second half of the type: "scan" with
 * "application/pdf" becomes "scan.pdf".
 */
const withExtension = (file: PickedFile): PickedFile =>
  FILE_FORMATS.test(file.name)
    ? file
    : { ...file, name: `${file.name}.${file.type.split('/')[1]}` };

/** Hands on the files that pass. Each of the others gets a toast. */
function check(files: PickedFile[], { onSuccess, showToastMessage }: Check<PickedFile[]>) {
  // This also covers `onSuccess`: what it throws at once is reported and goes no further. A
  // promise it returns isn't awaited, so a later rejection isn't caught here.
  try {
    const passed = files.filter((file) => {
      const refusal = getRefusal(file);
      if (refusal) showToastMessage(refusal);
      return !refusal;
    });
    if (passed.length > 0) onSuccess(passed.map(withExtension));
  } catch (error) {
    captureException(error);
  }
}

function showFailure(error: unknown, showToastMessage: (text: string) => void) {
  captureException(error);
  showToastMessage(LocalizedStrings.fileUploads.errorText);
}

/**
 * A failure answers an empty list, with which the callers carry on without calling `onSuccess`.
 * `never` lets options for one file and for several both fit, as `onSuccess` isn't called here.
 */
async function chooseFiles(multiple: boolean, { onError, showToastMessage }: FileCheck<never>) {
  try {
    return await pickers.chooseFiles({ multiple });
  } catch (error) {
    if (onError) onError(error);
    else showFailure(error, showToastMessage);
    return [];
  }
}

/**
 * A file without a type is dropped with no toast, unlike one whose type is unsupported.
 */
const hasType = ({ type }: PickedFile) => Boolean(type);

const forOne = ({ onSuccess, showToastMessage }: Check<PickedFile>): Check<PickedFile[]> => ({
  showToastMessage,
  onSuccess: ([file]) => file && onSuccess(file),
});

/** Opens the document picker for one file. */
export async function PickDocument(options: FileCheck<PickedFile>): Promise<void> {
  const files = await chooseFiles(false, options);
  check(files.slice(0, 1).filter(hasType), forOne(options));
}

export async function PickMultipleDocuments(
  options: FileCheck<PickedFile[]> & CountLimit,
): Promise<void> {
  const { alreadyUploadedDocNumber: taken, docLimit, maxDocErrorMessage = '' } = options;
  const files = await chooseFiles(true, options);
  // With 3 taken and a limit of 5 there is room for 2: picking 4 shows the message once and checks
  // the first 2. Without `taken`, or with a limit that is missing or 0, there is no bound.
  // `Math.max` matters because `slice` would count a negative end from the back.
  const room = taken !== undefined && docLimit ? Math.max(docLimit - taken, 0) : Infinity;
  if (files.length > room) options.showToastMessage(maxDocErrorMessage);
  check(files.slice(0, room).filter(hasType), options);
}

const toFile = ({ uri, fileName, fileSize, type }: PhotoAsset): PickedFile => ({
  fileCopyUri: uri,
  name: Platform.OS === 'ios' ? fileName : fileName.replace(TEMPORARY_PREFIX, 'IMG_'),
  size: fileSize,
  type,
  uri,
});

/** Checks what the camera or the gallery has brought. The gallery has limited their number. */
export function SelectMultipleDocumentsUpload(options: PhotoCheck<PickedFile[]>): void {
  // A cancelled pick ends here without a toast, before errors or files are looked at.
  const { didCancel, error, assets = [] } = options.selectDocResponse;
  if (didCancel) return;
  if (error) showFailure(error, options.showToastMessage);
  else check(assets.map(toFile), options);
}

/**
 * Takes the place of a photo that the result lacks. Its size of 0 makes `getRefusal` refuse it, so
 * the customer gets a toast where an empty list would pass in silence.
 */
const NO_PHOTO: PhotoAsset = { uri: '', fileName: '', fileSize: 0, type: '' };

/** The same for one photo. */
export function checkPhoto({ selectDocResponse, ...options }: PhotoCheck<PickedFile>): void {
  SelectMultipleDocumentsUpload({
    ...forOne(options),
    selectDocResponse: {
      ...selectDocResponse,
      assets: [selectDocResponse.assets?.[0] ?? NO_PHOTO],
    },
  });
}
