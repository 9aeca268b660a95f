/*
 * Fills the current route's name into a link template, copies the result and tells by a toast
 * whether that worked.
 */
import { navigation } from '@/app/navigation/navigation';
import { APP_ID, APP_STORE_ID } from '@/constants/build';
import { DYNAMIC_LINK_PREFIXES, SITE_URL } from '@/constants/links';
import { interpolate } from '@/localisation/interpolate';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/ui/feedback/showToast';

/**
 * The inner path and query are percent-encoded, so they stay part of `link` and don't mix with the
 * outer parameters. `UATLogin` gives `goto%2FUATLogin%3FisLoginRequired%3Dtrue`.
 */
const TEST_LINK =
  `${DYNAMIC_LINK_PREFIXES[0]}/?link=${SITE_URL}/goto%2F{{screenName}}%3FisLoginRequired%3Dtrue` +
  `&apn=${APP_ID}&ofl=${SITE_URL}/trade/&isi=${APP_STORE_ID}&ibi=${APP_ID}`;

const getTestLink = (screenName: string) => interpolate(TEST_LINK, { screenName });

/** A dynamic link to the screen in sight. */
export async function handleCopy() {
  // Without a current route the name is empty.
  const isCopied = await copyText(getTestLink(navigation.getCurrentRoute()?.name ?? ''));
  showToast(isCopied ? 'Deeplink copied to clipboard' : 'The clipboard can’t be used here');
}
