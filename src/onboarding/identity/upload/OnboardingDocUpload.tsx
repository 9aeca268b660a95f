/*
 * Renders a document's upload control beside the popup that asks before a deletion.
 * `useDocumentField` derives the props of both from the form's value, so the two share one state
 * and must come from the same call.
 */
import { DeleteDocumentPopup } from '@/shared/documents/DeleteDocumentPopup';
import { DocUploadComponent } from '@/shared/documents/DocUploadComponent';

import { type DocumentFieldProps, useDocumentField } from './useDocumentField';

/** The form field of one document. */
export function OnboardingDocUpload(props: DocumentFieldProps) {
  const { label, disabled = false, modalTheme = 'light', style, testID } = props;
  const { control, deletion } = useDocumentField(props);
  return (
    <>
      <DocUploadComponent
        {...control}
        docName={label}
        docTheme={modalTheme}
        disabled={disabled}
        style={style}
        testID={testID}
      />
      <DeleteDocumentPopup {...deletion} />
    </>
  );
}
