import { DetailsOption } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { StepKeys } from '@/constants/stepKeys';
import type { FlowType, KycAnswer, KycStepPatch } from '@/store/user/records';
import { places } from '@backend/fixtures/places';
import { details } from '@backend/http/details';
import { flag, number, oneOf, optional, read, record, text } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import { readFiles } from '@backend/http/uploads';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { onboardingFlows } from '@backend/world/customer/newCustomer';
import { checkAnswers } from '@backend/world/customer/onboarding/answers';
import { documentState } from '@backend/world/customer/onboarding/documents';
import { checkBrokerage } from '@backend/world/customer/onboarding/eligibility';
import type { Flow } from '@backend/world/customer/onboarding/flow';
import {
  checkOrder,
  completeStep,
  flowFor,
  isStepDone,
  statusOfSteps,
} from '@backend/world/customer/onboarding/onboarding';
import { progressOf } from '@backend/world/customer/onboarding/progress';
import { saveSections } from '@backend/world/customer/onboarding/sections';
import { srsState, takeSrsBankStep } from '@backend/world/funding/srs';
import { quizOutcome } from '@backend/world/managed/basketRecords';

const { get, post, patch } = service('backend');

const product = optional(oneOf(Object.values(ProductEnum)));

export function kycAnswer(world: World, customer: Customer, flow: Flow): KycAnswer {
  const { mobile, details, assessment, isCkaPassed } = customer;
  const { source, myInfoExtraData, cpf, documents } = progressOf(world, customer);
  return {
    kycFlowType: source,
    accountSetupStatus: statusOfSteps(world, customer, flow),
    myInfoExtraData,
    cpf,
    mobileVerified: mobile?.verified ?? false,
    mobileCountryCode: mobile?.countryCode,
    mobileNumber: mobile?.number,
    userDetails: details,
    financialAssessment: assessment,
    isCkaPassed,
    documents,
    optionsInvestmentDetails: customer.optionsInvestmentDetails,
    ...quizOutcome(world, customer),
    ...srsState(world, customer),
  };
}

get('ACCOUNT_KYC_DETAILS', ({ world, customer, query }): KycAnswer => {
  const { serviceType, flow } = read(query, {
    serviceType: product,
    flow: optional(oneOf(['OPTIONS'])),
  });
  return kycAnswer(world, customer, flowFor(world, customer, serviceType, flow === 'OPTIONS'));
});

/** Its sections are records and its marks yes or no; what is in the other records is the form's matter. */
function readPatch(call: Call): KycStepPatch {
  const sent = record(call.body);
  read(sent, {
    currentStep: optional(oneOf(Object.values(StepKeys))),
    userDetails: optional(details),
    financialAssessment: optional(record),
    documents: optional(record),
    optionsInvestmentDetails: optional(record),
    contractualInfoSigned: optional(flag),
    wBenVersion: optional(number),
    npsChecked: optional(flag),
    legalName: optional(text),
    documentsReceived: optional(flag),
    identityDocumentsReceived: optional(flag),
    residentialDocumentsReceived: optional(flag),
    detailsOption: optional(oneOf(Object.values(DetailsOption))),
  });
  readFiles(call, Object.values(sent.documents ?? {}).flat());
  return sent as KycStepPatch;
}

patch('ACCOUNT_KYC_DETAILS', (call): KycAnswer => {
  const { world, customer, body } = call;
  const sent = readPatch(call);
  const { serviceType } = read(body, { serviceType: product });
  const step = sent.currentStep;
  const flowNow = () => flowFor(world, customer, serviceType, step?.startsWith('options'));
  if (step === 'srsAdditionalDetails') takeSrsBankStep(world, customer);
  checkOrder(world, customer, flowNow(), sent);
  const isSigning = step === 'contractSigned';
  if (isSigning && flowNow().opens === 'brokerage') checkBrokerage(customer, sent.userDetails);
  checkAnswers(world, customer, sent);
  saveSections(world, customer, sent);
  // Choosing the recommender is the first step of its flow.
  const flow = flowNow();
  // What came with the signature may have brought up a step in front of it.
  if (isSigning) checkOrder(world, customer, flow, sent);
  if (step && isStepDone(customer, step, sent)) completeStep(world, customer, flow, step);
  // Who puts the transfer off has no summary to submit.
  if (step === 'transferInstructionsSetup' && sent.skipTransferPlanSetup)
    completeStep(world, customer, flow, 'transferSummaryCreation');
  return kycAnswer(world, customer, flow);
});

