import { type Ref, useImperativeHandle } from 'react';

import { announce } from '@/platform/announce';

import { ToastLayer } from './ToastLayer';
import { type ToastOptions, toasts } from './toastQueue';

interface ToastHost {
  show: (text: string, options: ToastOptions) => void;
}

const DEFAULTS: ToastOptions = {
  type: 'default',
  variant: 'variant1',
  duration: 'short',
  showInfoIcon: false,
};
/** What went wrong stays until it is read or closed. */
const ERROR_DEFAULTS: ToastOptions = { ...DEFAULTS, variant: 'variant2', duration: 'notice' };

let host: ToastHost | null = null;

interface ToastProps {
  /** Tells which toasts aren't worth showing now. */
  isPointless?: (options: ToastOptions) => boolean;
}

function ToastUI({ ref, isPointless }: ToastProps & { ref?: Ref<ToastHost> }) {
  useImperativeHandle(ref, () => ({
    show(text, options) {
      if (isPointless?.(options)) return;
      toasts.add({ text, ...options });
      announce(text);
    },
  }));
  return <ToastLayer />;
}

/** The app's toasts. It stands once at the root, above all screens. */
export function ZUIToast(props: ToastProps) {
  return (
    <ToastUI
      {...props}
      ref={(mounted) => {
        host = mounted;
      }}
    />
  );
}

/** Shows a toast after those that wait already. */
ZUIToast.show = (text: string, options: Partial<ToastOptions> = {}) =>
  host?.show(text, { ...(options.type === 'error' ? ERROR_DEFAULTS : DEFAULTS), ...options });

export { ZUIToast as Toast };
