/** The key that a customer types where the QR code can't be scanned. */
export const secretOf = (uri: string) => /secret=([^&]*)/.exec(uri)?.[1] ?? '';
