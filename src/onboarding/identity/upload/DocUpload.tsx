import { UploadComponent, type UploadComponentProps } from './UploadComponent';
import { type DocUploadControlProps, useDocUpload } from './useDocUpload';

/** Takes one document, in the newer design. */
export function DocUpload(props: DocUploadControlProps & UploadComponentProps) {
  return <UploadComponent {...useDocUpload(props)} />;
}
