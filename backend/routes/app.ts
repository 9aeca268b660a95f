/*
 * Answers the two requests that tell the app how to set itself up. INIT works out region and
 * language from the locale, notes them in the world for this client, and builds labels, options,
 * pictures and document addresses to match. CLIENT_INFO reads the release and the sign-up settings
 * from the world and takes no notice of region or language. Both are registered as open, and both
 * make their addresses with the `web` of the request.
 */
import type { AgreementUrls, InitPayload } from '@/app/init/initPayload';
import { COUNTRIES, DEFAULT_COUNTRY, LANGUAGES } from '@/constants/countries';
import { clientHeaderKeys } from '@/constants/headers';
import { ACCEPT_CONTRACT_VERSION } from '@/constants/onboarding';
import type { ClientInfo } from '@/services/device/clientInfoSlice';
import { bankLists, srsBankList } from '@backend/fixtures/reference/banks';
import {
  barredCountries,
  countryCodes,
  sfcApprovedCountries,
  topCountries,
} from '@backend/fixtures/reference/countries';
import { hkDistricts } from '@backend/fixtures/reference/hkDistricts';
import {
  type Label,
  assetData,
  riskRatings,
  transactionNames,
} from '@backend/fixtures/reference/labels';
import { employmentSectors, occupations } from '@backend/fixtures/reference/options';
import {
  objectives,
  portfolioNames,
  settlementDurations,
} from '@backend/fixtures/reference/portfolios';
import {
  accreditedInvestor,
  accreditedInvestorInChinese,
  advisoryHours,
} from '@backend/fixtures/reference/texts';
import { service } from '@backend/http/service';
import { noteLanguage, noteRegion, release, signUps } from '@backend/world/customer/visitors';

const { get } = service('backend');

get('PROD_API_SERVER_URL', () => undefined, { open: true });

type Web = (path: string) => string;

/**
 * `place` is a finished query such as "region=hk&language=zh". Only the two pages at the end take
 * it, since they are written for a region and a language; the addresses of the documents are the
 * same for everybody.
 */
const agreementUrls = (web: Web, place: string): AgreementUrls => ({
  wBenForms: [
    { label: 'W-8BEN', url: web('/documents/w-8ben.pdf') },
    { label: 'W-9', url: web('/documents/w-9.pdf') },
  ],
  combinedCustomerAgreementUrl: web('/documents/client-agreement-hk.pdf'),
  contractUrl: { url: web('/documents/client-agreement.pdf') },
  activeTrading: {
    agreements: {
      nyseNonProfessionalSubscriberAgreement: web('/documents/nyse-subscriber-agreement.pdf'),
      nasdaqGlobalSubscriberAgreement: web('/documents/nasdaq-subscriber-agreement.pdf'),
      alpacaCustomerAgreement: web('/documents/alpaca-customer-agreement.pdf'),
      cryptoAgreement: web('/documents/alpaca-crypto-agreement.pdf'),
      FSGUrl: web('/documents/financial-services-guide.pdf'),
    },
    contractUrl: { url: web('/documents/brokerage-client-agreement.pdf') },
  },
  srs: {
    srsTerms: web('/documents/srs-terms.pdf'),
    srsRiskDisclosure: web('/documents/risk-disclosure.pdf'),
  },
  termsAndConditions: web(`/pages/terms-and-conditions?${place}`),
  privacyPolicy: web(`/pages/privacy-policy?${place}`),
});

/**
 * Narrows any text to one of our regions, or to undefined. It compares letter for letter, so
 * callers have to lower the case first.
 */
const ourRegion = (code?: string) => Object.values(COUNTRIES).find((one) => one === code);

/** Every phone has the same address here, so the regions of its languages tell where it is. */
function whereabouts(headers: Headers) {
  // "en-US,zh-HK;q=0.9" gives "us" and "hk". A script such as the "Hant" in "zh-Hant-HK" is passed
  // over, because exactly two letters must follow the hyphen.
  const languages = headers.get('accept-language')?.toLowerCase() ?? '';
  const regions = Array.from(languages.matchAll(/-([a-z]{2})\b/g), ([, code]) => ourRegion(code));
  // Regions that aren't ours have become undefined, so the first of ours wins even if it isn't the
  // first in the header. Without one, or without the header, it is the default.
  return regions.find(Boolean) ?? DEFAULT_COUNTRY;
}

