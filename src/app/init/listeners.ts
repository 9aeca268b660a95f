import type { InitPayload } from './initPayload';

export type InitListener = (outcome: 'succeed' | 'failed', payload: InitPayload | unknown) => void;

const listeners: InitListener[] = [];

/** Told about the end of every start sequence. Answers the function that removes the listener. */
export function addInitApiListener(listener: InitListener) {
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

export const notifyInitListeners: InitListener = (outcome, payload) =>
  [...listeners].forEach((listener) => listener(outcome, payload));
