import { captureException } from './crashReporting';

const TYPES = ['jpeg', 'jpg', 'png', 'pdf', 'heic'];

/** Whether a document of this type ("image/png") can be uploaded. */
export function getIsFileTypeSupported(mimeType: string): boolean {
  const pieces = mimeType.split('/');
  const [, subtype] = pieces;
  if (subtype)
    return TYPES.some((type) => subtype.includes(type) || subtype.includes(type.toUpperCase()));
  const list = JSON.stringify(pieces);
  captureException(
    new Error(`Document mime type: ${mimeType} mimeType1: ${subtype}  mimeType: ${list}`),
  );
  return false;
}

const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

/** "4 MB" */
export function bytesToSize(bytes: number): string {
  if (bytes === 0) return '0 Byte';
  const unit = Math.min(Math.floor(Math.log2(bytes) / 10), UNITS.length - 1);
  return `${Math.round(bytes / 1024 ** unit)} ${UNITS[unit]}`;
}
