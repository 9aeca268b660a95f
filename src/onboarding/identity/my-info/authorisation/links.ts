import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { MY_INFO_RETURN_PATH } from '@/constants/onboarding';
import { getAllUrlParams } from '@/utils/url';

const SCHEMES = ['intent', 'https'];
const QR_HOSTS = ['singpassmobile.sg', 'www.singpassmobile.sg', 'app.singpass.gov.sg'];
const QR_PATHS = ['qrlogin', 'sgverify', 'docsign', 'txnsign'];
export const SINGPASS_STORE_PAGE = 'https://play.google.com/store/apps/details?id=sg.ndi.sp';

/** A phone doesn't open the app for the host of a local backend, whose return page therefore sends this. */
const LOCAL_RETURN = IS_BUILD_FOR_STORE ? undefined : `ovra:/${MY_INFO_RETURN_PATH}`;

function parseUrl(link: string) {
  const [url = ''] = link.split(/[?#]/);
  const [scheme = ''] = url.toLowerCase().split(':');
  const [, , host = '', ...path] = url.split('/');
  return { url, scheme, host: host.toLowerCase(), pathSegments: path.filter(Boolean) };
}

/** Whether a link is meant for the government's identity app. */
export function getIsSingpassQrCode(link: string): boolean {
  const { scheme, host, pathSegments } = parseUrl(link);
  const [word = '', ...more] = pathSegments;
  return (
    more.length === 0 &&
    SCHEMES.includes(scheme) &&
    QR_HOSTS.includes(host) &&
    QR_PATHS.includes(word.toLowerCase())
  );
}

/** An intent's fragment may name any app; without it the link is one that only the identity app answers. */
export const toAppLink = (link: string) => link.replace(/^intent:/i, 'https:').replace(/#.*/, '');

/** Nothing for a link to anywhere else. One without a code says that the customer has declined. */
export function readReturnLink(link: string, returnAddress: string) {
  if (![returnAddress, LOCAL_RETURN].includes(parseUrl(link).url)) return undefined;
  const { state, code } = getAllUrlParams(link);
  return { state, code };
}
