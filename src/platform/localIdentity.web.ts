import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { LOCAL_HOST } from '@/constants/links';

import type { GoogleAccount } from './googleSignIn.types';

/** Browsers are for development: there the local backend vouches for accounts of Google and Apple. */
export const hasLocalIdentity = !IS_BUILD_FOR_STORE;

/** Asks on the local provider's page who somebody is. Answers nothing when the page is closed. */
export function askForIdentity(provider: 'google' | 'apple'): Promise<GoogleAccount | undefined> {
  const address = `${LOCAL_HOST}/web/sign-in/${provider}`;
  const popup = window.open(
    `${address}?origin=${encodeURIComponent(location.origin)}`,
    'sign-in',
    'popup,width=420,height=640',
  );
  if (!popup) return Promise.reject(new Error('The browser has blocked the page'));
  return new Promise((resolve) => {
    const finish = (account?: GoogleAccount) => {
      window.removeEventListener('message', listen);
      clearInterval(watch);
      resolve(account);
    };
    const listen = ({ source, origin, data }: MessageEvent<GoogleAccount>) => {
      if (source === popup && origin === new URL(address).origin) finish(data);
    };
    let wasClosed = false;
    const watch = setInterval(() => {
      // The page closes itself right after it has answered, and the answer may still be on its way.
      if (wasClosed) finish();
      wasClosed = popup.closed;
    }, 500);
    window.addEventListener('message', listen);
  });
}
