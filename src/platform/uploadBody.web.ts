/** Files that were chosen or taken have an address of the browser's own. */
export const getUploadBody = async (uri: string): Promise<XMLHttpRequestBodyInit> =>
  (await fetch(uri.replace(/^file:\/\/(?=blob:|data:)/, ''))).blob();
