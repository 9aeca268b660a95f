import { Platform } from 'react-native';

import { noteAct } from '@/app/navigation/customerStep';
import {
  APP_PATHS,
  ATTRIBUTION_PREFIXES,
  DYNAMIC_LINK_PREFIXES,
  MARKETING_URL,
  URLS,
  URLS_MAY_REQUIRE_AUTH,
  URLS_REQUIRE_AUTH,
  VALID_URL_PREFIXES,
} from '@/constants/links';
import { selectAppCountry } from '@/localisation/store/selectors';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { openPage } from '@/platform/pageBrowser';
import { push } from '@/platform/push';
import { systemLinks } from '@/platform/systemLinks';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureMessage } from '@/services/crashReporting';
import { MoEngageService } from '@/services/engagement';
import { openURLOrFail } from '@/services/openURL';
import { getStore } from '@/store/access';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { setDidDeepLinkOpenApp } from '@/store/ui/slice';
import { getLoggedIn } from '@/store/user/selectors';
import { getAllUrlParams } from '@/utils/url';

import { DeepLinkService } from './deepLinkService';
import { PUBLIC_SCREENS } from './linkableScreens';
import {
  describeLink,
  getRegionOfPrefix,
  getScreenName,
  isBelow,
  isGotoLink,
} from './linkFunctions';

/** Where a link came from, as analytics knows it. */
type LinkKind =
  | 'firebase_dynamic_link'
  | 'firebase_push_notification_link'
  | 'universal_link'
  | 'onelink'
  | 'firebase_dynamic_link_subscribe'
  | 'firebase_push_notification_subscribe'
  | 'universal_link_subscribe';

/** A screen that waits for a certain link sees each one first, and answers true when it was that one. */
export const deeplinkSub: { onDeeplink?: (url: string) => boolean } = {};

export const isDynamicLinkUrl = (url: string) =>
  DYNAMIC_LINK_PREFIXES.some((prefix) => isBelow(url.toLowerCase(), prefix));
export const isOnelinkUrl = (url: string) =>
  ATTRIBUTION_PREFIXES.some((prefix) => isBelow(url, prefix));