get(
  'INIT',
  ({ world, query, headers, web }): InitPayload => {
    // "zh-HK" is split into "zh" and "hk". Without a locale the language is empty and the country
    // undefined, which leads to English and the default region.
    const [language, country] = (query.locale ?? '').toLowerCase().split('-');
    const region = ourRegion(country) ?? DEFAULT_COUNTRY;
    const isChinese = language === LANGUAGES.CHINESE;
    const clientId = headers.get(clientHeaderKeys.ID) ?? '';
    // This makes INIT more than a reading request: each call leaves the region and the language in
    // the world, under the id that the client sent.
    noteRegion(world, clientId, region);
    noteLanguage(world, clientId, isChinese);

    const picture = (name: string) => web(`/media/${name}`);
    const say = ({ english, chinese }: Label) => (isChinese ? chinese : english);
    // The keys are the English texts and the values the Chinese ones. `value` stays English in
    // both languages, so that a choice means the same whichever language it was made in.
    const options = (texts: Record<string, string>) =>
      Object.entries(texts).map(([value, chinese]) => ({
        label: isChinese ? chinese : value,
        value,
      }));
    const texts = (labels: Record<string, Label>) =>
      Object.fromEntries(Object.entries(labels).map(([key, label]) => [key, say(label)]));

    // A portfolio without a Chinese name keeps its usual one, in Chinese too.
    const portfolios = portfolioNames[region].map((one) => ({
      ...one,
      name: (isChinese && one.chinese) || one.name,
    }));
    // `portfolioLabel` goes by the theme where there is one and by the type otherwise, while
    // `themeDisplayNames` leaves out portfolios without a theme. `ipCountryCode` comes from the
    // accepted languages and not from the locale, so it may differ from the region that the rest
    // is built for. `tncLink` follows the spread texts, so it wins over a link among them.
    return {
      portfolioMetaData: portfolios.map(({ type, theme, name, picture: drawing }) => ({
        type,
        theme,
        name,
        objective: objectives[drawing] ?? 'WEALTH',
        icon: picture(`portfolio-${drawing}.svg`),
        iconV2: picture(`portfolio-${drawing}-tile.svg`),
        crossSellBgImage: picture(`portfolio-${drawing}-wide.svg`),
      })),
      portfolioLabel: Object.fromEntries(
        portfolios.map(({ type, theme, name }) => [theme ?? type, name]),
      ),
      themeDisplayNames: Object.fromEntries(
        portfolios.flatMap(({ theme, name }) => (theme ? [[theme, name]] : [])),
      ),
      settlementDurations,
      transactionNames: texts(transactionNames),
      riskRatings: texts(riskRatings),
      assetData: Object.fromEntries(
        assetData.map(({ key, color, ...label }) => [key, { color, displayText: say(label) }]),
      ),
      urls: agreementUrls(web, `region=${region}&language=${isChinese ? 'zh' : 'en'}`),
      employmentSectorOptions: options(employmentSectors),
      occupationOptions: options(occupations),
      ipCountryCode: whereabouts(headers),
      ...bankLists(region, picture),
      srsBankList,
      hkDistricts,
      ovraCountryCodes: countryCodes(isChinese),
      ovraTopCountryCodes: topCountries[region],
      ...barredCountries,
      geoSpecificData: { sfcApprovedCountries, medianNetLiquidAsset: 'IS_BETWEEN_50000_TO_100000' },
      accreditedInvestor: {
        ...(isChinese ? accreditedInvestorInChinese : accreditedInvestor(region)),
        tncLink: web('/documents/accredited.pdf'),
      },
      advisoryWidget: { data: { footer: say(advisoryHours) } },
      isSignupSecurityEnabled: true,
      onboardingBanners: [],
    };
  },
  { open: true },
);

// The flags are read from the world at each request, so a changed setting shows in the next
// answer. The agreements of all three regions are sent together, as nothing here asks which one
// the app is in. Fields below `release` win over any of the same name in it.
get(
  'CLIENT_INFO',
  ({ world, web }): ClientInfo => ({
    ...release(world),
    featureFlags: {
      internalTransfer: true,
      manualCaptcha: signUps(world).hasManualCaptcha,
      ENABLE_AU_SIGNUP: signUps(world).isOpenInAustralia,
    },
    webViewUrls: {
      contractUrls: {
        sg: web('/documents/client-agreement.pdf'),
        hk: web('/documents/client-agreement-hk.pdf'),
        au: web('/documents/brokerage-client-agreement.pdf'),
      },
      webenForm: web('/documents/w-8ben.pdf'),
    },
    currentContractVersion: ACCEPT_CONTRACT_VERSION,
  }),
  { open: true },
);
