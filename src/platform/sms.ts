type Listener = (text: string) => void;

let listener: Listener | undefined;

/**
 * Messages that arrive while somebody waits for a code. The phone's keyboard offers the code by itself; a
 * deployment that registers the app for reading its own messages hands them to `receive`.
 */
export const sms = {
  startSmsListener: (next: Listener) => {
    listener = next;
  },
  removeListener: () => {
    listener = undefined;
  },
  receive: (text: string) => listener?.(text),
};
