import { ProductEnum } from '@/constants/products';
import type { FlowType, KycAnswer, KycStepPatch } from '@/store/user/records';
import { flag, oneOf, optional, read, record } from '@backend/http/read';
import { service } from '@backend/http/service';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import type { Flow } from '@backend/world/customer/onboarding/flow';
import {
  checkOrder,
  completeStep,
  flowFor,
  isStepDone,
  statusOfSteps,
} from '@backend/world/customer/onboarding/onboarding';
import { onboardingFlows } from '@backend/world/customer/newCustomer';
import { progressOf } from '@backend/world/customer/onboarding/progress';
import { saveSections } from '@backend/world/customer/onboarding/sections';
import { quizOutcome } from '@backend/world/managed/basketRecords';

const { get, post, patch } = service('backend');

const product = optional(oneOf(Object.values(ProductEnum)));

export function kycAnswer(world: World, customer: Customer, flow: Flow): KycAnswer {
  const { mobile, details, assessment, isCkaPassed } = customer;
  const { source, myInfoExtraData, documents } = progressOf(world, customer);
  return {
    kycFlowType: source,
    accountSetupStatus: statusOfSteps(world, customer, flow),
    myInfoExtraData,
    mobileVerified: mobile?.verified ?? false,
    mobileCountryCode: mobile?.countryCode,
    mobileNumber: mobile?.number,
    userDetails: details,
    financialAssessment: assessment,
    isCkaPassed,
    documents,
    ...quizOutcome(world, customer),
    srsMissingFields: [],
    srsQuestions: { english: true, bankruptcy: false, staff: false },
    isSrsDepositReady: true,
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
    contractualInfoSigned: optional(flag),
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
  if (step) checkOrder(world, customer, flowNow(), step);
  saveSections(world, customer, sent);
  // Choosing the recommender is the first step of its flow.
  const flow = flowNow();
  if (step && isStepDone(customer, step, sent)) completeStep(world, customer, flow, step);
  return kycAnswer(world, customer, flow);
});

patch('DASHBOARD_KYC_DETAILS', ({ world, customer, body }) => {
  const sent = readPatch(body);
  saveSections(world, customer, sent);
  return {
    ...sent,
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
  const progress = progressOf(world, customer);
  progress.done = {};
  progress.signed = [];
  customer.flow = onboardingFlows[customer.region];
});

/** A handful of addresses that can be found, by their place id. */
const places: Record<string, { description: string; parts: [type: string, name: string][] }> = {
  'place-1': {
    description: '1 Raffles Place, Singapore 048616',
    parts: [
      ['street_number', '1'],
      ['route', 'Raffles Place'],
      ['locality', 'Singapore'],
      ['country', 'Singapore'],
      ['postal_code', '048616'],
    ],
  },
  'place-2': {
    description: '88 Queensway, Admiralty, Hong Kong',
    parts: [
      ['street_number', '88'],
      ['route', 'Queensway'],
      ['neighborhood', 'Admiralty'],
      ['locality', 'Hong Kong'],
      ['country', 'Hong Kong'],
    ],
  },
  'place-3': {
    description: '100 George Street, Sydney NSW 2000, Australia',
    parts: [
      ['street_number', '100'],
      ['route', 'George Street'],
      ['locality', 'Sydney'],
      ['administrative_area_level_1', 'New South Wales'],
      ['country', 'Australia'],
      ['postal_code', '2000'],
    ],
  },
};

// The address of the place search comes encoded or as it is, with a query of its own.
get('PLACES_API', ({ url }) => {
  const inner = decodeURIComponent(url.search.replace(/^.*?[?&]url=/, ''));
  const query = new URLSearchParams(inner.slice(inner.indexOf('?')));
  const found = places[query.get('place_id') ?? ''];
  if (found)
    return {
      result: {
        address_components: found.parts.map(([type, name]) => ({ long_name: name, types: [type] })),
      },
    };
  const words = (query.get('input') ?? '').toLowerCase();
  return {
    predictions: Object.entries(places)
      .filter(([, { description }]) => description.toLowerCase().includes(words))
      .map(([place_id, { description }]) => ({ description, place_id })),
  };
});
