import { COUNTRIES } from '@/constants/countries';
import { GOTO_LINKS } from '@/constants/links';
import { CarouselScreenTypes, PORTFOLIO_TYPES, WealthProductTypes } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import type { SuitabilityDetails } from '@/store/user/records';
import type {
  CarouselItem,
  ContentReply,
  CustomPortfolioMeta,
  RecommendedBasket,
  TypeRecord,
} from '@/wealth/catalogue/store/records';
import { selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import { paceOf } from '@backend/fixtures/catalogue/funds';
import { shelves } from '@backend/fixtures/catalogue/offers';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { say } from '@backend/fixtures/reference/say';
import { ownPortfolio } from '@backend/http/own';
import { flag, listOf, number, oneOf, optional, read, text } from '@backend/http/read';
import { refuse, sessionEnded } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import { tokenOf } from '@backend/http/session';
import { drawBanner } from '@backend/pages/banner';
import { drawGround, drawLogo, drawRating } from '@backend/pages/catalogue';
import type { Customer } from '@backend/world/customer/customers';
import { newCustomer } from '@backend/world/customer/newCustomer';
import { suitabilityIdOf, weighedAnswers } from '@backend/world/customer/onboarding/suitability';
import { recommendationFor } from '@backend/world/managed/basketRecords';
import { compositionOf } from '@backend/world/managed/catalogue/composition';
import { catalogueFor } from '@backend/world/managed/catalogue/content';
import { metaData } from '@backend/world/managed/catalogue/customMeta';
import { DEFAULT_RISK } from '@backend/world/managed/catalogue/returns';
import { customRecord, typeRecord } from '@backend/world/managed/catalogue/typeRecord';
import { checkMix } from '@backend/world/managed/changes';
import { figuresOf } from '@backend/world/managed/portfolios';
import { changeRecommendation, resetRecommendation } from '@backend/world/managed/recommendation';

const { get, post, patch } = service('backend');

const portfolioType = oneOf(Object.values(PORTFOLIO_TYPES));

const lines = {
  [WealthProductTypes.PLOVA]: 'cash',
  [WealthProductTypes.MANAGED_PORTFOLIOS]: 'managed',
} as const;

/** Hong Kong's catalogue is one; elsewhere it can be asked for by product line. */
function catalogue({ world, customer, query, web }: Call): ContentReply {
  const { wealthProductType } = read(query, {
    wealthProductType: optional(oneOf(Object.values(WealthProductTypes))),
  });
  return catalogueFor(world, customer, web, wealthProductType && lines[wealthProductType]);
}
get('PORTFOLIO_CONTENT_DATA', catalogue);
get('PORTFOLIO_DASHBOARD_CONTENT_DATA', catalogue);

/** Visitors of a landing page read what a new customer of the type's region would. */
function visitorOf(type: string) {
  const isHK = portfolioNames.hk.some((one) => (one.theme ?? one.type) === type);
  return newCustomer({ id: '', email: '', region: isHK ? 'hk' : 'sg', details: {} });
}

get(
  'PORTFOLIOS_DATA_API',
  ({ world, customer, query, headers, web }): Record<string, TypeRecord> => {
    const { types, portfolioId } = read(query, { types: text, portfolioId: optional(text) });
    // A customer whose token has run out is no visitor.
    if (!customer && (portfolioId || tokenOf(headers))) throw sessionEnded();
    const portfolio = portfolioId ? ownPortfolio(world, portfolioId) : undefined;
    const wanted = listOf(portfolioType)(types.split(','));
    return Object.fromEntries(
      wanted.map((type) => [
        type,
        typeRecord(
          world,
          customer ?? visitorOf(type),
          type,
          web,
          // Only one of them is the portfolio's own.
          portfolio && (portfolio.theme ?? portfolio.type) === type ? portfolio : undefined,
        ),
      ]),
    );
  },
  { open: true },
);

get('PORTFOLIOS_CUSTOM_DATA', ({ world, customer, query, web }): Record<string, TypeRecord> => {
  const { portfolioId } = read(query, { portfolioId: optional(text) });
  const portfolio = portfolioId ? ownPortfolio(world, portfolioId) : undefined;
  const { CUSTOM_USD, CUSTOM_USD_HK } = PORTFOLIO_TYPES;
  const own = customer.region === 'hk' ? CUSTOM_USD_HK : CUSTOM_USD;
  const record = customRecord(world, customer, own, web, portfolio);
  // Some screens ask for it by the name that it has in Singapore.
  return { [CUSTOM_USD]: record, [own]: record };
});

const share = (value: unknown) => read(value, { symbol: oneOf(selectableFunds), value: number });
/** Percent by fund, from the list that travels. */
const mixOf = (value: unknown) =>
  Object.fromEntries(listOf(share)(value).map((one) => [one.symbol, one.value]));

post('ZURAREDE_CUSTOM_DATA', ({ world, customer, body, web }): Partial<TypeRecord> => {
  const mix = mixOf(body);
  if (Object.keys(mix).length === 0) throw refuse(0, 'Choose at least one ETF.');
  return compositionOf({ world, customer, web, hasTraits: true }, mix, { [DEFAULT_RISK]: mix });
});

get('CUSTOM_PORTFOLIO_META', ({ customer }): CustomPortfolioMeta => metaData(customer));

const screen = oneOf(Object.values(CarouselScreenTypes));
const chooser = GOTO_LINKS[Routes.CHOOSE_PORTFOLIO_NEW];

/** On which screens a group of portfolios is advertised. */
const advertised: Record<string, readonly CarouselScreenTypes[]> = {
  core: ['MANAGED_PORTFOLIOS', 'COMMON'],
  income: ['MANAGED_PORTFOLIOS', 'COMMON'],
  custom: ['MANAGED_PORTFOLIOS'],
  flexi: ['CASH_MANAGEMENT', 'COMMON'],
  guaranteed: ['CASH_MANAGEMENT'],
};
/** The portfolio that a group's picture stands for in Singapore. */
const featured: Partial<Record<string, string>> = {
  core: PORTFOLIO_TYPES.CORE_BALANCED,
  flexi: PORTFOLIO_TYPES.CASH,
};
const allShelves = Object.values(shelves).flatMap(({ managed, cash }) => [...managed, ...cash]);

get('PORTFOLIO_CAROUSEL', ({ customer, path, web }): CarouselItem[] => {
  const asked = screen(path.screen);
  const { managed, cash } = shelves[customer.region];
  const typeOf = (key: string) =>
    customer.region === COUNTRIES.SG && featured[key] ? `&type=${featured[key]}` : '';
  return [...managed, ...cash]
    .filter(({ key }) => advertised[key]?.includes(asked))
    .map(({ key, category, title: [english, chinese = english] }) => ({
      id: key,
      title: say(customer, english, chinese),
      appThumbnailUrl: web(`/catalogue/${key}?language=${say(customer, 'en', 'zh')}`),
      appOnboardingDeeplink: `/onboardingSelectPortfolio?category=${category}`,
      appPostOnboardingDeeplink: `${chooser}&category=${category}${typeOf(key)}`,
    }));
});

const pictures = service('web');
const drawing = (svg: string) =>
  new Response(svg, {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
  });

pictures.get('/catalogue/risk/{{rating}}', ({ path }) => drawing(drawRating(number(path.rating))), {
  open: true,
});

pictures.get('/catalogue/logo/{{name}}', ({ path }) => drawing(drawLogo(path.name)), {
  open: true,
});

pictures.get('/catalogue/ground/{{name}}', ({ path }) => drawing(drawGround(path.name)), {
  open: true,
});

pictures.get(
  '/catalogue/{{key}}',
  ({ path, query }) => {
    const shelf = allShelves.find(({ key }) => key === path.key);
    if (!shelf) throw refuse(0, 'We can’t find this picture.', { status: 404 });
    const [title, text] = [shelf.title, shelf.text].map(([english, chinese = english]) =>
      query.language === 'zh' ? chinese : english,
    );
    return drawing(drawBanner({ picture: shelf.picture, title, text }, 'card'));
  },
  { open: true },
);

const allocation = (value: unknown) =>
  read(value, {
    portfolioType,
    theme: optional(portfolioType),
    allocationPercentage: number,
    isDisabled: optional(flag),
  });

patch('REC_DATA', ({ world, customer, body }): RecommendedBasket => {
  const { portfolioAllocations, resetToRecommendedAllocation } = read(body, {
    portfolioAllocations: optional(listOf(allocation)),
    resetToRecommendedAllocation: flag,
  });
  const items = portfolioAllocations?.map((one) => ({
    type: one.portfolioType,
    theme: one.theme,
    percentage: one.allocationPercentage,
    isDisabled: one.isDisabled,
  }));
  if (resetToRecommendedAllocation) resetRecommendation(world, customer);
  else if (items) changeRecommendation(world, customer, items);
  return recommendationFor(world, customer);
});

/** The yearly swing that goes with each answer, in percent. */
const mostSwing = { NO_RISK: 1, LOW: 6, BALANCED: 9, HIGH: 15, VERY_HIGH: Infinity };
/** From here on a portfolio counts as risky. */
const RISKY = 9;

type Offer = Parameters<typeof figuresOf>[0];

/** Why a portfolio doesn't suit a customer, as keys of the texts. A mix of their own is judged by what is in it. */
function reasonsAgainst(customer: Customer, offer: Offer, mix?: Record<string, number>): string[] {
  const { riskPreference, isForShort, isMostOfAssets } = weighedAnswers(customer);
  const { swing } = mix ? paceOf(mix) : figuresOf(offer);
  const isRisky = swing > RISKY;
  return [
    ...(swing > mostSwing[riskPreference] ? ['RISK_APPETITE'] : []),
    ...(isRisky && isForShort ? ['TIME_HORIZON'] : []),
    ...(isRisky && isMostOfAssets ? ['MORE_THAN_HALF_ASSETS'] : []),
  ];
}

post('SUITABILITY_CHECK_URL', ({ customer, body }): SuitabilityDetails => {
  const { pendingPortfolio } = read(body, {
    pendingPortfolio: (value) =>
      read(value, {
        type: portfolioType,
        theme: optional(portfolioType),
        etfs: optional(mixOf),
      }),
  });
  const { type, etfs } = pendingPortfolio;
  if (etfs) checkMix(type, etfs);
  const reasons = reasonsAgainst(customer, pendingPortfolio, etfs);
  return {
    isSelectedPortfolioSuitable: reasons.length === 0,
    reasons: reasons.length > 0 ? reasons : ['NO_WARNINGS'],
    suitabilityDataId: suitabilityIdOf(customer),
    suitablePortfolios: portfolioNames[customer.region]
      .filter((offer) => reasonsAgainst(customer, offer).length === 0)
      .map((offer) => offer.theme ?? offer.type),
  };
});
