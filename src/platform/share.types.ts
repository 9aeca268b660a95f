/** "copied" where there is nothing to share with: the text is on the clipboard instead. */
type ShareOutcome = 'shared' | 'copied' | 'dismissed' | 'failed';

/** `onError` hears why it failed. */
export type ShareText = (
  message: string,
  onError?: (error: unknown) => void,
) => Promise<ShareOutcome>;
