import { useSyncExternalStore } from 'react';

const viewport = window.visualViewport;

function subscribe(onChange: () => void) {
  viewport?.addEventListener('resize', onChange);
  viewport?.addEventListener('scroll', onChange);
  return () => {
    viewport?.removeEventListener('resize', onChange);
    viewport?.removeEventListener('scroll', onChange);
  };
}

/** How much of the page's lower end the on-screen keyboard covers. A page zoomed in has no keyboard. */
const coveredHeight = () =>
  viewport && viewport.scale === 1
    ? Math.max(0, Math.round(window.innerHeight - viewport.height - viewport.offsetTop))
    : 0;

export function useAndroidKeyboard() {
  const height = useSyncExternalStore(subscribe, coveredHeight);
  return { isVisible: height > 0, height };
}
