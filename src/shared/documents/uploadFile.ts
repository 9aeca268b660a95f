import { isAxiosError } from 'axios';

import { step } from '@/app/product/useSubmit';
import { LocalizedStrings } from '@/localisation/strings';
import { fileUpload, UnreadableFile, type UploadOptions } from '@/platform/fileUpload';
import type { PickedFile } from '@/platform/pickers';
import { selectFileAction, type UploadAddresses } from '@/store/account/uploadThunks';
import type { useAppDispatch } from '@/store/hooks';

/** Asks for a place and sends the file there. Answers the address at which it is read. */
export async function uploadFile(
  dispatch: ReturnType<typeof useAppDispatch>,
  file: Omit<PickedFile, 'fileCopyUri'>,
  options?: UploadOptions,
): Promise<string> {
  const { put, get } = await step<UploadAddresses>((done, failed) =>
    dispatch(selectFileAction({ fileName: file.name, fileSize: file.size }, done, failed)),
  );
  await fileUpload.put(put, file, options);
  return get;
}

/** Why the file wasn't taken, for the customer. Nothing when the upload only broke off. */
export function getUploadRefusal(error: unknown): string | undefined {
  if (error instanceof UnreadableFile) return LocalizedStrings.fileUploads.errorText;
  return isAxiosError<{ message?: string }>(error) ? error.response?.data?.message : undefined;
}
