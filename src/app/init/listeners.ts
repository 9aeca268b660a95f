/** Gets the answer, or the error. */
export type InitListener = (outcome: 'succeed' | 'failed', payload: unknown) => void;

const listeners: InitListener[] = [];

/** Told about the end of every start sequence. Answers the function that removes the listener. @public */
export function addInitApiListener(listener: InitListener) {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

export const notifyInitListeners: InitListener = (outcome, payload) =>
  [...listeners].forEach((listener) => listener(outcome, payload));
