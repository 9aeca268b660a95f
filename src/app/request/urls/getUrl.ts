import { COUNTRIES, type Country, type Language } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { MY_INFO_RETURN_PATH } from '@/constants/onboarding';
import { URLS_KEYS, type UrlKey } from '@/constants/urlKeys';

import { PRODUCTION, webAppAddress, websiteAddress } from './environments';

interface Place {
  country: Country;
  language: Language;
  environment: string;
}
type Address = (place: Place) => string;

const website =
  (path: string): Address =>
  ({ environment }) =>
    websiteAddress(environment) + path;
const webApp =
  (path: string): Address =>
  ({ environment, country }) =>
    webAppAddress(environment, country) + path;
/** Something of the site in the customer's region and language. */
const siteFile =
  (path: string): Address =>
  ({ environment, country, language }) =>
    `${websiteAddress(environment)}${path}?region=${country}&language=${language}`;
const page = (name: string) => siteFile(`/pages/${name}`);
const onlyIn = (region: Country, address: Address) => (place: Place) =>
  place.country === region ? address(place) : undefined;

/** The government's identity service: its own test and production hosts. */
const authorisation =
  (version: 3 | 5): Address =>
  ({ environment }) =>
    environment === PRODUCTION
      ? `${process.env.EXPO_PUBLIC_MYINFO_URL ?? 'https://identity.gov.example'}/v${version}/authorise`
      : `${websiteAddress(environment)}/my-info/authorise`;

const addresses: Partial<Record<UrlKey, (place: Place) => string | undefined>> = {
  [URLS_KEYS.APP_URL]: webApp(''),
  [URLS_KEYS.HOME_URL]: webApp('/dashboard'),
  [URLS_KEYS.T_C]: (place) =>
    webApp(
      place.country === COUNTRIES.HK ? '/legal/terms-and-conditions' : '/terms-and-conditions',
    )(place),
  [URLS_KEYS.PRIVACY_POLICY]: webApp('/legal/privacy-policy'),
  [URLS_KEYS.MY_INFO_REDIRECT]: webApp(MY_INFO_RETURN_PATH),
  [URLS_KEYS.CRYPTO_RISK_DISCLOSURE]: webApp('/legal/crypto-risk-disclosure'),
  [URLS_KEYS.OTA_API_GET_MAIN]: webApp(ApiUrls.OTA_API_GET_MAIN),
  [URLS_KEYS.OTA_API_SAVE_MAIN]: webApp(ApiUrls.OTA_API_SAVE_MAIN),
  [URLS_KEYS.MY_INFO]: authorisation(3),
  [URLS_KEYS.MY_INFO_V5]: authorisation(5),
  [URLS_KEYS.REFERRAL]: website(''),
  [URLS_KEYS.OVRA_URL]: siteFile(''),
  [URLS_KEYS.CRYPTO_TRADE_TERMS]: website(
    '/nextstatic/doc/legal/cryptocurrency_trading_services_terms.pdf',
  ),
  [URLS_KEYS.FIRST_PORTFOLIO_VIDEO]: (place) =>
    website(
      `/static/videos/firstPortfolioLive/mobile/${place.country === COUNTRIES.SG ? 'english' : 'chinese'}.mp4`,
    )(place),
  [URLS_KEYS.HOME_DISCLAIMER]: siteFile('/documents/home-disclaimer.pdf'),
  [URLS_KEYS.ACCOUNT_CLOSURE_NOTICE]: page('account-closure'),
  [URLS_KEYS.VENDOR_AGREEMENT_URL]: page('vendor-agreement'),
  [URLS_KEYS.PROJECT_YIELD_CALCULATION]: page('projected-yield'),
  [URLS_KEYS.PLOVA_HK_LINK]: page('cash-portfolio'),
  [URLS_KEYS.MINIMUM_INVESTEMENT_LEARN_MORE_LINKS]: page('minimum-investment'),
  [URLS_KEYS.MAGAZINE_URL]: page('magazine'),
  [URLS_KEYS.LEARN]: page('learn'),
  [URLS_KEYS.FUNDS_IN_HKD_OR_USD]: onlyIn(COUNTRIES.HK, page('funds-in-hkd-or-usd')),
  [URLS_KEYS.FAQ_TRADE]: page('faq-trade'),
  [URLS_KEYS.UCITS_HELP]: page('ucits-orders'),
  [URLS_KEYS.FAQ_COMMON]: page('faq'),
  [URLS_KEYS.FAQ_BANK_WITHDRAWAL_CHARGES]: page('faq-withdrawal-charges'),
  [URLS_KEYS.FAQ_FULL_TRANSFER]: page('help-why-no-withdrawals-before-a-full-transfer'),
  [URLS_KEYS.DOWNSIDE_INVESTMENT_STRATEGY_LINK]: onlyIn(COUNTRIES.SG, page('downside-protection')),
  [URLS_KEYS.BUFFER_INVESTMENT_STRATEGY_LINK]: onlyIn(COUNTRIES.SG, page('buffer-protection')),
};

/** The web address of a key; nothing where the region has none. */
export const getUrl = ({ urlKey, ...place }: Place & { urlKey: UrlKey }) =>
  addresses[urlKey]?.(place);
