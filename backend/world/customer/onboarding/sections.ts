import { isDeepStrictEqual } from 'node:util';

import { API_STATUS } from '@/constants/apiStatus';
import { isTaxNumber, signsOf } from '@/constants/identityNumbers';
import { SOURCE_OF_WEALTH_TYPE } from '@/constants/onboarding';
import type { StepKey } from '@/constants/stepKeys';
import { isAboutUs, isUsEntry } from '@/constants/usPerson';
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

import { checkClaims, isReplacedIn, outdatedBy } from './claims';
import { saveDocuments } from './documents';
import { hasSigned, type Progress, progressOf, reopen } from './progress';
import { weighedAnswers } from './suitability';

// What customers tell about themselves, in pieces and often more than once.

/** Nobody has them: they show how a refusal looks. */
const REFUSED_TINS = ['S1111119Z', '000000019'];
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

const isRefused = (country: string, tin: string) =>
  /^0+$/.test(tin) || REFUSED_TINS.includes(tin.toUpperCase()) || !isTaxNumber(country, tin);

/** What was accepted once comes along with later answers, and mustn't hold anybody up there. */
function checkTax(
  entries: readonly Pick<TaxEntry, 'taxResidenceCountry' | 'tin'>[],
  { identityNumber, taxInformation, additionalTaxInformation }: UserDetails,
): void {
  const accepted = [
    identityNumber,
    additionalTaxInformation?.tin,
    ...(taxInformation ?? []).map(({ tin }) => tin),
  ];
  for (const { taxResidenceCountry: country, tin } of entries) {
    const reason = REFUSED_COUNTRIES.get(country);
    if (reason) throw new Refusal(API_STATUS.INVALID_TAX_INFO_ERROR_CODE, reason);
    if (tin && !accepted.includes(tin) && isRefused(country, tin))
      throw new Refusal(
        API_STATUS.INVALID_TIN_ERROR_CODE,
        'This tax number is not valid. Please check it.',
      );
  }
}

type SentDetails = Omit<UserDetails, 'taxInformation'> & {
  /** Nothing instead of a list clears the residencies. What was declared about the United States stays. */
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
  const { additionalTaxInformation: additional } = details;
  checkTax([...(taxInformation ?? []), ...(additional ? [additional] : [])], customer.details);
  dropFormerDocument(customer, details);
  Object.assign(customer.details, withoutUnasked(details));
  if (taxInformation !== undefined)
    customer.details.taxInformation =
      taxInformation ?? customer.details.taxInformation?.filter(isUsEntry);
  const { name, firstName, middleName, lastName } = details;
  // Some forms ask for its parts.
  if (!name && firstName && lastName)
    customer.details.name = [firstName, middleName, lastName].filter(Boolean).join(' ');
  if (!customer.details.sourceOfWealth?.includes(SOURCE_OF_WEALTH_TYPE.OTHER))
    delete customer.details.otherSourceOfWealth;
}

const EMPLOYMENT = [
  'employmentStatus',
  'occupation',
  'employer',
  'employerAddress',
  'employmentSector',
  'employmentPosition',
  // These come with a new employer only, and empty.
  'employerCountry',
  'employerPostalCode',
  'yearsOfServiceAtCurrentCompany',
  'annualIncome',
  'totalInfoWorth',
  'netLiquidAsset',
  'sourceOfWealth',
  'otherSourceOfWealth',
] as const;
type Answer = keyof UserDetails | keyof FinancialAssessment;

const INCOME = ['investmentKnowledgeV2'] as const;
const REVIEW = ['investmentKnowledgeCar', 'investmentKnowledgeForAt'] as const;
/** What these steps ask for. They send along all that the phone has, which may be older than another's. */
const ASKED_AT: Partial<Record<StepKey, readonly Answer[]>> = {
  employmentInformation: EMPLOYMENT,
  taxResidency: ['taxInformation'],
  regulatoryInformation: ['regulatoryInformation'],
  contractSigned: ['taxInformation', 'regulatoryInformation'],
  investmentObjective: [
    'investmentObjective',
    'targetAmount',
    'confirm',
    'investmentTimeHorizon',
    'isInvestingSubstantialPortion',
    'savedIncomePercentage',
  ],
  riskPreference: ['riskPreference'],
  investmentKnowledge: ['investmentKnowledge', ...REVIEW],
  ckaTest: INCOME,
  carTest: REVIEW,
  optionsAssessment: REVIEW,
  // The recommender
  investmentTimeHorizon: ['investmentTimeHorizon'],
  riskPreferenceForRecommender: ['riskPreference'],
  investmentObjectiveBreakdown: ['investmentObjectiveBreakdown'],
  savingsManagement: [
    'annualIncome',
    'netLiquidAsset',
    'isInvestingSubstantialPortion',
    'savedIncomePercentage',
  ],
  portfolioAICkaTest: INCOME,
};
/** They say what somebody may buy, and are taken from the steps that ask for them only. */
const KNOWLEDGE: readonly Answer[] = ['investmentKnowledge', ...INCOME, ...REVIEW];

