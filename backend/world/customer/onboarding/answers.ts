import { COUNTRIES } from '@/constants/countries';
import { isUsEntry } from '@/constants/usPerson';
import type { OptionsAnswers } from '@/onboarding/assessment/options/store/answers';
import type { FinancialAssessment, KycStepPatch, UserDetails } from '@/store/user/records';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { numbersOf } from './claims';
import { withSent } from './documents';
import type { Step } from './flow';
import { hasSigned, type Progress, progressOf, type Proof } from './progress';

interface Answers {
  customer: Customer;
  progress: Progress;
  sent: KycStepPatch;
  /** What is stored, with what this step brings. */
  details: UserDetails;
  assessment: FinancialAssessment;
}

const whoIs = ({ details }: Answers) => [
  details.name ?? details.firstName,
  details.date,
  details.month,
  details.year,
];

const papersOf = ({ progress, sent }: Answers, proof: Proof) =>
  withSent(progress, sent, proof).filter(({ deleted }) => !deleted);

/** The papers of a kind are sent, on record or put off. */
const hasPapers = (all: Answers, proof: Proof) =>
  all.sent[`${proof}DocumentsReceived`] === false || papersOf(all, proof).length > 0;

function hasPhotos(all: Answers): boolean {
  if (all.sent.identityDocumentsReceived === false) return true;
  const photos = papersOf(all, 'identity');
  const faces = photos.filter(({ type }) => type === 'SELFIE');
  return faces.length < photos.length && (all.customer.skipsFaceCheck === true || faces.length > 0);
}

/** In Singapore these steps ask for papers, elsewhere for what stands in them. */
const isAboutPapers = ({ customer }: Answers) => customer.region === COUNTRIES.SG;

const additionalEmployment = ({ details }: Answers) => [details.netLiquidAsset];

const OPTIONS_DETAILS: (keyof OptionsAnswers)[] = [
  'totalInfoWorth',
  'liquidityNeeds',
  'investmentExperienceWithStocks',
  'investmentExperienceWithOptions',
  'investmentObjective',
  'investmentHHorizon',
  'maritalStatus',
];

/** What a step can't do without. The others ask for nothing, or have an ending of their own. */
const NEEDED: Partial<Record<Step, (answers: Answers) => readonly unknown[]>> = {
  basicInformation: whoIs,
  identityInformation: (all) =>
    isAboutPapers(all)
      ? [hasPapers(all, 'identity')]
      : [...whoIs(all), numbersOf(all.details).length],
  addressInformation: (all) => [
    all.details.street,
    !isAboutPapers(all) || hasPapers(all, 'residential'),
  ],
  employmentInformation: ({ details }) => [details.employmentStatus],
  additionalEmploymentInformation: additionalEmployment,
  additionalEmploymentInformationForRecommender: additionalEmployment,
  taxResidency: ({ details }) => [details.taxInformation?.some((entry) => !isUsEntry(entry))],
  regulatoryInformation: ({ assessment }) => [assessment.regulatoryInformation],
  investmentObjective: ({ assessment }) => [assessment.investmentObjective?.goal],
  investmentKnowledge: ({ assessment }) => [
    assessment.investmentKnowledge ?? assessment.investmentKnowledgeCar,
  ],
  riskPreference: ({ assessment }) => [assessment.riskPreference],
  choosePortfolio: ({ customer }) => [customer.pendingPortfolio ?? customer.pendingCashPortfolio],
  flowSelection: ({ progress, sent }) => [sent.portfolioSelectionFlowType ?? progress.selection],
  investmentTimeHorizon: ({ assessment }) => [assessment.investmentTimeHorizon],
  riskPreferenceForRecommender: ({ assessment }) => [assessment.riskPreference],
  investmentObjectiveBreakdown: ({ assessment }) => [assessment.investmentObjectiveBreakdown],
  savingsManagement: ({ assessment }) => [assessment.savedIncomePercentage],
  // Some of what it rests on can be told with several steps.
  contractSigned: (all) => [
    all.sent.contractualInfoSigned,
    ...(hasSigned(all.progress)
      ? []
      : [...whoIs(all), numbersOf(all.details).length, all.details.street]),
  ],
  identityVerification: (all) => [hasPhotos(all)],
  optionsAssessment: ({ assessment }) => [assessment.investmentKnowledgeCar],
  optionsInvestmentInfo: ({ sent }) =>
    OPTIONS_DETAILS.map((name) => sent.optionsInvestmentDetails?.[name]),
  optionsRiskTolerance: ({ sent }) => [sent.optionsInvestmentDetails?.riskTolerance],
};

/** Options are only for people who know them, want to speculate and bear the risk. The app explains that to the others. */
const SUITABLE: Partial<Record<Step, (answers: Answers) => boolean>> = {
  optionsAssessment: ({ assessment }) =>
    assessment.investmentKnowledgeCar?.isCarFirstScreeningPassed === true,
  optionsInvestmentInfo: ({ sent }) =>
    [sent.optionsInvestmentDetails?.investmentObjective].flat().includes('MARKET_SPECULATION'),
  optionsRiskTolerance: ({ sent }) =>
    ['MODERATE', 'SIGNIFICANT_RISK'].includes(String(sent.optionsInvestmentDetails?.riskTolerance)),
};

const given = <Section extends object>(section?: Section | null) =>
  Object.fromEntries(
    Object.entries(section ?? {}).filter(([, value]) => value !== null && value !== undefined),
  ) as Partial<Section>;

/** No step ends without what it asks for. */
export function checkAnswers(world: World, customer: Customer, sent: KycStepPatch): void {
  if (!sent.currentStep) return;
  const answers = {
    customer,
    progress: progressOf(world, customer),
    sent,
    details: { ...customer.details, ...sent.userDetails },
    assessment: { ...customer.assessment, ...given(sent.financialAssessment) },
  };
  if (NEEDED[sent.currentStep]?.(answers).some((answer) => !answer))
    throw new Refusal(0, 'Something is missing here. Please fill in everything.');
  if (SUITABLE[sent.currentStep]?.(answers) === false)
    throw new Refusal(0, 'By these answers, options aren’t suitable for you.');
}
