import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { SOURCE_OF_WEALTH_TYPE } from '@/constants/onboarding';
import type {
  FinancialAssessment,
  KycStepPatch,
  TaxEntry,
  UserDetails,
} from '@/store/user/records';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { investProven } from '@backend/world/funding/unproven';
import { resetRecommendation } from '@backend/world/managed/recommendation';

import { saveDocuments } from './documents';
import { hasSigned, type Progress, progressOf } from './progress';

// What customers tell about themselves, in pieces and often more than once.

/** Nobody has them: they show how a refusal looks. */
const REFUSED_IDENTITY = 'S0000000X';
const REFUSED_TINS = ['S1111119Z', '11111119'];
const REFUSED_COUNTRIES = new Map([
  [
    'Cuba',
    'We can’t open an account for tax residents of this country. Please write to <email>support@ovra.example</email>.',
  ],
  ['Belarus', 'We can’t open an account for tax residents of <highlight>Belarus</highlight>.'],
  [
    'Venezuela',
    'We can only accept this tax residency for stays of <183 days a year. Please check your answer.',
  ],
]);

function checkTax(entries: readonly TaxEntry[]): void {
  for (const { taxResidenceCountry, tin } of entries) {
    const reason = REFUSED_COUNTRIES.get(taxResidenceCountry);
    if (reason) throw new Refusal(API_STATUS.INVALID_TAX_INFO_ERROR_CODE, reason);
    if (tin && (/^0+$/.test(tin) || REFUSED_TINS.includes(tin.toUpperCase())))
      throw new Refusal(
        API_STATUS.INVALID_TIN_ERROR_CODE,
        'This tax number is not valid. Please check it.',
      );
  }
}

type SentDetails = Omit<UserDetails, 'taxInformation'> & {
  /** Nothing instead of a list clears it. */
  taxInformation?: TaxEntry[] | null;
};

const NULL_IF_UNASKED = [
  'annualIncome',
  'srsNetLiquidAsset',
  'everBeenBankrupt',
  'proficientInEnglish',
] as const;

/** The SRS form sends null for what it didn't ask, and that stays as it was. */
function withoutUnasked({ ...details }: UserDetails): UserDetails {
  for (const key of NULL_IF_UNASKED) if (details[key] === null) delete details[key];
  if (details.fundSourceToAdditionalDetails?.SRS?.linkedToTqrlStaff?.relatedToTqrlStaff === null)
    delete details.fundSourceToAdditionalDetails;
  return details;
}

const AUSTRALIAN_DOCUMENTS = [
  'driversLicenseInformation',
  'passportInformation',
  'medicareInformation',
] as const;

/** One document proves who somebody is: another takes the place of the one before. */
function dropFormerDocument(customer: Customer, sent: UserDetails): void {
  if (AUSTRALIAN_DOCUMENTS.some((key) => sent[key]))
    for (const key of AUSTRALIAN_DOCUMENTS) delete customer.details[key];
}

export function saveDetails(customer: Customer, { taxInformation, ...details }: SentDetails): void {
  if ([details.identityNumber, details.uinfin].includes(REFUSED_IDENTITY))
    throw new Refusal(
      API_STATUS.INVALID_IDENTITY_NUMBER,
      'This identity number is not valid. Please check it.',
    );
  checkTax(taxInformation ?? []);
  dropFormerDocument(customer, details);
  Object.assign(customer.details, withoutUnasked(details));
  if (taxInformation !== undefined) customer.details.taxInformation = taxInformation ?? undefined;
  const { name, firstName, middleName, lastName } = details;
  // Some forms ask for its parts.
  if (!name && firstName && lastName)
    customer.details.name = [firstName, middleName, lastName].filter(Boolean).join(' ');
  if (!customer.details.sourceOfWealth?.includes(SOURCE_OF_WEALTH_TYPE.OTHER))
    delete customer.details.otherSourceOfWealth;
}

