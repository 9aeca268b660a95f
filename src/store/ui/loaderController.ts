import { AppState } from 'react-native';

import { addBreadcrumb, captureMessage } from '@/services/crashReporting';
import { getStore } from '@/store/access';

import { addLoaderID, type LoaderTheme, removeLoaderID } from './slice';

/** A loader that nobody hides goes by itself after this much time in the foreground. */
const LONGEST = 10_000;

/** Shows the full-screen loader under an id of its own. `info` names the place that shows it. */
export function loaderController(info: string) {
  const id = String(Math.round(Math.random() * Date.now()));
  let isVisible = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let subscription: { remove: () => void } | undefined;

  const stopTimer = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  const startTimer = () => {
    stopTimer();
    timer = setTimeout(() => {
      addBreadcrumb(`Forcefully dismissing loader : ${info}`);
      captureMessage('ID loader timeout', { info });
      getStore().dispatch(removeLoaderID(id));
    }, LONGEST);
  };

  const hideLoader = () => {
    if (!isVisible) return;
    getStore().dispatch(removeLoaderID(id));
    isVisible = false;
    addBreadcrumb(`Dismissing loader : ${info}`);
    stopTimer();
    subscription?.remove();
  };

  const showLoader = (loaderTheme: LoaderTheme = 'dark') => {
    if (isVisible) hideLoader();
    getStore().dispatch(addLoaderID({ id, loaderTheme }));
    isVisible = true;
    addBreadcrumb(`Showing loader : ${info}`);
    startTimer();
    // Time in the background doesn't count: the answer may be waiting there as well.
    subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') startTimer();
      else stopTimer();
    });
  };

  return { showLoader, hideLoader };
}
