import { getQualifyingGrounds } from '@/constants/accreditation';
import { ProductEnum } from '@/constants/products';
import type { KycAnswer } from '@/store/user/records';
import { flag, listOf, oneOf, optional, read, record, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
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
  saveSections(world, customer, { financialAssessment });
  return kycAnswer(world, customer, flowFor(world, customer, ProductEnum.ACTIVE_TRADING));
});

/** A file of such a name shows how a rejection looks. */
const UNREADABLE = /unreadable/i;

/** Whoever has enough may buy what is kept from others; their account or their papers prove it. */
post('ACCREDITED_INVESTOR_REQUEST', ({ world, customer, body }) => {
  const { optedIn, documents } = read(body, {
    optedIn: optional(flag),
    reason: optional(oneOf(getQualifyingGrounds(customer.region))),
    documents: optional(record),
  });
  const { files } = read(
    { files: Object.values(documents ?? {}).flat() },
    { files: listOf((file) => read(file, { name: text })) },
  );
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
