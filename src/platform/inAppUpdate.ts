const CANCELLED = 'RESULT_CANCELED';

/** The update service of the phone's store. A deployment brings its client; without it there is none. */
export const inAppUpdate = {
  /** Updates the app without leaving it. Fails as cancelled when the customer declines. */
  start: (): Promise<void> => Promise.reject(new Error('unsupported')),

  /** The service answers with an error, or with the text of one. */
  isCancelled(error: unknown): boolean {
    if (typeof error === 'string') return error.includes(`"${CANCELLED}"`) || error === CANCELLED;
    return (error as { message?: unknown } | undefined)?.message === CANCELLED;
  },
};
