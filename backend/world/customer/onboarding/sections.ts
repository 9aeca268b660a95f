import { API_STATUS } from '@/constants/apiStatus';
import type {
  FinancialAssessment,
  KycAnswer,
  KycStepPatch,
  TaxEntry,
  UserDetails,
} from '@/store/user/records';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { resetRecommendation } from '@backend/world/managed/recommendation';

import { progressOf } from './progress';

// What customers tell about themselves, in pieces and often more than once.

/** Nobody has them: they show how a refusal looks. */
const REFUSED_IDENTITY = 'S0000000X';
const REFUSED_COUNTRY = 'Cuba';

function checkTax(entries: readonly TaxEntry[]): void {
  for (const { taxResidenceCountry, tin } of entries) {
    if (taxResidenceCountry === REFUSED_COUNTRY)
      throw new Refusal(
        API_STATUS.INVALID_TAX_INFO_ERROR_CODE,
        'We can’t open an account for tax residents of this country. Please write to <email>support@ovra.example</email>.',
      );
    if (tin && /^0+$/.test(tin))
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

export function saveDetails(customer: Customer, { taxInformation, ...details }: SentDetails): void {
  if ([details.identityNumber, details.uinfin].includes(REFUSED_IDENTITY))
    throw new Refusal(
      API_STATUS.INVALID_IDENTITY_NUMBER,
      'This identity number is not valid. Please check it.',
    );
  checkTax(taxInformation ?? []);
  Object.assign(customer.details, details);
  if (taxInformation !== undefined) customer.details.taxInformation = taxInformation ?? undefined;
}

const isPassed = (answers: object | undefined | null) =>
  Object.values(answers ?? {}).includes(true);

/** What comes as null stays as it was. */
function saveAssessment(customer: Customer, assessment: FinancialAssessment): void {
  const changes = Object.entries(assessment).filter(([, value]) => value !== null);
  Object.assign(customer.assessment, Object.fromEntries(changes));
  const { investmentKnowledge, investmentKnowledgeV2, investmentKnowledgeCar } = assessment;
  customer.isCkaPassed ||= isPassed(investmentKnowledgeV2) || isPassed(investmentKnowledge);
  customer.isCarPassed ||= isPassed(investmentKnowledgeCar);
}

type Documents = NonNullable<KycAnswer['documents']>;

/** A file that is sent again replaces itself; a deleted one is gone. */
function merged(known: Documents, sent: Documents): Documents {
  const kinds = ['identity', 'residential', 'nric'] as const;
  return Object.fromEntries(
    kinds.map((kind) => {
      const news = sent[kind] ?? [];
      const kept = (known[kind] ?? []).filter(({ url }) => !news.some((one) => one.url === url));
      return [kind, [...kept, ...news.filter(({ deleted }) => !deleted)]];
    }),
  );
}

/** Everything in a change of the onboarding, except for the step itself. */
export function saveSections(world: World, customer: Customer, sent: KycStepPatch): void {
  const progress = progressOf(world, customer);
  if (sent.userDetails) saveDetails(customer, sent.userDetails);
  if (sent.financialAssessment) saveAssessment(customer, sent.financialAssessment);
  if (sent.isRecommenderQuizComplete) resetRecommendation(world, customer);
  if (sent.documents) progress.documents = merged(progress.documents, sent.documents);
  const isPutOff = [
    sent.documentsReceived,
    sent.identityDocumentsReceived,
    sent.residentialDocumentsReceived,
  ];
  if (isPutOff.some((isReceived) => isReceived !== undefined))
    progress.lacksDocuments = isPutOff.includes(false);
  progress.source = sent.detailsOption ?? progress.source;
  progress.myInfoExtraData = sent.myInfoExtraData ?? progress.myInfoExtraData;
  progress.selection = sent.portfolioSelectionFlowType ?? progress.selection;
  customer.signedContractVersion =
    sent.contractualInfoSignedVersion ?? customer.signedContractVersion;
}
