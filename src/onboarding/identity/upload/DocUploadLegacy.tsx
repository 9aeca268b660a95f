import { type DocUploadControlProps, useDocUpload } from '@/shared/documents/useDocUpload';

import UploadWidget, { type UploadWidgetProps } from './UploadWidget';

/** Takes one document, in the older design. */
export function DocUploadLegacy(props: DocUploadControlProps & UploadWidgetProps) {
  return <UploadWidget {...useDocUpload(props)} />;
}
