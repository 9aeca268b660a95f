import { MetaFlags } from '@/constants/flags';
import { openEstate } from '@backend/world/customer/estate';
import { banksOf, removeBank } from '@backend/world/funding/banks';
import { instructionsOf, removeInstruction } from '@backend/world/funding/instructions';
import { mandatesOf, removeMandates } from '@backend/world/funding/mandates';
import { portfolioToday } from '@backend/world/managed/trading';

import type { Situation } from '.';

export const egiro = {
  'no bank': (world, customer) => {
    openEstate(world, customer);
    for (const instruction of instructionsOf(world, customer.id))
      if (typeof instruction.from === 'string') removeInstruction(world, instruction);
    removeMandates(world, customer.id);
    for (const { id } of banksOf(world, customer.id)) removeBank(world, customer.id, id);
  },
  'mandate expired': (world, customer) => {
    openEstate(world, customer);
    const [first] = mandatesOf(world, customer.id);
    if (first) first.expiresOn = portfolioToday(world) - 1;
  },
  'eGIRO switched off': (_world, { features }) => {
    features[MetaFlags.EGIRO] = false;
  },
} satisfies Record<string, Situation>;