/** The path inside the app, whether it needs a login, and the prefix; nothing for links that aren't ours. */
export function getPathWithAuth(
  url: string,
  loggedIn: boolean,
): [path: string, needsLogin: boolean, prefix: string] | [] {
  const prefix = VALID_URL_PREFIXES.find((one) => isBelow(url, one));
  if (prefix === undefined) return [];
  const rest = url.slice(prefix.length);
  const path = (isOnelinkUrl(url) ? '/goto' : '') + (rest && rest.replace(/^\/*/, '/'));
  if (isGotoLink(path)) return [path, !PUBLIC_SCREENS.includes(getScreenName(path)), prefix];
  const segments = [
    ...URLS_REQUIRE_AUTH,
    MARKETING_URL,
    ...(loggedIn ? URLS_MAY_REQUIRE_AUTH : []),
  ];
  return [path, segments.some((segment) => isBelow(path, `/${segment}`)), prefix];
}

/**
 * These tell the navigator which screen of a screen to open, and a screen that its data is there or which of our links
 * Back follows. That is for the app to say: its own links open every screen.
 */
const RESERVED = ['screen', 'isFetchTriggered', 'backNavigationDeeplinkUrl'];

/** Names are read as the navigator will read them, escaped letters included. */
const withoutReserved = (path: string) =>
  path.replace(/[^&?]+&?/g, (parameter) => {
    const [name = ''] = new URLSearchParams(parameter).keys();
    return RESERVED.includes(name) ? '' : parameter;
  });

/**
 * The phone, or who has sent the link, believes that the address belongs to the app. Android would hand it back to the
 * app, again and again, unless a browser is named.
 */
async function leaveToBrowser(url: string) {
  try {
    await (Platform.OS === 'android' ? openPage(url) : openURLOrFail(url));
  } catch {
    captureMessage('Deeplinking: no app opens the link', { url: describeLink(url) });
  }
}

function handleLink(url: string, kind: LinkKind, skipDelay: boolean) {
  if (!url) return;
  const state = getStore().getState();
  const isKnown = getLoggedIn(state);
  const description = `path: ${describeLink(url)}`;
  logAnalytics(['deep_links', `${kind}_open`, [{ name: 'Label1', desc: description }]]);

  const [path, needsLogin = false, prefix = ''] = getPathWithAuth(url, isKnown);
  const isOnWeb = url.startsWith('https://');
  if (path === undefined || (isOnWeb && !APP_PATHS.some((start) => isBelow(path, start)))) {
    // The phone hands over all of some hosts; of other sources, only pages of ours are opened.
    const mayOpen = path !== undefined || kind.startsWith('universal_link');
    if (isOnWeb && mayOpen) void leaveToBrowser(url);
    return;
  }
  const region = getRegionOfPrefix(prefix);
  const isForCustomer = needsLogin && (!region || region === selectAppCountry(state));
  const isCustomer = isKnown || getIsUserAuthenticated(state);
  if (isCustomer && !isForCustomer && !isBelow(path, URLS.CREATE_ACCOUNT)) return;
  DeepLinkService.setDeepLinkData({
    url: withoutReserved(path),
    isAuthPath: needsLogin,
    domain: prefix,
    skipDelay,
  });
}

async function handleDynamicLink(url: string, isInitial: boolean, skipDelay: boolean) {
  let target = url;
  try {
    target = await dynamicLinks.resolveLink(url);
  } catch (error) {
    const source = isInitial ? 'getInitialURL' : 'onReceiveURL';
    const extra = { error, url: describeLink(url) };
    captureMessage(`Deeplinking: Invalid deep link in  ${source}`, extra);
  }
  handleLink(target, 'firebase_dynamic_link_subscribe', skipDelay);
}

/** Attribution links name the screen in their query, among what the attribution service put there. */
export function handleOnelink(url: string, skipDelay: boolean) {
  const { screenData } = getAllUrlParams(url);
  // The prefix stays as it is: it tells the region.
  if (screenData) handleLink((url.split('?')[0] ?? '') + screenData, 'onelink', skipDelay);
}

/** Every link from outside comes in here. */
export function handleDeepLink(
  url: string,
  kind: LinkKind = 'universal_link_subscribe',
  isInitial = false,
  skipDelay = false,
) {
  if (!url || deeplinkSub.onDeeplink?.(url)) return;
  noteAct();
  if (isDynamicLinkUrl(url)) void handleDynamicLink(url, isInitial, skipDelay);
  else if (isOnelinkUrl(url)) handleOnelink(url, skipDelay);
  else handleLink(url, kind, skipDelay);
}

/** The phone sometimes never answers. */
const LONGEST_WAIT = 200;
const getSystemURL = () =>
  Promise.race([
    systemLinks.getInitialURL(),
    new Promise<null>((resolve) => setTimeout(() => resolve(null), LONGEST_WAIT)),
  ]);

/** Follows what opened the app. */
export async function openInitialLinks() {
  const [dynamicLink, notification, systemURL] = await Promise.all([
    dynamicLinks.getInitialLink(),
    push.getInitialNotification(),
    getSystemURL(),
  ]).catch((error: unknown) => {
    captureMessage('getInitialURL: deeplink promise issue', { error });
    return [];
  });
  const open = (url: unknown, kind: LinkKind) => {
    if (typeof url !== 'string' || !url) return;
    getStore().dispatch(setDidDeepLinkOpenApp(true));
    handleDeepLink(url, kind, true);
  };
  if (dynamicLink) {
    open(dynamicLink, 'firebase_dynamic_link');
    return;
  }
  open(notification?.url, 'firebase_push_notification_link');
  open(systemURL, 'universal_link');
}

/** Follows what arrives while the app runs. Answers the function that ends it. */
export function subscribeToLinks() {
  const ends = [
    MoEngageService.setListener((url) => handleDeepLink(url, 'universal_link_subscribe')),
    push.onNotificationOpened(({ url }) => {
      if (typeof url === 'string') handleDeepLink(url, 'firebase_push_notification_subscribe');
    }),
    dynamicLinks.onLink((url) => handleDeepLink(url, 'firebase_dynamic_link_subscribe')),
    systemLinks.onURL((url) => handleDeepLink(url, 'universal_link_subscribe')),
  ];
  return () => ends.forEach((end) => end());
}
