/** "copied" where there is nothing to share with: the text is on the clipboard instead. */
export type ShareOutcome = 'shared' | 'copied' | 'dismissed' | 'failed';

export type ShareText = (message: string) => Promise<ShareOutcome>;
