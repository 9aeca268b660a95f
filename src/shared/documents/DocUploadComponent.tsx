/*
 * Joins two halves: `useDocUpload` turns the props into those of the box, and `TitledUploadWidget`
 * draws it.
 */
import { TitledUploadWidget, type TitledUploadWidgetProps } from './TitledUploadWidget';
import { type DocUploadControlProps, useDocUpload } from './useDocUpload';

/** Takes one document, below its name. */
export function DocUploadComponent(props: DocUploadControlProps & TitledUploadWidgetProps) {
  return <TitledUploadWidget {...useDocUpload(props)} />;
}
