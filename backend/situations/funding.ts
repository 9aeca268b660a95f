import type { TransferSummaryRecord } from '@/store/user/records';
import { Refusal } from '@backend/world/core/refusal';
import { openEstate } from '@backend/world/customer/estate';
import { createSummary, planOf } from '@backend/world/funding/plans';

import type { Situation } from '.';

/** The plan's latest transfer, held in that state. No money moves with it. */
const transferIn =
  (status: TransferSummaryRecord['status']): Situation =>
  (world, customer) => {
    openEstate(world, customer);
    const plan = planOf(world, customer);
    if (!plan) throw new Refusal(0, 'This customer has no transfer plan.');
    createSummary(world, plan).status = status;
  };

export const funding = {
  'plan transfer created': transferIn('CREATED'),
  'plan transfer confirmed': transferIn('CONFIRMED_BY_USER'),
  'plan transfer cancelled': transferIn('CANCELLED_BY_USER'),
  'plan transfer identified': transferIn('IDENTIFIED'),
  'plan transfer received': transferIn('RECEIVED'),
  'plan transfer processed': transferIn('PROCESSED'),
  'deposit not recorded': (_, customer) => void (customer.areDepositsOnHold = true),
} satisfies Record<string, Situation>;
