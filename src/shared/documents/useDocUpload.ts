import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

import { useHelper } from '@/forms-charts/form/useHelper';
import { useTranslations } from '@/localisation/context';
import type { PickedFile } from '@/platform/pickers';
import { captureException } from '@/services/crashReporting';
import { openURLOrFail } from '@/services/openURL';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

import { checkPhoto, PickDocument } from './fileChecks';
import { UPLOAD_STATES, type UploadBoxProps } from './uploadBox';
import { getUploadRefusal, uploadFile } from './uploadFile';

export interface UploadedFile {
  /** Where it is read. */
  docFile: string;
  fileName: string;
  fileSize: number;
}

/** Both lead back to the empty box. */
export interface DocUploadHandle {
  onAbort: () => void;
  onDelete: () => void;
}

export interface DocUploadControlProps {
  ref?: Ref<DocUploadHandle>;
  /** The document that is stored already. The box follows when it changes. */
  fileUrl?: string;
  fileInfo?: Pick<UploadBoxProps, 'fileName' | 'fileSize'>;
  /** A file that was picked elsewhere. It uploads at once. */
  initialDocToUpload?: PickedFile;
  onSelectFileCb?: () => void;
  onSuccessCb?: (file: UploadedFile) => void;
  /** The upload has failed, and the customer has been told. */
  onError?: (error: unknown) => void;
  /** For holding a form's button. Every `true` is followed by a `false`. */
  onUploadingChange?: (isUploading: boolean) => void;
  onPreviewCb?: () => void;
  onPreviewError?: (file: { fileName?: string }) => void;
  /** The owner asks the customer, then calls `onDelete` of the handle. Without it the file goes at once. */
  onDeleteDoc?: () => void;
  /** The owner calls `onAbort` of the handle. Without it the upload stops at once. */
  onAbortUpload?: () => void;
}

const showToastMessage = (text: string) => showToast(text, { type: 'error' });

/** Picking, uploading, opening and deleting one document. Answers the properties of its box. */
export function useDocUpload<Props extends DocUploadControlProps>({
  ref,
  fileUrl,
  fileInfo,
  initialDocToUpload,
  onSelectFileCb,
  onSuccessCb,
  onError,
  onUploadingChange,
  onPreviewCb,
  onPreviewError,
  onDeleteDoc,
  onAbortUpload,
  ...box
}: Props) {
  const dispatch = useAppDispatch();
  const { fileUploads } = useTranslations();
  const [running, setRunning] = useState(initialDocToUpload);
  const [progress, setProgress] = useState(0);
  const stored = fileUrl ? { docFile: fileUrl, ...fileInfo } : undefined;
  const [shown, setShown] = useState(stored);
  const [seenUrl, setSeenUrl] = useState(fileUrl);
  if (seenUrl !== fileUrl) {
    setSeenUrl(fileUrl);
    setShown(stored);
  }

  const tellUploading = useHelper(onUploadingChange);
  const finish = useHelper((file: UploadedFile) => {
    setRunning(undefined);
    setShown(file);
    onSuccessCb?.(file);
  });
  const fail = useHelper((error: unknown) => {
    captureException(error);
    showToastMessage(getUploadRefusal(error) || fileUploads.uploadFailedText);
    setRunning(undefined);
    onError?.(error);
  });
  useEffect(() => {
    if (!running) return undefined;
    const upload = new AbortController();
    const { signal } = upload;
    tellUploading(true);
    uploadFile(dispatch, running, { signal, onProgress: setProgress }).then(
      (docFile) =>
        signal.aborted || finish({ docFile, fileName: running.name, fileSize: running.size }),
      (error: unknown) => signal.aborted || fail(error),
    );
    return () => {
      upload.abort();
      tellUploading(false);
    };
  }, [running, dispatch, finish, fail, tellUploading]);

  const clear = () => {
    setRunning(undefined);
    setShown(undefined);
  };
  useImperativeHandle(ref, () => ({ onAbort: clear, onDelete: clear }));

  const checks = {
    showToastMessage,
    onSuccess: (file: PickedFile) => {
      onSelectFileCb?.();
      setProgress(0);
      setRunning(file);
    },
  };
  const atRest = shown ? UPLOAD_STATES.UPLOADED : UPLOAD_STATES.BROWSE;
  const state: UploadBoxProps = {
    uploadState: running ? UPLOAD_STATES.UPLOADING : atRest,
    progress,
    fileName: shown?.fileName,
    fileSize: shown?.fileSize,
    onSelect: (selectDocResponse) =>
      selectDocResponse ? checkPhoto({ ...checks, selectDocResponse }) : PickDocument(checks),
    abortUploading: onAbortUpload ?? clear,
    onDelete: onDeleteDoc ?? clear,
    onPreview: () => {
      if (!shown) return;
      onPreviewCb?.();
      openURLOrFail(shown.docFile).catch(() => onPreviewError?.({ fileName: shown.fileName }));
    },
  };
  return { ...box, ...state };
}
