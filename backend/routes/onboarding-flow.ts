import { ProductEnum } from '@/constants/products';
import type { FlowType, KycAnswer, KycStepPatch } from '@/store/user/records';
import { places } from '@backend/fixtures/places';
import { flag, number, oneOf, optional, read, record, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { onboardingFlows } from '@backend/world/customer/newCustomer';
import { documentState } from '@backend/world/customer/onboarding/documents';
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

/** Its sections are records and its marks yes or no; what is in the records is the form's matter. */
function readPatch(body: unknown): KycStepPatch {
  const sent = record(body);
  read(sent, {
    userDetails: optional(record),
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
  });
  return sent as KycStepPatch;
}

patch('ACCOUNT_KYC_DETAILS', ({ world, customer, body }): KycAnswer => {
  const sent = readPatch(body);
  const { serviceType } = read(body, { serviceType: product });
  const step = sent.currentStep;
  const flowNow = () => flowFor(world, customer, serviceType, step?.startsWith('options'));
  if (step === 'srsAdditionalDetails') takeSrsBankStep(world, customer);
  checkOrder(world, customer, flowNow(), sent);
  saveSections(world, customer, sent);
  // Choosing the recommender is the first step of its flow.
  const flow = flowNow();
  if (step && isStepDone(customer, step, sent)) completeStep(world, customer, flow, step);
  // Who puts the transfer off has no summary to submit.
  if (step === 'transferInstructionsSetup' && sent.skipTransferPlanSetup)
    completeStep(world, customer, flow, 'transferSummaryCreation');
  return kycAnswer(world, customer, flow);
});

patch('DASHBOARD_KYC_DETAILS', ({ world, customer, body }) => {
  const sent = readPatch(body);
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
  const words = (query.get('input') ?? '').toLowerCase().split(/[\s,]+/);
  // Such as "country:au|country:nz".
  const countries = query.get('components')?.toLowerCase().split('|');
  return {
    predictions: places
      .filter(({ country }) => countries?.includes(`country:${country}`) ?? true)
      .filter(({ description }) => words.every((word) => description.toLowerCase().includes(word)))
      .map(({ id, description }) => ({ description, place_id: id })),
  };
});