patch('DASHBOARD_KYC_DETAILS', (call) => {
  const { world, customer } = call;
  const sent = readPatch(call);
  saveSections(world, customer, sent);
  // The review of the account ends with a new declaration for the US tax authority.
  if (sent.contractualInfoSigned && sent.wBenVersion) customer.isReviewDue = false;
  return {
    ...sent,
    ...documentState(progressOf(world, customer)),
    showAssessment: customer.isReviewDue ?? false,
    userDetails: customer.details,
    financialAssessment: customer.assessment,
    isCkaPassed: customer.isCkaPassed,
  };
});

patch('ACCOUNT_ONB_FLOW_TYPE', ({ world, customer, path }) => {
  const flows: FlowType[] = ['PORTFOLIO_AI', 'DIY'];
  progressOf(world, customer).selection = read(path, { flowType: oneOf(flows) }).flowType;
});

patch('ENABLE_EXTENSION_FLOW', ({ customer, body }) => {
  const { serviceType } = read(body, { serviceType: oneOf(Object.values(ProductEnum)) });
  if (serviceType === ProductEnum.ACTIVE_TRADING) checkBrokerage(customer);
  const { onboarding } = customer;
  const stages: Partial<Record<ProductEnum, keyof typeof onboarding>> = {
    ACTIVE_TRADING: 'brokerage',
    CASH: 'cash',
    MANAGED: 'managed',
    WEALTH: 'managed',
  };
  const stage = stages[serviceType];
  if (stage && onboarding[stage] === 'new') onboarding[stage] = 'started';
});

/** Whoever was on the older way starts again on the present one. */
post('RESET_LEGACY_ONBOARDING', ({ world, customer }) => {
  // Nobody else forgets what they have signed.
  if (!customer.isLegacyOnboarding) return;
  const progress = progressOf(world, customer);
  progress.done = {};
  progress.signed = [];
  customer.isLegacyOnboarding = false;
  customer.flow = onboardingFlows[customer.region];
});

// The address of the place search comes encoded or as it is, with a query of its own.
get('PLACES_API', ({ url }) => {
  const inner = decodeURIComponent(url.search.replace(/^.*?[?&]url=/, ''));
  const query = new URLSearchParams(inner.slice(inner.indexOf('?')));
  const found = places.find(({ id }) => id === query.get('place_id'));
  if (found) {
    const parts = Object.entries(found.parts);
    return {
      result: {
        address_components: parts.map(([type, name]) => ({ long_name: name, types: [type] })),
      },
    };
  }
  const words = (query.get('input') ?? '').toLowerCase().match(/[^\s,]+/g) ?? [];
  // Such as "country:au|country:nz".
  const countries = query.get('components')?.toLowerCase().split('|');
  const candidates = places
    .filter(({ country }) => countries?.includes(`country:${country}`) ?? true)
    .map(({ id, description }) => ({
      hits: words.filter((word) => description.toLowerCase().includes(word)).length,
      prediction: { description, place_id: id },
    }));
  // A whole address has a unit and short forms that no place is listed with: most of its words are enough.
  const most = Math.max(1, words.length / 2, ...candidates.map(({ hits }) => hits));
  return {
    predictions: candidates.filter(({ hits }) => hits >= most).map(({ prediction }) => prediction),
  };
});
