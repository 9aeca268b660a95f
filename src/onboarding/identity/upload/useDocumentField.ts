/*
 * Translates between a form's value and the props of an upload control and a deletion popup. A
 * finished upload is written to the form as a document, and aborting or deleting writes null. What
 * the control shows is read back from that value, so the form has to pass on what `onChange` gave
 * it.
 */
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { captureMessage } from '@/services/crashReporting';
import type { DocUploadControlProps, DocUploadHandle } from '@/shared/documents/useDocUpload';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import type { DocType, DocumentFieldValue, KycDocument } from './kycDocuments';
import type { DocTheme } from './uploadThemes';

export interface DocumentFieldProps extends Pick<KycDocument, 'side' | 'type'> {
  label?: string;
  docType: DocType;
  disabled?: boolean;
  value?: DocumentFieldValue | null | '';
  onChange: (value: DocumentFieldValue | null) => void;
  onPreview?: () => void;
  onSelectFile?: () => void;
  onUploadingChange?: (isUploading: boolean) => void;
  modalTheme?: DocTheme;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Joins an upload control to a form's value, which is the only copy of the document. */
export function useDocumentField({
  docType,
  side,
  type,
  value,
  onChange,
  onPreview,
  onSelectFile,
  onUploadingChange,
}: DocumentFieldProps) {
  const ref = useRef<DocUploadHandle>(null);
  const [isAsking, ask, keep] = useBooleanState();
  // Null, undefined and an empty string all mean that the field is empty.
  const data = value ? value.data : undefined;
  const control: DocUploadControlProps = {
    ref,
    fileUrl: data?.url,
    fileInfo: { fileName: data?.name, fileSize: data?.size },
    // `type` is left out altogether when it isn't given, whereas `side` is written even if
    // undefined.
    onSuccessCb: ({ docFile: url, fileName: name, fileSize: size }) =>
      onChange({ docType, data: { size, name, url, deleted: false, side, ...(type && { type }) } }),
    onAbortUpload: () => {
      ref.current?.onAbort();
      onChange(null);
    },
    onDeleteDoc: ask,
    onPreviewCb: onPreview,
    onSelectFileCb: onSelectFile,
    onUploadingChange,
    onPreviewError: ({ fileName }) =>
      captureMessage(`Unable to open URL: kyc document; type - nric; name - ${fileName}`),
  };
  // Runs only once the popup confirms, as the control's own delete button merely asks.
  // `buildDocumentsPayload` skips the resulting null, so emptying a field doesn't mark the stored
  // record as deleted.
  const remove = () => {
    ref.current?.onDelete();
    onChange(null);
    keep();
  };
  return { control, deletion: { isAsking, onDelete: remove, onKeep: keep } };
}
