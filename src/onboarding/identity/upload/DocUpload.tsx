import { UploadComponent, type UploadComponentProps } from '@/shared/documents/UploadComponent';
import { type DocUploadControlProps, useDocUpload } from '@/shared/documents/useDocUpload';

/** Takes one document, in the newer design. */
export function DocUpload(props: DocUploadControlProps & UploadComponentProps) {
  return <UploadComponent {...useDocUpload(props)} />;
}
