// What phones are told of the links that open the app: by the build, and iPhones by a file of each host as well.
import { APP_ID } from './build';
import {
  APP_PATHS,
  ATTRIBUTION_PREFIXES,
  DYNAMIC_LINK_PREFIXES,
  PRODUCTION_WEB_APP_URL,
  SITE_URL,
} from './links';

const hostsOf = (urls: readonly string[]) => [...new Set(urls.map((url) => new URL(url).hostname))];

/** Everything on them is a link. */
const LINK_HOSTS = hostsOf([...DYNAMIC_LINK_PREFIXES, ...ATTRIBUTION_PREFIXES]);
/** These have pages as well, which stay in the browser. */
const PAGE_HOSTS = hostsOf([SITE_URL, PRODUCTION_WEB_APP_URL]);

/** With the letters that stand for a region, and without; `any` letter, and `rest` of an address. */
const pathsWith = (any: string, rest: string) =>
  APP_PATHS.flatMap((path) => [path, `/${any}${any}${path}`]).flatMap((path) => [
    path,
    `${path}/${rest}`,
  ]);

export const associatedDomains = [...PAGE_HOSTS, ...LINK_HOSTS].map((host) => `applinks:${host}`);

const toFilter = (data: object[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https' }, ...data],
});
/** Android puts each host of a filter before each path of it. */
export const intentFilters = [
  toFilter([
    ...PAGE_HOSTS.map((host) => ({ host })),
    ...pathsWith('.', '.*').map((pathPattern) => ({ pathPattern })),
  ]),
  toFilter(LINK_HOSTS.map((host) => ({ host }))),
];

const team = process.env.EXPO_PUBLIC_APPLE_TEAM_ID ?? 'TEAM';
/** What the hosts with pages have to answer iPhones at `/.well-known/apple-app-site-association`. */
export const siteAssociation = {
  applinks: {
    details: [
      {
        appIDs: [`${team}.${APP_ID}`],
        components: pathsWith('?', '*').map((path) => ({ '/': path })),
      },
    ],
  },
};
