import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';
import type { PhotoPickResult } from '@/platform/pickers';
import { formatFileSize, readBytes } from '@/services/files';

export const UPLOAD_STATES = {
  BROWSE: 'browse',
  UPLOADING: 'uploading',
  UPLOADED: 'uploaded',
} as const;

/** What the boxes of both designs take. Each state is a component of its own, whose popups go with it. */
export interface UploadBoxProps {
  uploadState?: (typeof UPLOAD_STATES)[keyof typeof UPLOAD_STATES];
  /** From 0 to 1. */
  progress?: number;
  fileName?: string;
  /** Bytes, or a ready text. */
  fileSize?: number | string;
  browseText?: string;
  /** No file can be chosen. */
  disabled?: boolean;
  /** The file can't be deleted. */
  readonly?: boolean;
  docTheme?: DocTheme;
  abortUploading?: () => void;
  onSelect?: (result?: PhotoPickResult) => unknown;
  onPreview?: () => unknown;
  onDelete?: () => void;
}

export function getSizeText(size: UploadBoxProps['fileSize']) {
  const bytes = readBytes(size);
  return bytes === undefined ? String(size ?? '') : formatFileSize(bytes, 2);
}
