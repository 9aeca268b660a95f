// What one feature mounts of another, besides the other's store/ and types. This compares the list below with the
// imports: it may shrink, and it grows only for a step or a section that truly lives over there.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const NEIGHBOURS = {
  auth: ['devtools/LazyDevMenuButtons'],
  content: [
    'funding/recurring/card/StandingInstructionCard',
    'home/connect/ManagedPortfoliosSecondaryTab',
  ],
  devtools: ['wealth/catalogue/choice/chosenPortfolio'],
  funding: [
    'wealth/catalogue/low-risk/LowRiskPortfolios',
    'wealth/create/confirm/useCatalogueEntry',
    'wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios',
    'wealth/information/popup/shared/PortfolioDataGate',
  ],
  'goals-kids': [
    'trade/holdings-watch/holdings/HoldingsCard',
    'trade/holdings-watch/holdings/HoldingsHeading',
    'trade/holdings-watch/holdings/useOpenHolding',
    'trade/orders/card/RecurringBuyCard',
    'wealth/catalogue/kids/KidsSelectPortfolio',
  ],
  home: [
    'funding/add-funds/brokerage/AtFundingNudge',
    'goals-kids/goals/card/GoalCard',
    'onboarding/assessment/accredited-investor/accreditedEvents',
    'onboarding/flow/common/CompleteOnboardingPopup',
    'settings/referrals/ReferralCard',
    'trade/baskets-stories/baskets/carousels/PromotedBundles',
    'trade/baskets-stories/daily-pulse/DailyPulseBanner',
    'trade/baskets-stories/stories/Stories',
    'trade/discover/banner/ActMarketingBannerContainer',
    'trade/discover/home/CryptoEtfCard',
    'trade/discover/top-movers/TopMoversOverview',
    'trade/discover/ucits/UcitsHomeSection',
    'trade/holdings-watch/PortfolioValue',
    'trade/holdings-watch/holdings/useOpenHoldings',
    'trade/holdings-watch/home-section/HoldingOrdersTabSection',
    'trade/interest/InterestIncomeIntro',
    'trade/security/components/NewsCard',
    'trade/security/components/SimilarStocksSection',
    'trade/security/components/StockCard',
    'trade/security/components/StockPriceChangeComponent',
    'wealth/dashboard/portfolio-cards/cards/usePortfolioCardActions',
    'wealth/dashboard/portfolio-cards/deletion/useDeletePortfolio',
    'wealth/dashboard/portfolio-cards/lists/AddPortfolioButton',
    'wealth/dashboard/portfolio-cards/lists/PortfolioCardsSection',
    'wealth/dashboard/portfolio-cards/lists/PortfolioCardsTabSection',
    'wealth/dashboard/portfolio-cards/lists/empty/EmptyView',
    'wealth/dashboard/portfolio-cards/lists/sections',
    'wealth/dashboard/portfolio-details/screen/usePreloadedDetails',
  ],
  onboarding: [
    'auth/login/social/useSocialSignIn',
    'auth/signup/showSuccess',
    'auth/signup/steps',
    'funding/steps',
    'wealth/information/advisor/AdvisorChat',
    'wealth/steps',
  ],
  settings: [
    'auth/login/otp/contact/EditAccountDetailsOtpContainer',
    'content/pages/CommentaryList',
    'onboarding/flow/personal-details/address/getResidentialFields',
    'onboarding/identity/my-info/legacy/ViewPersonalDetailCpf',
  ],
  trade: [],
  wealth: ['auth/login/social/useSocialSignIn', 'funding/recurring/card/StandingInstructionCard'],
};

/** Whoever stands here may import each other both ways. */
const PAIRS = {
  'funding wealth':
    'A portfolio shows its recurring transfers, and money is moved between portfolios.',
};

const features = Object.keys(NEIGHBOURS);
const IMPORT =
  /^(?:import|export) (?!type\b)([^;]*?) from '@\/([^/']+)\/([^']+)'|\bimport\('@\/([^/']+)\/([^']+)'\)/gm;
const TYPES = /^\{(\s*type [^,}]+,?)+\s*\}$/;

/** @param {string} feature */
function importsOf(feature) {
  const folder = join('src', feature);
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) =>
    /(?<!\.test|\.stories|\.d)\.tsx?$/.test(name),
  );
  const imports = files.flatMap((name) => [
    ...readFileSync(join(folder, name), 'utf8').matchAll(IMPORT),
  ]);
  const modules = imports
    .filter(([, names = '']) => !TYPES.test(names))
    .map(([, , ...path]) => path.filter(Boolean))
    .filter(([other]) => other !== feature && features.includes(other))
    .map((path) => path.join('/'));
  return new Set(modules.filter((module) => !/\/store\/|\.stories$/.test(module)));
}

const problems = [];
for (const [feature, listed] of Object.entries(NEIGHBOURS)) {
  const found = importsOf(feature);
  for (const module of found)
    if (!listed.includes(module)) problems.push(`${feature} takes ${module}, which isn't listed`);
  for (const module of listed)
    if (!found.has(module)) problems.push(`${feature} no longer takes ${module}: shorten the list`);
}
const takes = (feature, other) =>
  NEIGHBOURS[feature].some((module) => module.startsWith(`${other}/`));
for (const one of features)
  for (const other of features)
    if (one < other && takes(one, other) && takes(other, one) && !PAIRS[`${one} ${other}`])
      problems.push(`${one} and ${other} import each other`);

if (problems.length > 0) {
  console.error(
    ['docs/architecture.md says where a shared piece belongs.', ...problems].join('\n  '),
  );
  process.exitCode = 1;
}