function isAsked(step: StepKey | undefined, name: string): boolean {
  const asked = step && ASKED_AT[step];
  return asked ? asked.some((one) => one === name) : !KNOWLEDGE.some((one) => one === name);
}
export const keepAsked = <Section extends object>(step: StepKey | undefined, section: Section) =>
  Object.fromEntries(Object.entries(section).filter(([name]) => isAsked(step, name))) as Section;

/**
 * Where somebody pays tax is told at its own step. Others send along what the phone has of it: the signature to declare
 * that it isn't in the US, and a new identity number because it is the tax number too.
 */
function residenciesAt(
  step: StepKey | undefined,
  known: TaxEntry[],
  sent: TaxEntry[],
  identityNumber = '',
): TaxEntry[] {
  if (step === 'contractSigned')
    return known.some(isAboutUs) ? known : [...sent.filter(isUsEntry), ...known];
  if (step === 'taxResidency' || known.length === 0) return sent;
  const renumbered = sent.filter(({ tin }) => tin && signsOf(tin) === signsOf(identityNumber));
  return known.map(
    (entry) =>
      renumbered.find((one) => one.taxResidenceCountry === entry.taxResidenceCountry) ?? entry,
  );
}

const VERDICTS = [
  ['isCkaPassed', ['investmentKnowledge', 'investmentKnowledgeV2']],
  ['isCarPassed', ['investmentKnowledgeCar', 'investmentKnowledgeForAt']],
] as const;

const hasYes = (answers?: object | null) => Object.values(answers ?? {}).includes(true);

/** One yes is enough. New answers take back each earlier one, which the forms may send along as it is stored. */
function judge(customer: Customer, before: FinancialAssessment, sent: FinancialAssessment): void {
  const { assessment } = customer;
  for (const [verdict, records] of VERDICTS) {
    const given = records.filter((key) => sent[key]);
    if (given.length === 0) continue;
    const changed = given.filter((key) => !isDeepStrictEqual(sent[key], before[key]));
    for (const key of records) {
      const isEarlier = changed.length > 0 && !changed.includes(key);
      if (!sent[key] || (isEarlier && hasYes(sent[key]))) delete assessment[key];
    }
    customer[verdict] = records.some((key) => hasYes(assessment[key]));
  }
}

/** What comes as null stays as it was. */
function saveAssessment(
  customer: Customer,
  progress: Progress,
  { financialAssessment }: KycStepPatch,
): void {
  if (!financialAssessment) return;
  const stored = customer.assessment;
  const before = { ...stored };
  const weighed = weighedAnswers(customer);
  const sent: FinancialAssessment = Object.fromEntries(
    Object.entries(financialAssessment).filter(
      ([, value]) => value !== null && value !== undefined,
    ),
  );
  Object.assign(stored, sent);
  if (sent.investmentObjective)
    stored.investmentObjective = { ...before.investmentObjective, ...sent.investmentObjective };
  judge(customer, before, sent);
  // What was passed with other answers is asked again.
  if (!customer.isCkaPassed) reopen(progress, 'ckaTest', 'portfolioAICkaTest');
  if (!isDeepStrictEqual(weighedAnswers(customer), weighed))
    reopen(progress, 'suitablePortfolioCreation');
}

/** Who lives elsewhere may pay tax elsewhere: the step asks again, and behind the contract the home does. */
function askForTaxAgain(
  customer: Customer,
  progress: Progress,
  after: Customer['taxUpdateAfter'],
): void {
  if (hasSigned(progress)) customer.taxUpdateAfter = after;
  else reopen(progress, 'taxResidency');
}

/** Recommendations take the place of a portfolio that was chosen on the way. */
function dropChoice(customer: Customer, { done }: Progress): void {
  customer.pendingPortfolio = undefined;
  done.managed = done.managed?.filter((step) => step !== 'choosePortfolio');
}

/** Everything in a change of the onboarding, except for the step itself. */
export function saveSections(world: World, customer: Customer, all: KycStepPatch): void {
  const { currentStep: step, userDetails, financialAssessment } = all;
  const sent = {
    ...all,
    userDetails: userDetails && keepAsked(step, userDetails),
    financialAssessment: financialAssessment && keepAsked(step, financialAssessment),
  };
  if (sent.userDetails?.taxInformation)
    sent.userDetails.taxInformation = residenciesAt(
      step,
      customer.details.taxInformation ?? [],
      sent.userDetails.taxInformation,
      sent.userDetails.identityNumber,
    );
  const progress = progressOf(world, customer);
  const details = checkClaims(world, customer, sent);
  const outdated = outdatedBy(progress, customer, sent.userDetails);
  const hasMoved = isReplacedIn(sent.userDetails ?? {}, customer.details, 'country');
  if (sent.userDetails) saveDetails(customer, details);
  if (hasMoved) askForTaxAgain(customer, progress, 'move');
  else if (sent.userDetails?.taxInformation === null)
    askForTaxAgain(customer, progress, 'addressProof');
  saveAssessment(customer, progress, sent);
  if (sent.isRecommenderQuizComplete) resetRecommendation(world, customer);
  saveDocuments(progress, sent, outdated);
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
