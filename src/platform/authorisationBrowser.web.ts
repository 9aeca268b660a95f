import type { AuthorisationBrowser, AuthorisationResult } from './authorisationBrowser.types';
import { dialogStyle } from './pageDialog';

const styles = {
  dialog: {
    ...dialogStyle,
    display: 'flex',
    flexDirection: 'column',
    width: 'min(400px, calc(100vw - 24px))',
    height: 'min(680px, calc(100dvh - 48px))',
    maxWidth: 'none',
    padding: '0',
    overflow: 'hidden',
    background: '#FFF',
  },
  cancel: {
    alignSelf: 'flex-end',
    minHeight: '44px',
    padding: '0 16px',
    border: '0',
    background: 'none',
    color: '#2352D1',
    font: 'inherit',
    cursor: 'pointer',
  },
  frame: { flex: '1', border: '0' },
};

let finishOpen: ((result: AuthorisationResult) => void) | undefined;

/** A frame, since browsers block a window that opens after a request. Its return page posts its address. */
export const authorisationBrowser: AuthorisationBrowser = {
  isAvailable: () => Promise.resolve(true),

  open({ url, returnAddress, title, cancelText }) {
    authorisationBrowser.close();
    const dialog = document.createElement('dialog');
    const cancel = document.createElement('button');
    const frame = document.createElement('iframe');
    Object.assign(dialog.style, styles.dialog);
    Object.assign(cancel.style, styles.cancel);
    Object.assign(frame.style, styles.frame);
    dialog.setAttribute('aria-label', title);
    cancel.textContent = cancelText;
    frame.title = title;
    frame.setAttribute('sandbox', 'allow-scripts allow-forms allow-same-origin');
    frame.src = url;
    dialog.append(cancel, frame);
    document.body.append(dialog);

    return new Promise((resolve) => {
      const listen = ({ source, origin, data }: MessageEvent<{ arrivedAt?: unknown } | null>) => {
        if (source !== frame.contentWindow || origin !== new URL(returnAddress).origin) return;
        const address = data?.arrivedAt;
        if (typeof address === 'string' && address.startsWith(`${returnAddress}?`))
          finish({ type: 'success', url: address });
      };
      const finish = (result: AuthorisationResult) => {
        finishOpen = undefined;
        window.removeEventListener('message', listen);
        dialog.remove();
        resolve(result);
      };
      finishOpen = finish;
      window.addEventListener('message', listen);
      cancel.onclick = () => dialog.close();
      dialog.onclose = () => finish({ type: 'cancel' });
      dialog.showModal();
    });
  },

  close: () => finishOpen?.({ type: 'dismiss' }),
};
