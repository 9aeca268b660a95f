const types: Partial<Record<string, string>> = {
  pdf: 'application/pdf',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
};

/** The type of a file, after its name's ending. */
export const mimeTypeOf = (name: string) =>
  types[name.split('.').at(-1)?.toLowerCase() ?? ''] ?? 'application/octet-stream';

/** Services answer with a page of their own when something is wrong, now and then even with status 200. */
export const isPdf = (content: Uint8Array) =>
  String.fromCharCode(...content.subarray(0, 1024)).includes('%PDF-');