/** One yes is enough. */
const isPassed = (...pages: (object | undefined)[]) =>
  pages.some((answers) => Object.values(answers ?? {}).includes(true));

/** The steps that ask the questions of the account review. */
const REVIEW_STEPS: readonly KycStepPatch['currentStep'][] = [
  'investmentKnowledge',
  'carTest',
  'optionsAssessment',
];

/** What comes as null stays as it was. A verdict follows the stored answers whenever some of its kind come in. */
function saveAssessment(
  customer: Customer,
  sent: FinancialAssessment,
  step: KycStepPatch['currentStep'],
): void {
  const stored = customer.assessment;
  const investmentObjective = sent.investmentObjective && {
    ...stored.investmentObjective,
    ...sent.investmentObjective,
  };
  const changes = Object.entries({ ...sent, investmentObjective }).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  Object.assign(stored, Object.fromEntries(changes));
  // Who answers the first page again takes back their answer to the second.
  if (REVIEW_STEPS.includes(step) && sent.investmentKnowledgeCar && !sent.investmentKnowledgeForAt)
    delete stored.investmentKnowledgeForAt;

  const knowledge =
    customer.region === COUNTRIES.HK
      ? (['investmentKnowledge', 'investmentKnowledgeV2'] as const)
      : (['investmentKnowledgeV2'] as const);
  if (knowledge.some((key) => sent[key]))
    customer.isCkaPassed = isPassed(...knowledge.map((key) => stored[key]));
  if (sent.investmentKnowledgeCar ?? sent.investmentKnowledgeForAt)
    customer.isCarPassed = isPassed(stored.investmentKnowledgeCar, stored.investmentKnowledgeForAt);
}

/** Who lives elsewhere may pay tax elsewhere: the step asks again, and behind the contract the home does. */
function askForTaxAgain(customer: Customer, progress: Progress): void {
  if (hasSigned(progress)) customer.isTaxUpdateDue = true;
  else
    for (const steps of Object.values(progress.done))
      if (steps.includes('taxResidency')) steps.splice(steps.indexOf('taxResidency'), 1);
}

/** Recommendations take the place of a portfolio that was chosen on the way. */
function dropChoice(customer: Customer, { done }: Progress): void {
  customer.pendingPortfolio = undefined;
  done.managed = done.managed?.filter((step) => step !== 'choosePortfolio');
}

/** Everything in a change of the onboarding, except for the step itself. */
export function saveSections(world: World, customer: Customer, sent: KycStepPatch): void {
  const progress = progressOf(world, customer);
  if (sent.userDetails) saveDetails(customer, sent.userDetails);
  if (sent.userDetails?.taxInformation === null) askForTaxAgain(customer, progress);
  if (sent.financialAssessment)
    saveAssessment(customer, sent.financialAssessment, sent.currentStep);
  if (sent.isRecommenderQuizComplete) resetRecommendation(world, customer);
  saveDocuments(progress, sent);
  investProven(world, customer.id);
  if (sent.optionsInvestmentDetails)
    customer.optionsInvestmentDetails = {
      ...customer.optionsInvestmentDetails,
      ...sent.optionsInvestmentDetails,
    };
  progress.source = sent.detailsOption ?? progress.source;
  progress.myInfoExtraData = sent.myInfoExtraData ?? progress.myInfoExtraData;
  progress.selection = sent.portfolioSelectionFlowType ?? progress.selection;
  if (sent.portfolioSelectionFlowType === 'PORTFOLIO_AI') dropChoice(customer, progress);
  customer.wBenVersion = sent.wBenVersion ?? customer.wBenVersion;
  customer.npsChecked = sent.npsChecked ?? customer.npsChecked;
  customer.legalName = sent.legalName ?? customer.legalName;
  customer.signedContractVersion =
    sent.contractualInfoSignedVersion ?? customer.signedContractVersion;
}
