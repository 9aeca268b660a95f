import { getQualifyingGrounds } from '@/constants/accreditation';
import { ProductEnum } from '@/constants/products';
import type { KycAnswer } from '@/store/user/records';
import { flag, oneOf, optional, read, record } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { readFiles } from '@backend/http/uploads';
import { durations } from '@backend/world/core/durations';
import { flowFor } from '@backend/world/customer/onboarding/onboarding';
import { saveSections } from '@backend/world/customer/onboarding/sections';
import { isPreQualified } from '@backend/world/customer/tier';

import { kycAnswer } from './onboarding-flow';

const { post, patch } = service('backend');

patch('ACCOUNT_UPDATE_CAR_RESULTS', ({ world, customer, body }): KycAnswer => {
  const financialAssessment = read(body, {
    investmentKnowledgeCar: optional(record),
    investmentKnowledgeV2: optional(record),
    investmentKnowledgeForAt: optional(record),
  });
  // They come without a step, one assessment at a time.
  const currentStep = financialAssessment.investmentKnowledgeV2 ? 'ckaTest' : 'carTest';
  saveSections(world, customer, { currentStep, financialAssessment });
  return kycAnswer(world, customer, flowFor(world, customer, ProductEnum.ACTIVE_TRADING));
});

/** A file of such a name shows how a rejection looks. */
const UNREADABLE = /unreadable/i;

/** Whoever has enough may buy what is kept from others; their account or their papers prove it. */
post('ACCREDITED_INVESTOR_REQUEST', (call) => {
  const { world, customer } = call;
  const { optedIn, documents } = read(call.body, {
    optedIn: optional(flag),
    reason: optional(oneOf(getQualifyingGrounds(customer.region))),
    documents: optional(record),
  });
  const files = readFiles(call, Object.values(documents ?? {}).flat());
  if (files.length === 0 && !(optedIn && isPreQualified(world, customer)))
    throw refuse(0, 'Please add your documents.');
  if (customer.accreditation === 'APPROVED') return;
  customer.accreditation = 'DOCUMENTS_UNDER_VERIFICATION';
  world.jobs.at(world.clock.now() + durations.accreditation, () => {
    customer.accreditation = files.some(({ name }) => UNREADABLE.test(name))
      ? 'REJECTED'
      : 'APPROVED';
  });
});
