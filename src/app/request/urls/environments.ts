import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { COUNTRIES, type Country } from '@/constants/countries';
import type { ServiceName } from '@/constants/endpoints';
import { LOCAL_HOST, WEB_APP_URL } from '@/constants/links';

/** The environment of each region, by name: addresses never enter the stored state. */
export type Environments = Record<Country, { API: string; APP_URL: string }>;

const LOCAL = 'local';
export const PRODUCTION = 'production';

const everywhere = (name: string): Environments => ({
  [COUNTRIES.SG]: { API: name, APP_URL: name },
  [COUNTRIES.HK]: { API: name, APP_URL: name },
  [COUNTRIES.AU]: { API: name, APP_URL: name },
});
export const PROD_URLS = everywhere(PRODUCTION);
export const DEFAULT_UATS = IS_BUILD_FOR_STORE ? PROD_URLS : everywhere(LOCAL);

const SERVICES =
  process.env.EXPO_PUBLIC_SERVICES_URL ??
  'https://{{environment}}-{{region}}.api.ovra.example/{{service}}';

export const serviceAddress = (
  environment: string,
  region: Country,
  service: Exclude<ServiceName, 'web'>,
) =>
  environment === LOCAL
    ? `${LOCAL_HOST}/${service}`
    : SERVICES.replace('{{environment}}', environment)
        .replace('{{region}}', region)
        .replace('{{service}}', service);

/** The public website; its host name begins with the environment. */
export const websiteAddress = (environment: string) =>
  environment === LOCAL ? `${LOCAL_HOST}/web` : WEB_APP_URL.replace('{{environment}}', environment);

export const webAppAddress = (environment: string, region: Country) =>
  environment === LOCAL ? websiteAddress(LOCAL) : `${websiteAddress(environment)}/${region}`;
