import { bytesToSize, readBytes } from '@/services/files';
import type { KycAnswer, UploadedDocument } from '@/store/user/records';

export type KycDocument = UploadedDocument;
export type KycDocuments = NonNullable<KycAnswer['documents']>;
export type DocType = 'identity' | 'residential';

/** What a document field holds. A new file's size is a number of bytes until it is sent. */
export interface DocumentFieldValue {
  docType: DocType;
  data: Omit<KycDocument, 'size'> & { size: number | string };
}

export const isDocument = (value: unknown): value is DocumentFieldValue =>
  typeof value === 'object' && value !== null && 'data' in value && Boolean(value.data);

const getDocFieldInitialValue = (
  data: KycDocument | undefined,
  docType: DocType,
): DocumentFieldValue | null => (data ? { docType, data } : null);

const inUse = (records: KycDocument[] = []) => records.filter(({ deleted }) => !deleted);

/** The stored documents that fill a form's fields. Older records tell their side by their order. */
export function getExistingDocs({ nric, identity, residential }: KycDocuments = {}) {
  const current = inUse(identity);
  const find = (place: number, side: KycDocument['side']) =>
    inUse(nric)[place] ??
    current.filter((record) => !record.side)[place] ??
    current.find((record) => record.side === side);
  return {
    frontDoc: getDocFieldInitialValue(find(0, 'FRONT'), 'identity'),
    backDoc: getDocFieldInitialValue(find(1, 'BACK'), 'identity'),
    residentialDoc: getDocFieldInitialValue(inUse(residential)[0], 'residential'),
  };
}

export function toSizeText(size: number | string): string {
  const bytes = readBytes(size);
  return bytes === undefined ? (size as string) : bytesToSize(bytes);
}

/** Each given document, followed by the stored ones that it supersedes. Other values of a form add nothing. */
export function buildDocumentsPayload(
  values: readonly unknown[],
  stored: KycDocuments = {},
  extra: Partial<KycDocument> = {},
): KycDocuments {
  const given = values.filter(isDocument);
  const documents: KycDocuments = {};
  for (const { docType, data } of given) {
    // Older records have no side, so a front and a back would supersede each other.
    const isKept = ({ url }: KycDocument) =>
      given.some((value) => value.docType === docType && value.data.url === url);
    const superseded = (stored[docType] ?? []).filter(
      (record) => record.side === data.side && !isKept(record),
    );
    (documents[docType] ??= []).push(
      { ...data, deleted: false, size: toSizeText(data.size), ...extra },
      ...superseded.map((record) => ({ ...record, deleted: true })),
    );
  }
  return documents;
}
