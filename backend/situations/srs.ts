import { openEstate } from '@backend/world/customer/estate';
import { removeBank } from '@backend/world/funding/banks';
import { srsBankOf } from '@backend/world/funding/srs';

import type { Situation } from '.';

export const srs = {
  'SRS bank missing': (world, customer) => {
    openEstate(world, customer);
    const bank = srsBankOf(world, customer);
    if (bank) removeBank(world, customer.id, bank.id);
  },
} satisfies Record<string, Situation>;
