import { cpfRecord } from '@backend/world/customer/onboarding/myInfo';
import { progressOf } from '@backend/world/customer/onboarding/progress';

import type { Situation } from '.';

/** Contact details and the rest of the account. */
export const settingsAccount = {
  'contact change refused': (_world, customer) => {
    customer.areContactsLocked = true;
  },
  'CPF data shared': (world, customer) => {
    Object.assign(progressOf(world, customer), {
      source: 'myInfo',
      myInfoExtraData: true,
      cpf: cpfRecord(world),
    });
  },
} satisfies Record<string, Situation>;
