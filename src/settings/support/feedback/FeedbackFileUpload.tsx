import { useRef } from 'react';

import { useTranslations } from '@/localisation/context';
import { captureMessage } from '@/services/crashReporting';
import { DocUploadComponent } from '@/shared/documents/DocUploadComponent';
import type { DocUploadHandle } from '@/shared/documents/useDocUpload';

interface FeedbackFileUploadProps {
  onChange: (imageUrls: string[]) => void;
  /** With the picture's address. */
  onSuccessCb?: (url: string) => void;
  onSelectFileCb?: () => void;
  onUploadPopupClose?: () => void;
  onUploadingChange?: (isUploading: boolean) => void;
  /** The owner asks the customer, then tells the control to delete or to stop. */
  onDeleteDoc?: (control: DocUploadHandle | null) => void;
  onAbortUpload?: (control: DocUploadHandle | null) => void;
  testID?: string;
}

/** Takes one picture; another one takes its place. */
export function FeedbackFileUpload({
  onChange,
  onSuccessCb,
  onSelectFileCb,
  onUploadPopupClose,
  onUploadingChange,
  onDeleteDoc,
  onAbortUpload,
  testID,
}: FeedbackFileUploadProps) {
  const texts = useTranslations().brand_refresh.feedback_modal.form_fields;
  const control = useRef<DocUploadHandle>(null);
  return (
    <DocUploadComponent
      ref={control}
      docName={texts.upload_image_text}
      testID={testID}
      onSelectFileCb={onSelectFileCb}
      onUploadPopupClose={onUploadPopupClose}
      onUploadingChange={onUploadingChange}
      onSuccessCb={({ docFile }) => {
        onChange(docFile ? [docFile] : []);
        if (docFile) onSuccessCb?.(docFile);
      }}
      onDeleteDoc={onDeleteDoc && (() => onDeleteDoc(control.current))}
      onAbortUpload={onAbortUpload && (() => onAbortUpload(control.current))}
      onPreviewError={({ fileName }) =>
        captureMessage(`Unable to open URL: feedback document ${fileName}`)
      }
    />
  );
}
