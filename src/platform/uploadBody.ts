/** The phone's networking reads the file by itself, so it never passes through the script's memory. */
export const getUploadBody = (uri: string) =>
  Promise.resolve({ uri } as unknown as XMLHttpRequestBodyInit);
